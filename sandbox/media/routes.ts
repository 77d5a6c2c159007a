/*
 * Serves pictures that are drawn on request, and uploaded files from the sandbox's state. A
 * drawing depends only on its name, so it may be cached for an hour. An upload goes out with the
 * content type it was stored with, and an unknown name is answered as not found.
 */
import {createArea, type Call} from '../frame/area.ts'
import {drawAvatar, drawDefaultAvatar, drawScene} from './drawings.ts'

export const mediaRoutes = createArea()

// Served as SVG despite the ".png": picture loaders go by the content type.
mediaRoutes.get('/assets/img/user-pp.png', c => drawing(c, drawDefaultAvatar()))
mediaRoutes.get('/assets/img/user-banner.png', c => drawing(c, drawScene('nuvexa')))

mediaRoutes.get('/uploads/avatars/:name', c => drawing(c, drawAvatar(c.req.param('name'))))
// The extension is part of the name and so of the seed: "budi.svg" and "budi" are different names
// here.
mediaRoutes.get('/uploads/scenes/:name', c => drawing(c, drawScene(c.req.param('name'))))

mediaRoutes.get('/uploads/files/:name', c => serveUpload(c, c.req.param('name')))

export function serveUpload(c: Call, name: string) {
  const upload = c.var.state.media.uploads.get(name)
  return upload ? c.body(upload.bytes, 200, {'content-type': upload.type}) : c.notFound()
}

export const drawing = (c: Call, svg: string) =>
  c.body(svg, 200, {'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=3600'})
