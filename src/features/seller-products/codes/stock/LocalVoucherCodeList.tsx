import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {ListView, UNPAGED} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

import {aListVoucherValue} from '../voucherCodeCells'
import {CodeLine, NO_CODES} from './CodeLine'
import {VoucherListHeader} from './VoucherListHeader'

const ALL_AT_HAND = {...UNPAGED, status: 'ready', isRefreshing: false, async reload() {}} as const

/** The codes of the variation in the editor. The server gets them when the product is saved. */
export function LocalVoucherCodeList() {
  const codes = useCellValue(aListVoucherValue)
  const [search, setSearch] = useState('')
  const wanted = search.trim().toLowerCase()

  return (
    <Screen edges={['bottom']}>
      <ListView
        list={{...ALL_AT_HAND, rows: codes.filter(code => code.toLowerCase().includes(wanted))}}
        renderItem={renderCode}
        header={
          <VoucherListHeader
            count={codes.length}
            search={search}
            onSearch={setSearch}
            onAdd={() => openRoute('CreateVoucherAddProduct')}
          />
        }
        empty={<Empty text={NO_CODES} />}
        onRefresh={null}
        contentContainerStyle={styles.page}
      />
    </Screen>
  )
}

// The key gives each code a bin of its own. Otherwise, quick taps would also delete the codes that
// move up, since a button's guard against double taps ignores the digits in its label.
const renderCode = (code: string) => (
  <CodeLine key={code} label="Tersedia" labelType="fs16fw700Green" code={code}>
    <Pressable
      aria-label={`Hapus ${code}`}
      hitSlop={spacings.space12}
      onPress={() => writeCell(aListVoucherValue, codes => codes.filter(one => one !== code))}
    >
      <Icon name="iconTrash" size={spacings.space20} />
    </Pressable>
  </CodeLine>
)

const styles = StyleSheet.create({page: {paddingHorizontal: spacings.space16}})
