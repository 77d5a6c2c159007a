/*
 * Shows the chosen bank as a line that can be pressed, and opens a sheet with the available banks
 * to choose from. The choice belongs to the parent, which passes it in and receives a new one
 * through the callback; the field itself keeps just whether the sheet is open. The same line
 * component draws the choice and the rows of the list.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {Pressable} from '@/ui/buttons/Pressable'
import {ListView, wholeList} from '@/ui/list/ListView'
import {FormSheet} from '@/ui/modal/FormSheet'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BankRecord} from '../api'
import {bankListSource} from '../bankList'

/**
 * An absent bank means that none has been chosen yet, and the placeholder is shown.
 */
type Props = {bank?: BankRecord; onPick: (bank: BankRecord) => void}

export function BankField({bank, onPick}: Props) {
  // The list is requested when the field mounts, not when the sheet opens, so it may already be
  // there at the first press.
  const banks = wholeList(useFetched(bankListSource))
  const [isSheetOpen, setSheetOpen] = useState(false)

  // Picking closes the sheet and reports the bank. Closing the sheet in another way reports
  // nothing, so the earlier choice stays.
  function pick(picked: BankRecord) {
    setSheetOpen(false)
    onPick(picked)
  }

  return (
    <>
      <Pressable aria-label={bank?.name ?? 'Nama Bank'} onPress={() => setSheetOpen(true)}>
        {bank ? (
          <BankLine bank={bank} logoSize={spacings.space40} />
        ) : (
          <View row style={styles.empty}>
            <Text wrap>Nama Bank</Text>
            <Icon name="iconChevronDown" size={spacings.space20} />
          </View>
        )}
      </Pressable>
      <FormSheet
        title="Pilih Bank"
        heightPercent={95}
        visible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
      >
        <ListView
          list={banks}
          keyExtractor={row => row.id}
          renderItem={row => (
            <Pressable onPress={() => pick(row)}>
              <BankLine bank={row} logoSize={spacings.space20} />
            </Pressable>
          )}
          onRefresh={null}
        />
      </FormSheet>
    </>
  )
}

/**
 * The logo size comes from the caller, as the field shows a larger logo than the rows. A bank
 * whose logo is an empty text gets no image, and its name moves to the start of the line.
 */
function BankLine({bank, logoSize}: {bank: BankRecord; logoSize: number}) {
  return (
    <View row size="small" style={styles.line}>
      {bank.logo ? (
        <Image source={{uri: bank.logo}} style={{width: logoSize, height: logoSize}} />
      ) : null}
      <Text wrap type="fs16fw600White">
        {bank.name}
      </Text>
      <Icon name="iconArrowRightWhite" size={spacings.space16} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Until a bank is chosen, the field looks like the text fields around it.
  empty: {
    alignItems: 'center',
    minHeight: spacings.space48,
    paddingLeft: spacings.space16,
    paddingRight: spacings.space12,
    borderWidth: spacings.space3,
    borderRadius: radius.round7,
    borderColor: colors.textField,
    backgroundColor: colors.backgroundProduct,
  },
  line: {
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
    borderBottomWidth: 1,
    borderBottomColor: colors.backgroundImage,
  },
})
