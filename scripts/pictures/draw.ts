/** Draws every picture of the manifest into `assets/` and writes the registry that names them. */
import {glob, mkdir, rm, writeFile} from 'node:fs/promises'
import path from 'node:path'
import {format, resolveConfig} from 'prettier'
import {appPictures, pageLogo} from './manifest/app.ts'
import {pictures} from './manifest/pictures.ts'
import {registryFiles} from './registry.ts'
import {render} from './render.ts'

const root = path.resolve(import.meta.dirname, '../..')

async function save(file: string, content: string | Buffer) {
  await mkdir(path.dirname(file), {recursive: true})
  await writeFile(file, content)
}

/**
 * Keyed by absolute path, which serves both to save each drawing and, further down, to tell which
 * files still belong.
 */
const drawings = new Map(
  [...pictures, ...appPictures].map(each => [path.join(root, 'assets', each.path), each.drawing]),
)
// Lies outside `assets/`, so the cleanup below never meets it.
drawings.set(path.join(root, 'public/logo.png'), pageLogo)

let bytes = 0
for (const [file, drawing] of drawings) {
  const png = await render(drawing)
  bytes += png.length
  await save(file, png)
}

// Removes the pictures that have left the manifest. The pattern reaches exactly one folder deep:
// `assets/a/b.png` is checked, `assets/b.png` is not.
for await (const file of glob(path.join(root, 'assets/*/*.png'))) {
  if (!drawings.has(file)) await rm(file)
}

// Prettier picks its parser by `filepath`, so the path goes in along with the project's own style.
for (const [name, source] of Object.entries(registryFiles(pictures))) {
  const filepath = path.join(root, 'src/ui/theme', name)
  await save(filepath, await format(source, {...(await resolveConfig(filepath)), filepath}))
}

console.log(`Drew ${drawings.size} pictures, ${Math.round(bytes / 1024)} kB in all.`)
