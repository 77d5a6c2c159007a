import {readFile} from 'node:fs/promises'
import type {Context} from 'hono'
import {getMimeType} from 'hono/utils/mime'

/**
 * Serves a file of the project's `assets/`. Never take `path` from a request: it could name any
 * file.
 */
export const serveAsset = async (c: Context, path: string) =>
  c.body(await readFile(new URL(`../../assets/${path}`, import.meta.url)), 200, {
    'content-type': getMimeType(path) ?? 'application/octet-stream',
    'cache-control': 'public, max-age=3600',
  })
