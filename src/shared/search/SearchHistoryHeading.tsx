import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {crossLabel: string; onCross: () => void}

export function SearchHistoryHeading({crossLabel, onCross}: Props) {
  return (
    <View row style={styles.heading}>
      <Text wrap role="heading" type="fs18fw700White">
        Riwayat Pencarian
      </Text>
      <Pressable aria-label={crossLabel} onPress={onCross} style={styles.cross}>
        <Icon name="iconGradientCross" size={spacings.space18} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {alignItems: 'center', paddingLeft: spacings.space16},
  cross: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space13},
})
