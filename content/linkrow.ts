import { at, type LayerSheet, part } from '../library/sheet'

/** The same five buttons in the same places on every screen and in every scene. */
const row = (full: string, video: string, social: string, more: string): LayerSheet[] => [
  part(full, at(190.3, 35), { name: 'fullScreenBtn' }),
  part('Symbol1copy', at(650.1, 35.1, 0.9, 0.9, 0, 0, 0, 0.1, 0.1), { name: 'BtnVusk', button: true }),
  part(video, at(114.6, 35), { name: 'BtnYouTube' }),
  part(social, at(38.8, 35), { name: 'BtnFacebook' }),
  part(more, at(48.8, 433.8, 0.741, 0.733), { name: 'moreBtn' }),
]

export const linkRow = row('Symbol19copy2', 'Symbol9copy', 'Symbol30copy', 'moreGamescopyzindleGames_1')
/** On the instructions and the win screen. */
export const otherLinkRow = row('Symbol19copy', 'Symbol9_1', 'Symbol30_1', 'moreGamescopyzindleGames')
