import './content'
import { game } from './controller/state'
import { init } from './shell/boot'
import { page } from './shell/flags'

init()

// During development the running game can be looked into, and ticked by hand, from the browser's console.
if (import.meta.env.DEV) {
  const tick = (count = 1) => {
    for (let passed = 0; passed < count; passed++) page.stage?.tick()
    page.stage?.paint()
  }
  Object.assign(window, { game: { state: game, page, root: () => page.stage?.root, tick } })
}
