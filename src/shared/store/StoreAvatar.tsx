import {StyleSheet} from 'react-native'

import {FramedPicture} from '@/ui/picture/FramedPicture'
import {Icon} from '@/ui/picture/Icon'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {usePresence} from './usePresence'

const SMALL = {frameSize: {width: 29, height: 31}, shapeSize: {width: 26, height: 28}}
const LARGE = {frameSize: {width: 58, height: 62}, shapeSize: {width: 52, height: 56}}
const ICON_SIZE = {width: 16, height: 16}

type Props = {
  photo?: string | null
  /** An icon of `images`, drawn inside the frame when there is no photo. */
  picture?: number
  /** Draws a small avatar without the online marker, such as beside a review. */
  isReview?: boolean
  /** The member code of the store's owner. The online marker needs it. */
  ownerCode?: string
}

export function StoreAvatar({photo, picture, isReview = true, ownerCode}: Props) {
  const sizes = isReview ? SMALL : LARGE

  return (
    <View style={sizes.frameSize}>
      <FramedPicture
        {...sizes}
        source={photo ? {uri: photo} : (picture ?? images.illustrationAvatar)}
        pictureSize={!photo && picture ? ICON_SIZE : undefined}
        frame={images.illustrationStoreFrameProgress}
        shape={images.illustrationStoreFrame}
      />
      {!isReview && <OnlineMarker memberCode={ownerCode} />}
    </View>
  )
}

function OnlineMarker({memberCode}: {memberCode?: string}) {
  const isOnline = usePresence(memberCode).online

  return (
    <View role="img" accessible aria-label={isOnline ? 'Online' : 'Offline'} style={styles.marker}>
      <Icon name={isOnline ? 'storeOnlineMarker' : 'storeOfflineMarker'} size={spacings.space22} />
    </View>
  )
}

const styles = StyleSheet.create({
  marker: {position: 'absolute', bottom: spacings.space5, right: spacings.space4},
})
