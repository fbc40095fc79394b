import { cp } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { defineConfig, type Plugin } from 'vite'

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url))

const shippedFile = (from = '') => /(images|fonts)\/[^/]+$/.exec(from)?.[0]

/** Pictures, sounds and fonts ship as they lie in `www/`, under their own names. */
const shipped: Plugin = {
  name: 'shipped',
  apply: 'build',
  async closeBundle() {
    for (const name of ['images', 'sounds', 'fonts', 'manifest.json']) {
      await cp(at(`www/${name}`), at(`dist/${name}`), { recursive: true })
    }
  },
}

export default defineConfig({
  root: at('www'),
  base: './',
  publicDir: false,
  resolve: {
    alias: { '/main.ts': at('main.ts'), '/viewer.ts': at('viewer/viewer.ts') },
  },
  server: { fs: { allow: [at('.')] } },
  build: {
    outDir: at('dist'),
    emptyOutDir: true,
    target: 'es2020',
    assetsDir: 'code',
    assetsInlineLimit: 0,
    // What the page itself shows lies in the build once, among the rest.
    rolldownOptions: {
      output: { assetFileNames: ({ originalFileNames: [from] }) => shippedFile(from) ?? 'code/[name]-[hash][extname]' },
    },
  },
  plugins: [shipped],
  test: { root: at('.'), include: ['**/*.test.ts'], exclude: ['node_modules', 'dist'], testTimeout: 120_000 },
} as Parameters<typeof defineConfig>[0])
