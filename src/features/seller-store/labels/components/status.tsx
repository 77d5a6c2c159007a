/*
 * Tells a seller where the request stands, as a pressable banner and as a card. Both look up the
 * stage in `LOOKS`; the card adds the label's own sentence from `texts.statuses` and the admin's
 * reason, if there is one. `stage` is required, so a store without a request, for which `stageOf`
 * gives undefined, cannot be drawn here.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {RequestStage} from '../rules'
import type {LabelTexts} from '../texts'
import {Panel} from './panels'

/**
 * `as const` keeps the icon names as literals instead of plain strings, and `LOOKS[stage]`
 * type-checks only while each `RequestStage` has an entry. A refusal and a switched-off label
 * share colour and icon, so only their news tells them apart.
 */
const LOOKS = {
  waiting: {
    news: 'Request Kamu Menunggu Respon Admin',
    color: colors.primaryPurple,
    icon: 'iconRequestProgress',
  },
  granted: {news: 'Admin Menerima Request Kamu', color: colors.primary, icon: 'iconRequestSuccess'},
  rejected: {news: 'Admin Menolak Request Kamu', color: colors.red, icon: 'iconRequestFailed'},
  switchedOff: {
    news: 'Admin Menonaktifkan fitur ini di Toko Kamu',
    color: colors.red,
    icon: 'iconRequestFailed',
  },
} as const

export function RequestStatusBanner({stage, onPress}: {stage: RequestStage; onPress: () => void}) {
  const {news, color} = LOOKS[stage]

  return (
    <PressArea onPress={onPress} style={[styles.banner, {backgroundColor: color}]}>
      <Text wrap type="fs16fw700White">
        {news}
      </Text>
      <Icon name="downButton" size={spacings.space20} />
    </PressArea>
  )
}

type CardProps = {texts: LabelTexts; stage: RequestStage; reason?: string}

/**
 * An empty `reason` counts as none, so no heading is left without a text below it.
 */
export function RequestStatusCard({texts, stage, reason}: CardProps) {
  return (
    <Panel>
      <View alignItems="center" gap={spacings.space12} paddingVertical={spacings.space16}>
        <Icon name={LOOKS[stage].icon} size={spacings.space55} />
        <Text center type="fs16fw500White">
          {texts.statuses[stage]}
        </Text>
        {reason ? <Reason text={reason} folds={texts.foldsReason} /> : null}
      </View>
    </Panel>
  )
}

function Reason({text, folds}: {text: string; folds: boolean}) {
  // Without folding there is nothing to press, so the reason starts shown and stays so. With it,
  // the text starts hidden and each press flips it. `folds` sets this state on the first render
  // only.
  const [isShown, setShown] = useState(!folds)

  return (
    <View alignItems="center" gap={spacings.space4}>
      {folds ? (
        <PressArea
          aria-expanded={isShown}
          hitSlop={spacings.space12}
          onPress={() => setShown(!isShown)}
        >
          <Text underline type="fs16fw600Primary">
            Silahkan lihat alasan disini
          </Text>
        </PressArea>
      ) : (
        <Text type="fs16fw700White">Alasan</Text>
      )}
      {isShown && (
        <Text center type="fs14fw500DarkGrey">
          {text}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
  },
})
