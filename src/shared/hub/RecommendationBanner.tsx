import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openHubRoute} from './hubRoutes'

const [LILAC, SKY] = [colors.connectWalletBorder, colors.statusProcedTransaction]

/** Invites the viewer to see the members whom the hub recommends. */
export function RecommendationBanner() {
  return (
    <View style={styles.banner}>
      <Text type="fs16fw700White" style={styles.words}>
        Ayo perluas pertemananmu dan temukan Pobblers lainnya!
      </Text>
      <Button
        preset="button48active"
        text="Selengkapnya"
        textType="fs16fw700White"
        onPress={() => openHubRoute('AllFollowRecommendation')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space16,
    borderRadius: radius.round12,
    backgroundColor: LILAC,
    backgroundImage: `linear-gradient(90deg, ${LILAC}, ${SKY})`,
  },
  words: {flex: 1},
})
