import type {Call} from '../frame/area.ts'
import type {Upload} from '../frame/body.ts'
import {refuse} from '../frame/envelope.ts'
import {randomCode} from '../frame/random.ts'

export const createMediaState = () => ({uploads: new Map<string, Upload>()})

/** Keeps an uploaded picture and returns the path under which it is served. */
export function keepPicture(c: Call, picture: Upload) {
  if (!/^image\/(jpeg|png|webp|gif)$/.test(picture.type) || picture.bytes.length === 0) {
    refuse('Format gambar tidak didukung')
  }
  const name = randomCode(16)
  c.var.state.media.uploads.set(name, picture)
  return `/uploads/files/${name}`
}
