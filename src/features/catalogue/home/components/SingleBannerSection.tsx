/*
 * Shows one picture that opens something when pressed. The target is either the `QuellipStack`
 * route or whatever `openBanner` makes of the banner and its link. A banner without a picture
 * keeps its height but can't be pressed.
 */
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import type {SectionBannerItem} from '../../api/types'
import {openBanner} from '../../openBanner'

type Props = {banner: SectionBannerItem; title: string}

export function SingleBannerSection({banner, title}: Props) {
  const isQuellipOn = useSwitch('QUELLIP')

  function follow() {
    // The case is ignored, so 'Banner-Quellip' matches too. A missing type gives undefined, which
    // doesn't match.
    const isForQuellip = banner.banner_type_brand?.toLowerCase() === 'banner-quellip'
    // All three conditions must hold. A banner that names its own screen goes to `openBanner` even
    // when the switch is on.
    if (isForQuellip && isQuellipOn && !banner.banner_screen_name) openRoute('QuellipStack')
    else void openBanner(banner, banner.banner_link_app)
  }

  return (
    <Pressable
      testID="sectionBannerTI"
      aria-label={`Banner ${title}`}
      disabled={!banner.banner_app}
      onPress={follow}
      style={styles.banner}
    >
      <Image source={{uri: banner.banner_app ?? ''}} resizeMode="cover" />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  banner: {height: spacings.space170, backgroundColor: colors.backgroundImage},
})
