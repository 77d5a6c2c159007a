import {readFile, stat} from 'node:fs/promises'
import path from 'node:path'
import {promisify} from 'node:util'
import {gzip} from 'node:zlib'
import type {Context} from 'hono'
import {getMimeType} from 'hono/utils/mime'

const HASHED_NAME = /[.-][0-9a-f]{20,}(@\dx)?\.\w+$/
const COMPRESSIBLE = /\.(js|css|json|map|svg|ttf|otf|html)$/

/** Serves a file of the built app. Undefined when the path names none. */
export async function serveFile(c: Context, webRoot: string) {
  const root = path.resolve(webRoot)
  const file = path.join(root, c.req.path)
  if (!file.startsWith(root + path.sep)) return undefined
  const stats = await stat(file).catch(() => undefined)
  if (!stats?.isFile()) return undefined

  c.header('content-type', getMimeType(file) ?? 'application/octet-stream')
  c.header('cache-control', HASHED_NAME.test(file) ? 'max-age=31536000, immutable' : 'no-cache')
  c.header('vary', 'Accept-Encoding')
  if (!COMPRESSIBLE.test(file) || !c.req.header('accept-encoding')?.includes('gzip')) {
    return c.body(await readFile(file))
  }
  c.header('content-encoding', 'gzip')
  return c.body(await compressed(file, stats.mtimeMs))
}

/**
 * Shared by all sandboxes of a process, so that each file is compressed only once: every browser
 * test starts a sandbox of its own, but all serve the same build.
 */
const compressedFiles = new Map<string, {modifiedMs: number; bytes: Uint8Array<ArrayBuffer>}>()

async function compressed(file: string, modifiedMs: number) {
  const known = compressedFiles.get(file)
  if (known?.modifiedMs === modifiedMs) return known.bytes
  const bytes = await promisify(gzip)(await readFile(file))
  compressedFiles.set(file, {modifiedMs, bytes})
  return bytes
}

/**
 * Serves the app's page. The app reads some switches while its code loads, before any request, so
 * the page contains their values.
 */
export async function servePage(c: Context, webRoot: string, remoteConfig: Record<string, string>) {
  const page = await readFile(path.join(webRoot, 'index.html'), 'utf8').catch(() => undefined)
  if (page === undefined) return c.text('The app is not built yet: run "npm start".', 503)
  c.header('cache-control', 'no-store')

  // A value that contains "</script>" must not end the script element.
  const values = JSON.stringify(remoteConfig).replaceAll('<', '\\u003c')
  const seed = `<script>window.__REMOTE_CONFIG__ = ${values}</script>`
  return c.html(page.replace(/<script|<\/head>/, tag => seed + tag))
}
