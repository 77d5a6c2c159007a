import {tellUnreadable} from '@/core/tellUnreadable'
import type {PickedFile, Size} from '@/platform/mediaPicker/contract'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'

const USUAL_BOUND = {width: 1000, height: 1000}

type Options = {bound?: Size; onCancel?: () => void}

/**
 * Opens the gallery to pick one photo. For one that can't be read, it shows a message and calls
 * nothing.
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
