import {createArea} from '../../frame/area.ts'
import type {Store, Table} from '../model.ts'
import {PICTURE_KINDS, PICTURES_PATH, type PictureKind} from './paths.ts'

export const pictureRoutes = createArea()

const A_DAY_IN_SECONDS = 86_400

/** By path. The pictures are the same in every sandbox, so the process paints each only once. */
const painted = new Map<string, Promise<Uint8Array<ArrayBuffer> | undefined>>()

async function paint(kind: PictureKind, id: string, stores: Table<Store>) {
  // Loaded late: these need Node and megabytes of emoji, and most sandboxes never show a picture.
  const [{draw}, {rasterize}] = await Promise.all([import('./draw.ts'), import('./rasterize.ts')])
  const svg = draw(kind, id, stores)
  return svg === undefined ? undefined : rasterize(svg)
}

for (const kind of PICTURE_KINDS) {
  pictureRoutes.get(`${PICTURES_PATH}/${kind}/:file{[0-9-]+\\.webp}`, async c => {
    const id = c.req.param('file').replace('.webp', '')
    const picture = painted.get(c.req.path) ?? paint(kind, id, c.var.state.catalogue.stores)
    painted.set(c.req.path, picture)

    const bytes = await picture
    if (!bytes) {
      painted.delete(c.req.path)
      return c.notFound()
    }
    return c.body(bytes, 200, {
      'Content-Type': 'image/webp',
      'Cache-Control': `public, max-age=${30 * A_DAY_IN_SECONDS}, immutable`,
    })
  })
}
