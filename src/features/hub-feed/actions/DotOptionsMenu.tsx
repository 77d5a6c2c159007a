/*
 * Shows a post's options behind a button with three dots. A press opens a sheet, and a chosen
 * option either runs at once or first goes through a confirmation dialog. The sheet is closed
 * before the option's own handler runs. While `loading` is set, a spinner replaces the dots and
 * presses do nothing.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {OptionsSheet, type SheetOption} from './OptionsSheet'
import {useSheetOf} from './useSheetOf'

/**
 * Without `confirmation` the option runs as soon as it is pressed. `yes` is the text of the button
 * that carries it out.
 */
export type DotOption = SheetOption & {
  confirmation?: {question: string; yes: string}
}

type Props = {postId: string; options: DotOption[]; loading?: boolean}

const LABEL = 'Opsi postingan'

/** The three dots of a post, and the sheet that they open. */
export function DotOptionsMenu({postId, options, loading}: Props) {
  const sheet = useSheetOf(postId)

  return (
    <>
      <PressArea
        aria-label={LABEL}
        aria-busy={loading}
        onPress={loading ? undefined : sheet.open}
        style={styles.dots}
      >
        {loading ? <Spinner inline /> : <Icon name="iconThreeDots" size={spacings.space20} />}
      </PressArea>
      {sheet.isOpen && <OpenMenu options={options} onClose={sheet.close} />}
    </>
  )
}

/**
 * Mounted only while the sheet is open, so `asked` starts empty at each opening.
 */
function OpenMenu({options, onClose}: {options: DotOption[]; onClose: () => void}) {
  const [asked, setAsked] = useState<DotOption>()

  function carryOut(option: DotOption) {
    onClose()
    option.onPress()
  }

  const choose = (option: DotOption) => (option.confirmation ? setAsked(option) : carryOut(option))

  // The dialog lies over the sheet, which stays mounted. "Batal" closes both, whereas a close
  // request, such as the back key, clears only `asked` and returns to the options.
  return (
    <>
      <OptionsSheet
        visible
        label={LABEL}
        options={options.map(option => ({...option, onPress: () => choose(option)}))}
        onClose={onClose}
      />
      {asked?.confirmation && (
        <ModalConfirmation
          visible
          isReverse
          image={images.iconWarn}
          headerText={asked.confirmation.question}
          negativeText={asked.confirmation.yes}
          negativePress={() => carryOut(asked)}
          positiveText="Batal"
          positivePress={onClose}
          onRequestClose={() => setAsked(undefined)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  dots: {
    width: spacings.space40,
    height: spacings.space40,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
