import {Image} from 'expo-image'

import {addressOf, type ImageSource} from './imageSource'

/** Puts a picture into the cache. A phone carries its bundled pictures, and fetches none of them. */
export function prefetchPicture(source: ImageSource) {
  const address = addressOf(source)
  if (address) void Image.prefetch(address)
}
