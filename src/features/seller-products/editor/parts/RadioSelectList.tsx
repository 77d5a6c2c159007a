/*
 * Draws a list of radio rows with a confirming button below it. The mark lives here until the
 * button hands it to the caller, so closing the sheet without confirming leaves the caller's
 * choice as it was.
 */
import {useState} from 'react'
import {FlatList, StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Choice} from '../types'
import {WideButton} from './layout'

type Props = {
  title: string
  data: Choice[]
  selected?: Choice
  onPress: (choice: Choice) => void
}

/** A tap only marks a row. The button below the list calls `onPress` with it. */
export function RadioSelectList({title, data, selected, onPress}: Props) {
  const [tapped, setTapped] = useState<Choice>()
  // The latest tap wins over the caller's choice. With `selected` 'Item' and a tap on 'Akun',
  // 'Akun' is marked and confirmed. With neither, this is undefined and the button stays disabled.
  // Rows are compared by id, so a reloaded list with new objects keeps its mark.
  const pending = tapped ?? selected

  return (
    <>
      {/* FlashList needs a height, and here the rows decide how tall the sheet is. */}
      <FlatList
        role="radiogroup"
        data={data}
        initialNumToRender={20}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={NoChoices}
        renderItem={({item}) => (
          <PressArea
            role="radio"
            aria-checked={item.id === pending?.id}
            onPress={() => setTapped(item)}
            style={styles.row}
          >
            <Text wrap type="fs16fw600White">
              {item.name}
            </Text>
            <Icon
              name={item.id === pending?.id ? 'iconRadioOn' : 'iconRadioOff'}
              size={spacings.space20}
            />
          </PressArea>
        )}
      />
      <View size="normal" paddingVertical={spacings.space12}>
        <WideButton
          text={`Pilih ${title}`}
          disabled={!pending}
          onPress={() => pending && onPress(pending)}
        />
      </View>
    </>
  )
}

const Separator = () => <View separatorDarkGrey />

/**
 * Stands in for the rows when the list is empty.
 */
const NoChoices = () => (
  <Text center type="fs16fw500DarkGrey" paddingVertical={spacings.space24}>
    Data tidak ditemukan
  </Text>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space6,
    paddingVertical: spacings.space14,
  },
})
