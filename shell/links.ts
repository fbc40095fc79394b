import { make } from '../library/symbols'
import type { Clip } from '../platform/clip'
import { canFillScreen, fillScreen, fillsScreen, onFillChange } from '../platform/fullscreen'
import { page } from './flags'
import { loadAsset } from './loading'

/** The buttons that every screen carries, by the names under which their presses are reported. */
export const linkNames = [
  ...['BtnAddGame', 'Quorvel', 'BtnFacebook', 'BtnAndroid', 'BtnAmazon', 'BtnApple', 'BtnYouTube', 'BtnVusk'],
  ...['moreBtn', 'fullScreenBtn'],
]

/** Names the link buttons of the current screen and shows those that this build has. */
export function allBtnName(): void {
  const screen = page.currentScreen
  if (!screen) return
  const button = (name: string): Clip | undefined => {
    const found = screen.child(name)
    if (found) found.name = name
    return found
  }
  const social = button('BtnFacebook')
  const video = button('BtnYouTube')
  const full = button('fullScreenBtn')
  closeGaps(social, video, full)
  giveSign(social, 'fb', -30.5, -29.7, 0.4)
  giveSign(video, 'utube', -31.1, -30.3, 0.41)
  offer(social, page.fb_Link && !page.isAPK, true)
  offer(video, page.youtube_Link && !page.isAPK, true)
  offer(full, !page.isAPK, true)
  offer(button('BtnVusk'), page.vusklogo_Link && !page.isAPK)
  offer(button('moreBtn'), page.circlelogo_Link && !page.isAPK, page.isAPK)
}

/** The signs of the two pages are pictures of their own, which the packaged build doesn't load. */
function giveSign(button: Clip | undefined, id: string, x: number, y: number, scale: number): void {
  if (!button || page.isAPK || button.thing(id)) return
  const sign = make(id).place({ x, y, scaleX: scale, scaleY: scale })
  sign.name = id
  button.add(sign)
  loadAsset({ id, src: `images/${id}.png` }).catch(() => {})
}

/** Lets a button take presses, or not; then it can be out of sight too. */
function offer(button: Clip | undefined, offered: boolean, hides = false): void {
  if (!button) return
  button.mouseEnabled = offered
  button.mouseChildren = false
  if (hides) button.visible = offered
}

function closeGaps(social?: Clip, video?: Clip, full?: Clip): void {
  if (!social || !video || !full) return
  const [first, second] = [social.x, video.x]
  if (!page.youtube_Link) full.x = page.fb_Link ? second : first
  else if (!page.fb_Link) {
    full.x = second
    video.x = first
  }
}

/** The full-screen button shows what the page really does; on phones there is none. */
export function toogleFullScreenBtn(): void {
  const button = page.currentScreen?.child('fullScreenBtn')
  if (!button) return
  if (page.detectDevice !== 'windows') button.visible = false
  const [enter, leave] = [button.child('fullScreen1'), button.child('fullScreen2')]
  if (enter) enter.visible = !fillsScreen()
  if (leave) leave.visible = fillsScreen()
}
onFillChange(toogleFullScreenBtn)

/** None of the links leads out of the game. */
export function allBtnLinks(name: string): void {
  if (name === 'fullScreenBtn' && canFillScreen()) fillScreen(page.isMobile || !fillsScreen())
}
