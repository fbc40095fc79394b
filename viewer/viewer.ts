import './viewer.css'
import '../content'
import { clipNames, makeClip, sheetOf } from '../library/symbols'
import { boundsOf } from '../platform/bounds'
import type { Clip } from '../platform/clip'
import { Painter } from '../platform/paint'
import { images, Picture } from '../platform/picture'
import type { Thing } from '../platform/thing'

/*
 * The table on which clips are looked at. Its address tells what lies there:
 *   /clips.html?clip=NAME            playing
 *   /clips.html?clip=NAME&frame=12   held at a frame, after that many ticks
 *   /clips.html?clip=NAME&strip=0,4,8 frames side by side, and nothing else on the page
 */
const query = new URLSearchParams(location.search)
const find = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind
const canvas = find<HTMLCanvasElement>('table')
const context = canvas.getContext('2d') as CanvasRenderingContext2D
let painter = new Painter(context)
const slider = find<HTMLInputElement>('frame')

let name = query.get('clip') ?? clipNames()[0]
let clip = makeClip(name)
let playing = !query.has('frame')

/** Pictures come in when a clip first needs them. */
function fetchPictures(thing: Thing): void {
  if (thing instanceof Picture && !images.has(thing.id)) {
    const image = new Image()
    images.set(thing.id, document.createElement('canvas'))
    image.onerror = () => {
      if (image.src.endsWith('.png')) image.src = `images/${thing.id}.jpg`
    }
    image.onload = () => {
      images.set(thing.id, image)
      // What was filtered without this picture is painted anew.
      painter = new Painter(context)
      draw()
    }
    image.src = `images/${thing.id}.png`
  }
  for (const child of [...((thing as Clip).things ?? []), ...((thing as Clip).added ?? [])]) {
    if (child) fetchPictures(child)
  }
}

function clear(): void {
  canvas.width = canvas.clientWidth * devicePixelRatio
  canvas.height = canvas.clientHeight * devicePixelRatio
  context.setTransform(1, 0, 0, 1, 0, 0)
  context.fillStyle = '#faf1de'
  context.fillRect(0, 0, canvas.width, canvas.height)
}

/** Draws the clip into a part of the table, as large as it fits there, with its bounds. */
function drawIn(thing: Clip, left: number, width: number, box = boundsOf(thing)): void {
  fetchPictures(thing)
  if (!box) return
  const scale = Math.min(8, (width * 0.92) / box.width, (canvas.height * 0.92) / box.height)
  const x = left + width / 2 - (box.x + box.width / 2) * scale
  const y = canvas.height / 2 - (box.y + box.height / 2) * scale
  painter.paintAt(thing, scale, x, y)
  context.setTransform(scale, 0, 0, scale, x, y)
  context.globalAlpha = 1
  context.lineWidth = 1 / scale
  context.strokeStyle = '#EE9F1F88'
  const own = boundsOf(thing)
  if (own) context.strokeRect(own.x, own.y, own.width, own.height)
  context.strokeStyle = '#4BA3CF88'
  context.strokeRect(-4 / scale, -4 / scale, 8 / scale, 8 / scale)
}

function draw(): void {
  clear()
  const strip = query.get('strip')
  if (strip) drawStrip(strip.split(',').map(Number))
  else drawIn(clip, 0, canvas.width, largest)
  slider.max = String(clip.timeline.length - 1)
  slider.value = String(clip.frame)
  find('state').textContent = `${clip.frame} / ${clip.timeline.length - 1}  ${clip.label ?? ''}`
}

/** The clip as it stands after so many ticks, so that what plays inside it has come as far. */
function after(ticks: number): Clip {
  const one = makeClip(name)
  const { actions } = one.timeline
  one.tick()
  for (let tick = 0; tick < ticks; tick++) {
    if (actions[one.frame]) one.play()
    one.tick()
  }
  return one
}

function drawStrip(ticks: number[]): void {
  const width = canvas.width / ticks.length
  const box = boundsOf(makeClip(name))
  for (const [index, tick] of ticks.entries()) drawIn(after(tick), index * width, width, box)
}

let largest = boundsOf(clip)

function show(next: string): void {
  name = next
  clip = after(Number(query.get('frame') ?? 0))
  largest = boundsOf(clip)
  if (!query.has('strip')) history.replaceState(null, '', `?clip=${name}`)
  const labels = Object.entries(clip.timeline.labels).map(([label, frame]) => {
    const button = document.createElement('button')
    button.textContent = `${label} ${frame}`
    button.onclick = () => {
      playing = false
      clip.show(label)
      largest = boundsOf(clip)
      draw()
    }
    return button
  })
  find('labels').replaceChildren(...labels)
  list()
  draw()
}

function list(): void {
  const wanted = find<HTMLInputElement>('search').value.toLowerCase()
  const items = clipNames()
    .filter((one) => one.toLowerCase().includes(wanted))
    .map((one) => {
      const item = document.createElement('li')
      item.textContent = `${one} (${sheetOf(one)?.frames})`
      item.className = one === name ? 'shown' : ''
      item.onclick = () => show(one)
      return item
    })
  find('names').replaceChildren(...items)
}

function step(by: number): void {
  playing = false
  clip.show((clip.frame + by + clip.timeline.length) % clip.timeline.length)
  draw()
}

find('search').oninput = list
find('play').onclick = () => {
  playing = !playing
  if (playing) clip.play()
}
find('back').onclick = () => step(-1)
find('next').onclick = () => step(1)
slider.oninput = () => step(Number(slider.value) - clip.frame)
window.onresize = draw
document.body.classList.toggle('bare', query.has('strip') || query.has('bare'))
show(name)
setInterval(() => {
  if (!playing || query.has('strip')) return
  clip.tick()
  draw()
}, 1000 / 24)
