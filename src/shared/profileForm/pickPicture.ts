import type {PickedFile, Size} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'

const USUAL_BOUND = {width: 1000, height: 1000}

/** Opens the gallery for one photo. A cancelled pick changes nothing. */
export async function pickPicture(
  onPick: (picture: PickedFile) => void,
  bound: Size = USUAL_BOUND,
) {
  const [picture] = await mediaPicker.fromGallery({bound})
  if (picture) onPick(picture)
}
