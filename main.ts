import './content'
import { init } from './shell/boot'

window.addEventListener('load', init)
