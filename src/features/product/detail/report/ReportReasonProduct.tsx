/*
 * Shows a form for reporting a product and then a page of thanks. The form needs a reason and a
 * ticked declaration before its button works. Pressing it moves `step` from writing to sending, a
 * timer moves it on to done, and the done step replaces the form with a button that goes back.
 */
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {goBack} from '@/core/navigation/openRoute'
import {Button, type ButtonProps} from '@/ui/buttons/Button'
import {PressArea} from '@/ui/buttons/PressArea'
import {Empty} from '@/ui/feedback/Empty'
import {FormColumn} from '@/ui/form/FormColumn'
import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * How long the button shows its loading state before the thanks appear.
 */
const SENDING_MS = 500
const DECLARATION = 'Saya dengan ini menyatakan bahwa segala informasi yang dilaporkan memang benar'

/** Nothing is sent: the server has no endpoint for these reports. */
export function ReportReasonProduct() {
  const [reason, setReason] = useState('')
  const [isDeclared, setDeclared] = useState(false)
  // One value instead of separate flags, so that sending and done cannot both be true. The steps
  // run forward only; a new report starts with a new page.
  const [step, setStep] = useState<'writing' | 'sending' | 'done'>('writing')

  useEffect(() => {
    // The effect also runs on mount and after the step to done, and starts no timer then.
    if (step !== 'sending') return
    const timer = setTimeout(() => setStep('done'), SENDING_MS)
    // Leaving the page during the half second cancels the timer, so no state is set on a page that
    // is gone.
    return () => clearTimeout(timer)
  }, [step])

  if (step === 'done') {
    return (
      <Screen edges={['bottom']}>
        <Empty
          picture="pobboReport"
          title="Terima kasih atas laporannya"
          text="Nuvexa akan menindaklanjuti laporan kamu"
        />
        <BottomButtons text="Selesai" onPress={goBack} />
      </Screen>
    )
  }

  // The reason is kept as typed and trimmed only for the check, so three spaces count as empty and
  // leave the button disabled. It is also disabled while sending, which rules out a second press.
  return (
    <Screen edges={['bottom']}>
      <FormColumn>
        <TextInput
          multiline
          numberOfLines={10}
          textAlignVertical="top"
          placeholder="Masukkan alasan..."
          value={reason}
          onChangeText={setReason}
          style={styles.reason}
        />
        <PressArea
          role="checkbox"
          aria-checked={isDeclared}
          onPress={() => setDeclared(!isDeclared)}
          style={styles.declaration}
        >
          <Text wrap type="fs14fw500White">
            {DECLARATION}
          </Text>
          <Icon
            name={isDeclared ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
            size={spacings.space28}
          />
        </PressArea>
      </FormColumn>
      <BottomButtons
        text="Kirim"
        disabled={!reason.trim() || !isDeclared || step === 'sending'}
        loading={step === 'sending'}
        onPress={() => setStep('sending')}
      />
    </Screen>
  )
}

/**
 * Shared by both steps, so the button keeps its place and look. The thanks page passes neither
 * `disabled` nor `loading`.
 */
function BottomButtons(props: Pick<ButtonProps, 'text' | 'onPress' | 'disabled' | 'loading'>) {
  return (
    <View paddingHorizontal={spacings.space24} paddingVertical={spacings.space16}>
      <Button preset="button48active" {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  reason: {height: spacings.space220},
  declaration: {flexDirection: 'row', alignItems: 'center', gap: spacings.space16},
})
