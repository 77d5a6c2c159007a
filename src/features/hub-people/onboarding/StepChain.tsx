/*
 * Draws the onboarding's progress from the `STEPS` table, whose order is the order on screen. Each
 * marker is a coloured body with a notch on its left and a point on its right, except that the
 * chain's two outer ends are rounded. The parent owns the current step, and a press on the first
 * marker only asks it to go back there.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * `as const` keeps the names as literals, so `OnboardStep` is a union of exactly these names and
 * not just `string`. A step added here also needs a back handler in `OnboardingNavigator`, which
 * looks its handlers up by this name.
 */
const STEPS = [
  {step: 'CompleteOnboardHub', label: 'Lengkapi Profil'},
  {step: 'RecommendationOnboardHub', label: 'Rekomendasi'},
  {step: 'FinishOnboardHub', label: 'Berhasil'},
] as const

export type OnboardStep = (typeof STEPS)[number]['step']

type Props = {current: OnboardStep; onPressFirst: () => void}

/**
 * The three steps of the hub's onboarding, drawn as a chain of arrows. Only the first can be
 * pressed.
 */
export function StepChain({current, onPressFirst}: Props) {
  return (
    <View role="tablist" style={styles.chain}>
      {STEPS.map(({step, label}, index) => {
        // Only the current step stands out: steps already done have the same colour as those still
        // ahead.
        const color = step === current ? colors.statusProced : colors.darkBlue
        const isFirst = index === 0
        const isLast = index === STEPS.length - 1
        return (
          <PressArea
            key={step}
            role="tab"
            aria-label={label}
            aria-selected={step === current}
            onPress={isFirst ? onPressFirst : undefined}
            style={[styles.marker, !isFirst && styles.linked]}
          >
            {!isFirst && (
              <View style={[styles.edge, {borderTopColor: color, borderBottomColor: color}]} />
            )}
            <View
              backgroundColor={color}
              style={[styles.body, isFirst && styles.start, isLast && styles.end]}
            >
              <Text type="fs14fw500White" numberOfLines={1}>
                {label}
              </Text>
            </View>
            {!isLast && <View style={[styles.edge, {borderLeftColor: color}]} />}
          </PressArea>
        )
      })}
    </View>
  )
}

/**
 * Linked markers overlap by `space8`, less than the `space12` width of an edge. A point therefore
 * reaches into the next marker's notch, and a narrow gap stays visible between them.
 */
const styles = StyleSheet.create({
  chain: {flexDirection: 'row', justifyContent: 'center', padding: spacings.space12},
  marker: {flexDirection: 'row', flexShrink: 1, width: spacings.space120},
  linked: {marginLeft: -spacings.space8},
  body: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  start: {borderTopLeftRadius: radius.round4, borderBottomLeftRadius: radius.round4},
  end: {borderTopRightRadius: radius.round4, borderBottomRightRadius: radius.round4},
  // Draws both ends of an arrow: a coloured left border gives its point, coloured top and bottom
  // borders give the notch.
  edge: {
    borderColor: 'transparent',
    borderTopWidth: spacings.space18,
    borderBottomWidth: spacings.space18,
    borderLeftWidth: spacings.space12,
  },
})
