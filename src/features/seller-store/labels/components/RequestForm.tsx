/*
 * Shows a store how far its sales are from two minimums and, if the server calls it eligible, lets
 * it send the request. The bars compare the figures with constants kept here, while the message
 * and the agreement part follow `isEligible` alone, so the two can disagree. The tick is local
 * state; sending and its progress belong to the caller, through `onRequest` and `isSending`.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {PressArea} from '@/ui/buttons/PressArea'
import {Progressbar} from '@/ui/feedback/Progressbar'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {LabelStanding} from '../labelApi'
import type {LabelTexts} from '../texts'
import {Panel, SectionTitle} from './panels'

/**
 * The two minimums only colour, scale and label the bars. A store with 49 transactions gets a red
 * first bar, yet sees the button if `isEligible` is true.
 */
const MIN_TRANSACTIONS = 50
const MIN_SUCCESS_PERCENT = 90
/**
 * Serves as the checkbox's spoken label and as the visible sentence, so both stay the same.
 */
const AGREEMENT =
  'Saya sudah membaca dan memahami seluruh syarat dan ketentuan yang berlaku tentang fitur ini'

type Props = {
  texts: LabelTexts
  standing: LabelStanding | undefined
  isSending: boolean
  onRequest: () => void
}

/** Lets a store request a label, if the server's `isEligible` allows it. */
export function RequestForm({texts, standing, isSending, onRequest}: Props) {
  // Without a standing the form falls back to zeros and not eligible, which leaves out the
  // checkbox and the button.
  const {transactions = 0, successPercent = 0, isEligible = false} = standing ?? {}
  // Kept outside the eligible block, so the tick survives if that block goes away while the form
  // stays mounted.
  const [hasAgreed, setAgreed] = useState(false)

  return (
    <Panel>
      <SectionTitle text="Request Fitur" />
      <EligibilityBar
        title="Jumlah Transaksi Tokomu"
        value={transactions}
        minimum={MIN_TRANSACTIONS}
        unit=" Transaksi"
      />
      <EligibilityBar
        title="Persentase Keberhasilan Transaksi Tokomu"
        value={successPercent}
        minimum={MIN_SUCCESS_PERCENT}
        unit="%"
      />
      <View style={styles.line}>
        <Icon name={isEligible ? 'iconHappy' : 'iconSad'} size={spacings.space32} />
        <Text wrap type={isEligible ? 'fs14fw600Primary' : 'fs14fw600Red'}>
          {isEligible
            ? 'Yeah Sekarang Tokomu bisa mengajukan fitur ini'
            : `Kamu belum memenuhi syarat dan ketentuan, yuk perbanyak transaksi kamu dan jaga performa penjualan supaya bisa request fitur ${texts.name}`}
        </Text>
      </View>
      {isEligible && (
        <Panel inner>
          <View style={styles.line}>
            <PressArea
              role="checkbox"
              aria-label={AGREEMENT}
              aria-checked={hasAgreed}
              hitSlop={spacings.space12}
              onPress={() => setAgreed(!hasAgreed)}
            >
              <Icon
                name={hasAgreed ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
                size={spacings.space24}
              />
            </PressArea>
            <Text wrap type="fs14fw500White">
              {AGREEMENT}
            </Text>
          </View>
          <Button
            preset="button48activesuccess"
            text={texts.button}
            disabled={!hasAgreed}
            loading={isSending}
            onPress={() => onRequest()}
            style={!hasAgreed && styles.disabled}
          />
        </Panel>
      )}
    </Panel>
  )
}

/**
 * `unit` is joined straight to the number, so a word brings its own leading space: "50 Transaksi",
 * but "90%".
 */
type BarProps = {title: string; value: number; minimum: number; unit: string}

function EligibilityBar({title, value, minimum, unit}: BarProps) {
  // The minimum itself counts as met: 90 percent is green, 89 is red.
  const isMet = value >= minimum
  const color = isMet ? colors.greenCheckmark : colors.red

  // The ratio goes to the bar as it is: 25 of 50 gives 0.5, and 120 of 50 gives 2.4.
  return (
    <Panel inner>
      <Progressbar label={title} progress={value / minimum} color={color} style={styles.track} />
      <View gap={spacings.space2}>
        <Text type="fs14fw500White">{title}</Text>
        <View style={styles.line}>
          <Text type="fs24fw700White">{`${value}${unit}`}</Text>
          <Icon name={isMet ? 'iconCheck' : 'iconClose'} size={spacings.space24} color={color} />
        </View>
        <Text type="fs12fw500DarkGrey">{`Syarat Minimum ${minimum}${unit}`}</Text>
      </View>
    </Panel>
  )
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space12},
  track: {height: spacings.space6, backgroundColor: colors.background},
  disabled: {backgroundColor: colors.darkGrey},
})
