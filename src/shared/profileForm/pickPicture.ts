import {tellUnreadable} from '@/core/tellUnreadable'
import type {PickedFile, Size} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'

const USUAL_BOUND = {width: 1000, height: 1000}

type Options = {bound?: Size; onCancel?: () => void}

/**
 * Lets the member pick a photo from the gallery. If the photo is unreadable, tells them so and
 * calls neither callback.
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
