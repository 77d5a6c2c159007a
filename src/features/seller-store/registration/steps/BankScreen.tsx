/*
 * Shows the banks as a searchable list of radio rows and stores the pressed one in
 * `aStoreRegistration`, the cell that step two reads. Nothing is passed back through navigation:
 * `pick` writes the cell and then closes the screen. The search text is local state, so leaving
 * without pressing a row keeps the earlier choice. Filtering happens on each render over the rows
 * already fetched.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {useCell} from '@/core/state/useCell'
import type {BankRecord} from '@/features/balance/withdrawal/api'
import {bankListSource} from '@/features/balance/withdrawal/bankList'
import {Pressable} from '@/ui/buttons/Pressable'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {ListView, wholeList} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {banksMatching} from '../rules'
import {aStoreRegistration} from '../storeRegistrationState'

/**
 * Stands both for a search without a match and for a list that failed to load. The second comes
 * with a way to retry.
 */
const NO_BANK = 'Bank tidak ditemukan'

/** Lets the member choose the bank for the store's payout account. */
export function BankScreen({navigation}: ScreenProps<'Bank'>) {
  const [{bank: chosen}, setRegistration] = useCell(aStoreRegistration)
  // Starts with the name of the chosen bank, so the list opens narrowed to the names that contain
  // it. The member must clear the field to see the others.
  const [search, setSearch] = useState(chosen?.name ?? '')
  // Keeps the unfiltered rows. The search narrows a copy, so clearing it brings them back without
  // another request.
  const banks = wholeList(useFetched(bankListSource))

  function pick(bank: BankRecord) {
    // A second row may be hit while the screen closes.
    if (!navigation.isFocused()) return
    // Spreads the current value, because the same cell holds the account name and number already
    // typed in step two.
    setRegistration(current => ({...current, bank}))
    navigation.goBack()
  }

  return (
    <Screen edges={['bottom']}>
      <View size="normal" paddingHorizontal={spacings.space16}>
        <TextInput
          borderActive
          placeholder="Bank Name"
          iconLeft={images.iconSearchGray}
          iconStyle={styles.searchIcon}
          inputStyle={styles.search}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <ListView
        list={{...banks, rows: banksMatching(banks.rows, search)}}
        keyExtractor={bank => `banklist-key-${bank.id}`}
        renderItem={bank => <BankRow bank={bank} isChosen={bank.id === chosen?.id} onPick={pick} />}
        empty={<Empty text={NO_BANK} />}
        failed={<LoadFailure text={NO_BANK} onRetry={banks.reload} />}
        onRefresh={null}
      />
    </Screen>
  )
}

type RowProps = {bank: BankRecord; isChosen: boolean; onPick: (bank: BankRecord) => void}

/**
 * `isChosen` comes from comparing ids, not objects, so the choice stays marked after the list has
 * been fetched anew.
 */
function BankRow({bank, isChosen, onPick}: RowProps) {
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={() => onPick(bank)} style={styles.row}>
      <Text wrap type="fs16fw600White">
        {bank.name}
      </Text>
      <Icon name={isChosen ? 'iconRadioOn' : 'iconRadioOff'} size={spacings.space20} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  searchIcon: {
    position: 'absolute',
    zIndex: 1,
    left: spacings.space14,
    top: spacings.space14,
    width: spacings.space20,
    height: spacings.space20,
  },
  search: {paddingLeft: spacings.space40},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space52,
    marginHorizontal: spacings.space16,
    borderBottomWidth: 1,
    borderBottomColor: colors.backgroundImage,
  },
})
