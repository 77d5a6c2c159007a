/*
 * Shows how pictures are fitted, tinted, replaced when they fail, cropped into avatars and cut to
 * a shape. It holds no state: the sources are bundled images or deliberately unusable addresses.
 */
import {Avatar} from '@/ui/picture/Avatar'
import {FramedPicture} from '@/ui/picture/FramedPicture'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Specimen, Specimens} from '../Specimen'

/**
 * A fixed square with a background of its own, so the area that a contained picture leaves free
 * can be seen. It also gives failing pictures a size.
 */
const box = {
  width: spacings.space72,
  height: spacings.space72,
  backgroundColor: colors.backgroundProduct,
}

/**
 * A well-formed data address with nothing after the comma, so loading fails without needing a
 * network.
 */
const BROKEN = {uri: 'data:image/png;base64,'}

export function Pictures() {
  // The avatar heights run from 18 to 89, and one avatar passes none to show the default. In the
  // last sample the shape is 9 smaller than the frame both ways, 78 × 84 within 87 × 93, which
  // leaves room for the frame's edge around the picture.
  return (
    <Specimens>
      <Specimen row title="Contain, cover, stretch, tinted">
        <Image source={images.bannerKilat} style={box} />
        <Image source={images.bannerKilat} style={box} resizeMode="cover" />
        <Image source={images.bannerKilat} style={box} resizeMode="stretch" />
        <Image source={images.iconCart} style={box} tintColor={colors.primary} />
      </Specimen>
      <Specimen row title="No address, a broken one, and its placeholder">
        <Image source={{uri: '0'}} style={box} />
        <Image source={BROKEN} style={box} />
        <View style={box}>
          <Image source={BROKEN} preLoaderSource={images.logoGrey} preLoaderStyle={box} />
        </View>
      </Specimen>
      <Specimen row title="Avatars">
        {[18, 30, 40, 60, 89].map(height => (
          <Avatar key={height} image={images.illustrationAvatar} height={height} />
        ))}
        <Avatar image={images.bannerKilat} />
        <Avatar image={images.bannerKilat} height={60} />
        <Avatar image={{uri: ''}} height={60} />
      </Specimen>
      <Specimen row title="Cut to another shape, in its frame">
        <FramedPicture
          source={images.bannerKilat}
          frame={images.illustrationStoreFrameProgress}
          frameSize={{width: 87, height: 93}}
          shape={images.illustrationStoreFrame}
          shapeSize={{width: 78, height: 84}}
        />
      </Specimen>
    </Specimens>
  )
}
