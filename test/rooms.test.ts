/*
 * Reads the sources as text, without running them, and maps each file to those it imports. One
 * test holds that map against the order of `floors`, the other follows it in search of circles.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join, relative, resolve } from 'node:path'
import { expect, it } from 'vitest'

const root = resolve(import.meta.dirname, '..')
/** From the ground up: a room uses what lies below it. */
const floors = ['platform', 'library', 'shell', 'controller', 'content', 'viewer', 'main.ts']

const files = floors.flatMap((floor): string[] =>
  floor.endsWith('.ts')
    ? [floor]
    : readdirSync(join(root, floor), { recursive: true, encoding: 'utf8' })
        .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
        .map((file) => join(floor, file)),
)

function importsOf(file: string): string[] {
  const text = readFileSync(join(root, file), 'utf8')
  // Only paths that begin with a dot count, so packages are left out; type imports count like the
  // others.
  return [...text.matchAll(/(?:from|import) '(\.[^']+)'/g)].flatMap(([, path]) => {
    const target = relative(root, resolve(root, dirname(file), path))
    return files.filter((other) => other === `${target}.ts` || other === join(target, 'index.ts'))
  })
}

const uses = new Map(files.map((file) => [file, importsOf(file)]))
/**
 * The place in `floors` is the height: a file in `platform` gets 0, `main.ts` gets 6.
 */
const floorOf = (file: string) => floors.indexOf(file.split(/[\\/]/)[0])
/** The rooms of content, which name each other's clips and import nothing from each other. */
const roomOf = (file: string) => /^content[\\/]([^\\/]+)[\\/]/.exec(file)?.[1]

it('keeps every import within its floor or going down', () => {
  const wrong = files.flatMap((file) =>
    (uses.get(file) ?? [])
      .filter((other) => {
        const [room, otherRoom] = [roomOf(file), roomOf(other)]
        return floorOf(other) > floorOf(file) || (room && otherRoom && room !== otherRoom)
      })
      .map((other) => `${file} → ${other}`),
  )
  expect(wrong).toEqual([])
})

it('has no imports that run in a circle', () => {
  const done = new Set<string>()
  const circles: string[] = []
  const follow = (file: string, way: string[]): void => {
    // Cuts off the way that led into the circle: with a, b, c behind it, meeting b again gives b →
    // c → b.
    if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file].join(' → '))
    if (done.has(file) || way.includes(file)) return
    for (const other of uses.get(file) ?? []) follow(other, [...way, file])
    // Marked only after all its imports were followed. Later ways stop here, which keeps shared
    // files from being walked again.
    done.add(file)
  }
  for (const file of files) follow(file, [])
  expect(circles).toEqual([])
})
