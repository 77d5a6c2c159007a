/*
 * Keeps no state of its own: the text, the chosen games and the handlers come from the parent, and
 * a press on a chip hands that game back through `onPressChip`. The field's props pass straight
 * through to `TextInput`, while the box decides how chips and field share the row and wrap onto
 * further lines.
 */
import {StyleSheet} from 'react-native'

import type {GamePreference} from '@/core/member/types'
import {Chip} from '@/ui/buttons/Chip'
import {Spinner} from '@/ui/feedback/Spinner'
import {TextInput, type TextInputProps} from '@/ui/input/TextInput'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MOST_FAVOURITES} from './rules'

type Props = Pick<TextInputProps, 'value' | 'placeholder' | 'onChangeText' | 'onKeyPress'> & {
  isLoading: boolean
  chipsData: GamePreference[]
  onPressChip: (game: GamePreference) => void
}

/** A box of removable chips, with a text field while there is room for one more. */
export function ChipsInput({isLoading, chipsData, onPressChip, ...field}: Props) {
  // The spinner takes the field's place, so nothing can be typed here before the chosen games are
  // known.
  if (isLoading) {
    return (
      <View style={styles.box}>
        <Spinner inline size="large" style={styles.field} />
      </View>
    )
  }

  // With `MOST_FAVOURITES` at 3, two chips leave the field in place, a third takes it away, and
  // removing a chip brings it back.
  return (
    <View style={styles.box}>
      {chipsData.map(game => (
        <Chip key={game.game_id} id={game} text={game.game_name} onPress={onPressChip} />
      ))}
      {chipsData.length < MOST_FAVOURITES && (
        <TextInput
          {...field}
          transparent
          removeBorder
          smallPadding
          style={styles.field}
          inputStyle={styles.input}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: spacings.space8,
    minHeight: spacings.space60,
    padding: spacings.space10,
    borderWidth: spacings.space3,
    borderRadius: radius.round7,
    borderColor: colors.textField,
  },
  field: {flexGrow: 1, flexBasis: '50%'},
  input: {paddingHorizontal: spacings.space6},
})
