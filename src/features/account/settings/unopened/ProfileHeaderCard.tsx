/*
 * Shows the member's cover, framed photo, name, email and phone on one card. Everything comes from
 * the profile cell, so the card redraws when the profile loads or changes, and it asks for nothing
 * itself. Until a profile is there, the default banner and the default avatar fill the card and
 * the texts stay empty.
 */
import {StyleSheet} from 'react-native'

import {DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {FramedPicture} from '@/ui/picture/FramedPicture'
import {Image} from '@/ui/picture/Image'
import {MaskedPicture} from '@/ui/picture/MaskedPicture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const FRAME = {width: spacings.space86, height: spacings.space92}
/**
 * Serves as both shape and picture size of the photo and as the shape size of the default picture,
 * so the two coincide inside the frame.
 */
const PHOTO = {width: spacings.space74, height: spacings.space80}

export function ProfileHeaderCard() {
  const profile = useCellValue(aProfileData)
  // An empty cover falls back to the default banner as well as a null one, which `??` would not
  // do.
  const cover = profile?.member_cover || CORE_ASSETS + DEFAULT_BANNER_IMAGE

  // The order makes the layers: the cover lies at the bottom, the shade over it, and the avatar
  // and texts on top.
  return (
    <View style={styles.card}>
      <Image source={{uri: cover}} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <FramedAvatar photo={profile?.member_photo} />
      <Text center type="fs20fw700White" numberOfLines={2}>
        {profile?.member_name}
      </Text>
      <Text type="fs16fw400White" numberOfLines={1}>
        {profile?.member_email}
      </Text>
      <Text type="fs16fw400White">{profile?.member_phone}</Text>
    </View>
  )
}

/**
 * A missing, null or empty photo leaves only the default picture. The level badge comes last, so
 * that it is drawn over the photo.
 */
function FramedAvatar({photo}: {photo?: string | null}) {
  return (
    <View marginBottom={spacings.space8}>
      <FramedPicture
        source={images.illustrationDefaultAvatar}
        frame={images.illustrationStoreFrameProgress}
        frameSize={FRAME}
        shape={images.illustrationStoreFrame}
        shapeSize={PHOTO}
      />
      {/* The photo covers the default picture, which shows until the photo has loaded. */}
      {photo ? (
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <MaskedPicture
            source={{uri: photo}}
            shape={images.illustrationStoreFrame}
            shapeSize={PHOTO}
            pictureSize={PHOTO}
          />
        </View>
      ) : null}
      <Image source={images.illustrationFrameLevel} style={styles.level} />
    </View>
  )
}

/**
 * `overflow` clips the absolutely placed cover and shade to the rounded corners. The height is a
 * minimum, so a name of two lines can make the card taller.
 */
const styles = StyleSheet.create({
  card: {
    width: '95%',
    minHeight: display.halfScreenHeight * 0.6,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacings.space12,
    borderRadius: radius.round10,
    overflow: 'hidden',
    backgroundColor: colors.backgroundCard,
  },
  // Keeps white letters readable on a light cover.
  shade: {backgroundColor: colors.background, opacity: 0.35},
  centred: {alignItems: 'center', justifyContent: 'center'},
  level: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: spacings.space28,
    height: spacings.space30,
  },
})
