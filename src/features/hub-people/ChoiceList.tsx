/*
 * Draws the choices as pressable rows in a height-capped scroll view and reports the pressed one;
 * it keeps no state, so its owner decides which row is marked and when the list goes away.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

type Props<Choice> = {
  choices: Choice[]
  nameOf: (choice: Choice) => string
  /**
   * Compared by identity: an object has to be the same instance as in choices to be marked, while
   * equal strings match. Undefined normally marks no row.
   */
  chosen?: Choice
  onChoose: (choice: Choice) => void
}

/** The short list that opens under a field, and scrolls on its own inside the page. */
export function ChoiceList<Choice>({choices, nameOf, chosen, onChoose}: Props<Choice>) {
  // Presses that a row handles get through while the keyboard is up, so the first press already
  // chooses instead of just closing the keyboard.
  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
      {choices.map((choice, place) => (
        <PressArea key={place} onPress={() => onChoose(choice)} style={styles.row}>
          <Text type={choice === chosen ? 'fs16fw600Primary' : 'fs16fw500White'}>
            {nameOf(choice)}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: {maxHeight: spacings.space200},
  row: {minHeight: spacings.space44, justifyContent: 'center', paddingHorizontal: spacings.space16},
})
