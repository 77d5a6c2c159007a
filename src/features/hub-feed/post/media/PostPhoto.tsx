/*
 * Shows a photo, or a substitute picture once it has failed to load.
 */
import {useState} from 'react'

import {useOnReconnect} from '@/core/hooks/useOnReconnect'
import {Image, type ImageProps} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'

type Props = Pick<ImageProps, 'style' | 'resizeMode'> & {url: string}

export function PostPhoto({url, style, resizeMode}: Props) {
  // The address is kept rather than a flag, so a reused component tries a different `url` without
  // a reset. Reconnecting clears it, which gives the same photo another try.
  const [brokenUrl, setBrokenUrl] = useState<string>()
  useOnReconnect(() => setBrokenUrl(undefined))
  const isBroken = brokenUrl === url

  return (
    <Image
      source={isBroken ? images.image404 : {uri: url}}
      resizeMode={isBroken ? 'center' : resizeMode}
      style={style}
      onBroken={() => setBrokenUrl(url)}
    />
  )
}
