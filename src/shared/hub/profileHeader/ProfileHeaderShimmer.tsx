import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MemberAvatar} from '../memberParts'

export function ProfileHeaderShimmer() {
  return (
    <View testID="profileHeaderShimmerTI" aria-hidden style={styles.untouchable}>
      <Shimmer height={spacings.space120} borderRadius={0} />
      <View style={styles.panel}>
        <View alignSelf="center" marginTop={-spacings.space12}>
          <MemberAvatar height={spacings.space60} />
        </View>
        <View alignItems="center" gap={spacings.space12}>
          <Shimmer width="45%" height={spacings.space20} borderRadius={radius.round7} />
          <Shimmer width="70%" height={spacings.space28} borderRadius={radius.round7} />
        </View>
        <View row style={styles.counters}>
          <CounterShimmer title="Pengikut" />
          <View width={1} height="50%" backgroundColor={colors.darkGrey} />
          <CounterShimmer title="Mengikuti" />
        </View>
        <View row gap={spacings.space8}>
          <Button preset="button40darkGreyBorder" tabIndex={-1} style={styles.wide} />
          <Button preset="button40darkGreyBorder" tabIndex={-1}>
            <Icon name="iconShareGrey" size={spacings.space16} />
          </Button>
        </View>
      </View>
    </View>
  )
}

const CounterShimmer = ({title}: {title: string}) => (
  <View size="normal" flex alignItems="center" gap={spacings.space4}>
    <Shimmer width={spacings.space18} height={spacings.space20} style={styles.number} />
    <Text type="fs14fw500DarkGrey">{title}</Text>
  </View>
)

const styles = StyleSheet.create({
  untouchable: {pointerEvents: 'none'},
  panel: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingBottom: spacings.space16,
    backgroundColor: colors.backgroundProduct,
  },
  counters: {
    alignItems: 'center',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  number: {backgroundColor: colors.background},
  wide: {flex: 1},
})
