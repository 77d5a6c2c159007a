/*
 * Joins a paged list of codes, a separately loaded total and a sheet for the pressed code. The
 * search text selects the rows, and pressing a row that isn't settled stores its code in `chosen`,
 * which opens the matching sheet until that sheet calls `onClose`. The PIN must already be in
 * place when this renders, and it is forgotten on unmount.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {openRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {useCell} from '@/core/state/useCell'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'

import {isWithdrawn, type SellerVoucherCode} from '../voucherCodeApi'
import {
  aFilterSearchVoucher,
  fetchListVoucherSeller,
  lockCodeStock,
  useVoucherCount,
} from '../voucherCodeState'
import {NO_CODES} from './CodeLine'
import {StoredCodeRow} from './StoredCodeRow'
import {VoucherListHeader, VoucherListHeaderShimmer} from './VoucherListHeader'
import {VoucherWithdrawModal, VoucherWithdrawReasonModal} from './withdrawalSheets'

/** A variation's voucher codes on the server, shown only after the PIN was typed. */
export function VoucherCodeList({variationId}: {variationId: string}) {
  // Kept outside the header, so the text survives while the shimmer takes the header's place.
  const [search, setSearch] = useCell(aFilterSearchVoucher)
  const codes = usePagedList(fetchListVoucherSeller(variationId, search))
  // Takes no search text, so the badge keeps showing the variation's total while the rows are
  // narrowed.
  const total = useVoucherCount(variationId)
  const [chosen, setChosen] = useState<SellerVoucherCode>()
  // Forgets the PIN when the list closes.
  useMountEffect(() => lockCodeStock)

  // The total and the rows are loaded separately. Reloading just one could leave the badge at odds
  // with the list.
  function reload() {
    total.reload()
    void codes.reload()
  }

  // Both sheets take the same props, so one variable can hold either. With nothing chosen it falls
  // to `VoucherWithdrawModal`, which isn't rendered then.
  const Sheet = chosen && isWithdrawn(chosen) ? VoucherWithdrawReasonModal : VoucherWithdrawModal

  return (
    <>
      <ListView
        list={codes}
        renderItem={code => <StoredCodeRow code={code} onPress={setChosen} />}
        header={
          total.isFetching ? (
            <VoucherListHeaderShimmer />
          ) : (
            <VoucherListHeader
              count={total.count}
              search={search}
              onSearch={setSearch}
              onAdd={() => openRoute('CreateVoucher', {variationId})}
            />
          )
        }
        empty={<Empty text={NO_CODES} />}
        failed={<LoadFailure onRetry={reload} />}
        onRefresh={reload}
        onEndReachedThreshold={0.1}
        contentContainerStyle={styles.page}
      />
      {chosen && (
        <Sheet variationId={variationId} code={chosen} onClose={() => setChosen(undefined)} />
      )}
    </>
  )
}

const styles = StyleSheet.create({page: {paddingHorizontal: spacings.space16}})
