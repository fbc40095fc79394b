import { readdir, stat } from 'node:fs/promises'
import { join } from 'node:path'

/** What the files of a folder weigh together, in megabytes. */
export async function sizeOf(folder: string): Promise<number> {
  const files = await Promise.all((await readdir(folder)).map((name) => stat(join(folder, name))))
  return files.reduce((sum, { size }) => sum + size, 0) / 1e6
}
