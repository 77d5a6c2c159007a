import {createArea} from '../../frame/area.ts'
import type {Upload} from '../../frame/body.ts'
import {refuse} from '../../frame/envelope.ts'
import {randomCode} from '../../frame/random.ts'
import {svg} from '../../media/drawings.ts'
import {drawing, serveUpload} from '../../media/routes.ts'
import type {State} from '../../state.ts'
import type {Proof} from './model.ts'

const PROOFS_PATH = '/uploads/moderation'
const ACCEPTED_TYPE = /^(image\/(jpe?g|png|webp|gif|hei[cf])|video\/[\w-]+)$/

export const SEEDED_PICTURE: Proof = {name: 'bukti.svg', type: 'image'}
export const SEEDED_VIDEO: Proof = {name: 'bukti.webm', type: 'video'}

export const proofPath = ({name}: Proof) => `${PROOFS_PATH}/${name}`

export function keepProof(state: State, file: Upload): Proof {
  if (!ACCEPTED_TYPE.test(file.type) || file.bytes.length === 0) {
    // When the real server refuses a file in a complaint, it wraps its message in `<p>`. Its other
    // refusals are plain text.
    refuse('<p>Format file tidak didukung.</p>')
  }
  const name = randomCode(16)
  state.media.uploads.set(name, file)
  return {name, type: file.type.startsWith('video/') ? 'video' : 'image'}
}

export const proofRoutes = createArea()

proofRoutes.get(proofPath(SEEDED_PICTURE), c => drawing(c, drawEmptyPurse()))

proofRoutes.get(proofPath(SEEDED_VIDEO), async c => {
  // Imported only on request: it uses `import.meta`, which Jest can't load.
  const {serveAsset} = await import('../../http/assets.ts')
  return serveAsset(c, 'sandbox/proof.webm')
})

proofRoutes.get(`${PROOFS_PATH}/:name`, c => serveUpload(c, c.req.param('name')))

/** The picture of the seeded complaints: a screenshot of a game in which nothing has arrived. */
const drawEmptyPurse = () =>
  svg(
    640,
    400,
    `<rect width="640" height="400" fill="#1d2350"/>
    <rect x="120" y="50" width="400" height="300" rx="24" fill="#323b82"/>
    <path d="M285 125h70l30 38-65 72-65-72z" fill="#5fd4ff"/>
    <g text-anchor="middle" font-family="sans-serif" font-weight="bold" fill="#fff">
      <text x="320" y="98" font-size="26">BudiGG, ID 70012345</text>
      <text x="320" y="305" font-size="52">Saldo: 0</text>
    </g>`,
  )
