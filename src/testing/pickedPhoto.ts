/*
 * A new JPEG photo in the shape that the media picker returns.
 */
import type {PickedFile} from '@/platform/mediaPicker/contract'

export const pickedPhoto: PickedFile = {
  isNew: true,
  uri: 'file:///cache/1.jpeg',
  name: 'foto.jpg',
  type: 'image/jpeg',
  sizeBytes: 1000,
  width: 800,
  height: 600,
}
