import {use, useState, type CSSProperties} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import {useOnReconnect} from '@/core/hooks/useOnReconnect'

import {ComesNextContext} from './comesNext'
import {addressOf, isBundled, type ImageSource} from './imageSource'
import type {PictureProps} from './Picture'

export function Picture({
  source,
  resizeMode = 'contain',
  style,
  tintColor,
  onSize,
  onBroken,
  testID,
}: PictureProps) {
  const comesNext = use(ComesNextContext)
  const [brokenAddress, setBrokenAddress] = useState<string>()
  if (!source) return null

  const address = addressOf(source)
  return (
    <View testID={testID} style={[styles.box, style as StyleProp<ViewStyle>]}>
      {!address ? null : tintColor ? (
        <TintedPicture address={address} color={tintColor} />
      ) : address === brokenAddress ? (
        <BrokenPicture onReconnect={() => setBrokenAddress(undefined)} />
      ) : (
        // With the key, a recycled row never shows the picture of the item that it drew before.
        <img
          key={address}
          loading={comesNext ? 'eager' : 'lazy'}
          // The app's own icons come first, so that the back arrow doesn't wait for all photos.
          fetchPriority={isBundled(source) ? 'high' : 'auto'}
          decoding="async"
          src={address}
          alt=""
          draggable={false}
          onLoad={onSize && (event => onSize(sizeOf(event.currentTarget)))}
          onError={() => {
            setBrokenAddress(address)
            onBroken?.()
          }}
          style={FITS[resizeMode]}
        />
      )}
    </View>
  )
}

/** Draws nothing, since a browser would show an icon of its own for the picture. */
function BrokenPicture({onReconnect}: {onReconnect: () => void}) {
  useOnReconnect(onReconnect)
  return null
}

function TintedPicture({address, color}: {address: string; color: string}) {
  const [loads, setLoads] = useState(1)
  // A browser doesn't tell whether it could load a mask.
  useOnReconnect(() => setLoads(loads + 1))
  return <div key={loads} style={tinted(address, color)} />
}

export function prefetchPicture(source: ImageSource) {
  const address = addressOf(source)
  if (address) new Image().src = address
}

const sizeOf = (img: HTMLImageElement) => ({width: img.naturalWidth, height: img.naturalHeight})

const FILL: CSSProperties = {position: 'absolute', inset: 0, width: '100%', height: '100%'}

const FITS = {
  contain: {...FILL, objectFit: 'contain'},
  cover: {...FILL, objectFit: 'cover'},
  stretch: {...FILL, objectFit: 'fill'},
  center: {...FILL, objectFit: 'scale-down'},
} satisfies Record<string, CSSProperties>

const tinted = (address: string, backgroundColor: string): CSSProperties => ({
  ...FILL,
  backgroundColor,
  mask: `url(${JSON.stringify(address)}) center / contain no-repeat`,
})

const styles = StyleSheet.create({box: {overflow: 'hidden'}})
