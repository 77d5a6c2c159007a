import {createArea} from '../frame/area.ts'
import {svg} from '../media/drawings.ts'
import {drawing} from '../media/routes.ts'
import {REACTION_KINDS, reactionIconPath} from './reactions.ts'

export const CLIP_PATH = '/uploads/hub/klip.webm'

export const hubFileRoutes = createArea()

// What needs Node is imported when a file is requested, since this module also runs inside the
// app's tests.

hubFileRoutes.get(CLIP_PATH, async c => {
  const {serveAsset} = await import('../http/assets.ts')
  return serveAsset(c, 'sandbox/clip.webm')
})

for (const kind of REACTION_KINDS) {
  hubFileRoutes.get(reactionIconPath(kind), async c => {
    const {emblem} = await import('../catalogue/pictures/svg.ts')
    return drawing(c, svg(96, 96, emblem(kind.emblem, {x: 48, y: 48}, 96)))
  })
}
