/*
 * Draws the two ways of giving a reason: a row with a radio mark, and a field for the member's own
 * words. Both are controlled by the page, which holds the choice and the text.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {Question, reportStyles} from './parts'
import type {ReportReasonItem} from './reportTimelineApi'

type OptionProps = {item: ReportReasonItem; isChosen: boolean; onPress: () => void}

/**
 * A press on the chosen row is passed on as well; the page takes it as undoing the choice.
 */
export function ReportReasonOptions({item, isChosen, onPress}: OptionProps) {
  return (
    <PressArea role="radio" aria-checked={isChosen} onPress={onPress} style={reportStyles.row}>
      <Icon name={isChosen ? 'iconRadioOn' : 'iconRadioOff'} size={spacings.space20} />
      <Text wrap type="fs14fw600White">
        {item.keterangan}
      </Text>
    </PressArea>
  )
}

/**
 * The text is shown untrimmed, so that a space just typed doesn't vanish. The page trims a copy
 * for sending.
 */
export function OtherReason({text, onChange}: {text: string; onChange: (text: string) => void}) {
  return (
    <>
      <Question text="Berikan alasan lainnya:" />
      <TextInput
        multiline
        numberOfLines={10}
        textAlignVertical="top"
        placeholder="Masukkan alasan..."
        value={text}
        onChangeText={onChange}
        style={styles.field}
      />
    </>
  )
}

const styles = StyleSheet.create({field: {height: spacings.space220}})
