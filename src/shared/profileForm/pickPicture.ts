import {tellUnreadable} from '@/core/tellUnreadable'
import type {PickedFile, Size} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'

const USUAL_BOUND = {width: 1000, height: 1000}

type Options = {bound?: Size; onCancel?: () => void}

/**
 * Opens the gallery to pick one photo. If the photo can't be read, the member is told, and neither
 * `onPick` nor `onCancel` is called.
 */
export async function pickPicture(
  onPick: (picture: PickedFile) => void,
  {bound = USUAL_BOUND, onCancel}: Options = {},
) {
  let isReadable = true
  function onUnreadable() {
    isReadable = false
    tellUnreadable()
  }

  const [picture] = await mediaPicker.fromGallery({bound, onUnreadable})
  if (picture) onPick(picture)
  else if (isReadable) onCancel?.()
}
