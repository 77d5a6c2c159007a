/*
 * Draws a checkbox beside a sentence whose linked words open the terms. The consent itself belongs
 * to the caller: a press asks for the opposite value through `onChange`, and the box changes once
 * that value comes back as a prop.
 */
import {useState} from 'react'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TermsSheet} from './TermsSheet'

type Props = {isGiven: boolean; onChange: (isGiven: boolean) => void}

/** The guest's consent to the terms and to news by e-mail. Without it, nobody can register. */
export function Agreement({isGiven, onChange}: Props) {
  // Kept here because the form has no use for it: opening or closing the terms neither gives nor
  // withdraws the consent.
  const [areTermsShown, setTermsShown] = useState(false)

  return (
    <View row alignItems="flex-start" gap={spacings.space12} marginTop={spacings.space4}>
      <PressArea
        role="checkbox"
        aria-label="Setujui Syarat & Ketentuan"
        aria-checked={isGiven}
        hitSlop={spacings.space12}
        onPress={() => onChange(!isGiven)}
      >
        <Icon
          name={isGiven ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
          size={spacings.space24}
        />
      </PressArea>
      <Text wrap type="fs14fw500DarkGrey">
        Dengan menyetujui hal ini, kamu telah memahami
        <Text role="link" type="fs14fw700White" onPress={() => setTermsShown(true)}>
          {' Syarat & Ketentuan '}
        </Text>
        yang berlaku dan setuju untuk menerima berita terbaru melalui email.
      </Text>
      <TermsSheet visible={areTermsShown} onClose={() => setTermsShown(false)} />
    </View>
  )
}
