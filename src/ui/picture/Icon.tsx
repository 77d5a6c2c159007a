/*
 * Draws one of the app's `images` in a square, tinted if `color` is given.
 */
import {images, type ImageKey} from '../theme/images'
import {Image} from './Image'

type Props = {name: ImageKey; size: number; color?: string}

export function Icon({name, size, color}: Props) {
  return <Image source={images[name]} tintColor={color} style={{width: size, height: size}} />
}
