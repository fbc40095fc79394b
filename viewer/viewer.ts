import './viewer.css'
import '../content'
import { clipNames, sheetOf } from '../library/symbols'
import { boundsOf } from '../platform/bounds'
import type { Box } from '../platform/path'
import { around, roomOf, Specimen, specimenAt } from './specimen'
import { Table, type View } from './table'

/*
 * The table on which clips are looked at. Its address tells what lies there:
 *   /clips.html?clip=NAME              playing
 *   /clips.html?clip=NAME&frame=12     held after so many ticks
 *   /clips.html?clip=NAME&strip=0,4,8  several of them side by side, and nothing else on the page
 *   ...&bare                           only the table, without list and buttons
 */
const query = new URLSearchParams(location.search)
const find = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind
const [search, slider] = [find<HTMLInputElement>('search'), find<HTMLInputElement>('frame')]
const table = new Table(find('table'), draw)
const strip = query.get('strip')?.split(',').map(Number)

let clip: Specimen
let name = ''
/** Whether time passes. The clip itself may stand still while what it holds plays on. */
let running = !query.has('frame')
/** Null: as large as it fits. */
let view: View | null = null
/** What the clip fills from its first frame to its last. */
let room: Box | null = null

function draw(): void {
  table.clear()
  if (strip) {
    drawStrip(strip)
    return
  }
  const shown = view ?? table.fit(room)
  table.draw(clip, shown)
  const { frame, timeline, label } = clip
  slider.value = String(frame)
  find('state').textContent = `${frame} / ${timeline.length - 1}  ${label ?? ''}`
  find('play').textContent = running && clip.playing ? 'Stop' : 'Play'
  find('zoom').textContent = `${Math.round(shown.scale * 100)}%`
  const box = boundsOf(clip)
  find('box').textContent = box
    ? `x ${box.x.toFixed(1)}  y ${box.y.toFixed(1)}  ${box.width.toFixed(1)} × ${box.height.toFixed(1)}`
    : 'draws nothing'
}

function drawStrip(ticks: number[]): void {
  const clips = ticks.map((tick) => specimenAt(name, tick))
  const box = around(clips.map(boundsOf))
  for (const [column, one] of clips.entries()) table.draw(one, table.fit(box, column, clips.length))
}

/** Lays another clip on the table. */
function lay(next: string, ticks = 0): void {
  name = next
  clip = running ? new Specimen(name) : specimenAt(name, ticks)
  room = roomOf(name)
  view = null
  slider.max = String(clip.timeline.length - 1)
  find('labels').replaceChildren(
    ...Object.entries(clip.timeline.labels).map(([label, frame]) => {
      const button = document.createElement('button')
      button.textContent = label
      button.title = `Frame ${frame}`
      button.onclick = () => standAt(frame)
      return button
    }),
  )
  document.title = name
  list()
  find('names').querySelector('.shown')?.scrollIntoView({ block: 'nearest' })
  remember()
  draw()
}

function list(): void {
  const wanted = search.value.toLowerCase()
  const items = clipNames()
    .filter((one) => one.toLowerCase().includes(wanted))
    .map((one) => {
      const item = document.createElement('li')
      const frames = document.createElement('small')
      frames.textContent = String(sheetOf(one)?.frames)
      item.append(one, frames)
      item.dataset.clip = one
      item.className = one === name ? 'shown' : ''
      return item
    })
  find('names').replaceChildren(...items)
}

/** The address leads back here, also when the page loads anew after a change of the clip. */
function remember(): void {
  if (strip || query.has('bare')) return
  history.replaceState(null, '', `?clip=${name}${running ? '' : `&frame=${clip.frame}`}`)
}

/** The clip stands at a frame, as the play sends it to a label; what it holds plays on. */
function standAt(frame: number): void {
  clip = specimenAt(name, frame)
  clip.stop()
  remember()
  draw()
}

function hold(ticks: number): void {
  running = false
  clip = specimenAt(name, ticks)
  remember()
  draw()
}

function step(by: 1 | -1): void {
  const { length } = clip.timeline
  if (by < 0) hold((clip.frame + length - 1) % length)
  else {
    running = false
    clip.step()
    remember()
    draw()
  }
}

function playOrStop(): void {
  running = !(running && clip.playing)
  if (running) clip.play()
  remember()
  draw()
}

function zoom(by: number, x = table.canvas.clientWidth / 2, y = table.canvas.clientHeight / 2): void {
  const old = view ?? table.fit(room)
  const scale = Math.min(40, Math.max(0.05, old.scale * by))
  const grown = scale / old.scale
  view = { scale, x: x - (x - old.x) * grown, y: y - (y - old.y) * grown }
  draw()
}

function fit(): void {
  view = null
  draw()
}

/** To the clip above or below in the list. */
function neighbour(by: 1 | -1): void {
  const names = [...find('names').children].map((item) => (item as HTMLElement).dataset.clip ?? '')
  const next = names[names.indexOf(name) + by]
  if (next) lay(next)
}

const keys: Record<string, () => void> = {
  ' ': playOrStop,
  ArrowLeft: () => step(-1),
  ArrowRight: () => step(1),
  ArrowUp: () => neighbour(-1),
  ArrowDown: () => neighbour(1),
  '+': () => zoom(1.25),
  '-': () => zoom(0.8),
  '0': fit,
  '/': () => search.focus(),
}

search.oninput = list
find('names').onclick = (event) => {
  const item = (event.target as HTMLElement).closest('li')
  if (item?.dataset.clip) lay(item.dataset.clip)
}
find('play').onclick = playOrStop
find('back').onclick = () => step(-1)
find('next').onclick = () => step(1)
find('closer').onclick = () => zoom(1.25)
find('farther').onclick = () => zoom(0.8)
find('zoom').onclick = fit
find<HTMLInputElement>('bounds').onchange = (event) => {
  table.bounds = (event.target as HTMLInputElement).checked
  draw()
}
slider.oninput = () => hold(Number(slider.value))
window.onresize = draw
window.onkeydown = (event) => {
  const typing = document.activeElement === search && !event.key.startsWith('Arrow')
  const act = keys[event.key]
  if (!act || typing || event.ctrlKey || event.metaKey) return
  event.preventDefault()
  act()
}
table.canvas.onwheel = (event) => {
  event.preventDefault()
  zoom(Math.exp(-event.deltaY / 400), event.offsetX, event.offsetY)
}
table.canvas.onpointermove = ({ buttons, movementX, movementY, offsetX, offsetY }) => {
  const old = view ?? table.fit(room)
  const [x, y] = [(offsetX - old.x) / old.scale, (offsetY - old.y) / old.scale]
  find('pointer').textContent = `${x.toFixed(1)}, ${y.toFixed(1)}`
  if (!buttons) return
  view = { ...old, x: old.x + movementX, y: old.y + movementY }
  draw()
}

document.body.classList.toggle('bare', strip !== undefined || query.has('bare'))
lay(query.get('clip') ?? clipNames()[0], Number(query.get('frame') ?? 0))
setInterval(() => {
  if (!running || strip) return
  clip.tick()
  draw()
}, 1000 / 24)
