/*
 * Lists the store's products page by page, with search, filters, quick edits, a menu, deletion and
 * a PIN gate for voucher codes. Once the member's id is known, `Shelf` builds one source from the
 * id, the filters and the search, and the paged list and the refetches share it. Cards and the
 * menu only pass a row or an id up, and `Shelf` keeps which sheet is open. Fresh rows also flow
 * into an open quick edit.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {figureText} from '@/core/format/money'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReconnect} from '@/core/hooks/useOnReconnect'
import {useOnSight} from '@/core/hooks/useOnSight'
import {aProfileData} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {usePagedList} from '@/core/query/usePagedList'
import {useRowsInView} from '@/core/query/useRowsInView'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'
import {AwaitProfile} from '@/shared/store/AwaitProfile'
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useVoucherPinGate} from '../codes/pin/useVoucherPinGate'
import {VoucherPinGate} from '../codes/pin/VoucherPinGate'
import {DeleteProductQuestion} from './components/DeleteProductQuestion'
import {MyProductActionMenu} from './components/MyProductActionMenu'
import {MyProductCard, MyProductShimmer} from './components/MyProductCard'
import {MyProductFilterBar} from './components/MyProductFilterBar'
import {MyProductSearch} from './components/MyProductSearch'
import {UpdatePartialModal, type QuickEdit} from './components/UpdatePartialModal'
import type {MyProductRow} from './myProductApi'
import {
  aEditedStockVoucherData,
  fetchListMyProduct,
  refetchMyProducts,
  reloadMyProducts,
  sIsDeletingProduct,
} from './myProductState'
import {codeCountOf, NO_FILTERS, rowsInView} from './rules'

/** The store's own goods, one card for each variation. */
export function MyProductList({route}: ScreenProps<'Product'>) {
  const memberId = useCellValue(aProfileData)?.member_id
  // Anything but '1' counts as '0', a missing parameter too. The value is also the key of `Shelf`,
  // so when it changes, the filters, the search and the open sheets start afresh.
  const stock = route.params?.filterStock === '1' ? '1' : '0'

  return (
    <Screen edges={['bottom']}>
      {memberId ? <Shelf key={stock} memberId={memberId} stock={stock} /> : <AwaitProfile />}
    </Screen>
  )
}

function Shelf({memberId, stock}: {memberId: string; stock: string}) {
  // A reset returns to these and not to `NO_FILTERS`, so the stock filter that the screen was
  // opened with survives it.
  const filtersAtOpening = {...NO_FILTERS, stock}
  const [filters, setFilters] = useState(filtersAtOpening)
  const [search, setSearch] = useState('')
  const source = fetchListMyProduct({...filters, search, memberId})
  const loaded = usePagedList(source)
  // The filters are used twice: in the request, and here on the rows that are already loaded.
  const list = useRowsInView(loaded, rowsInView(loaded.rows, filters))
  const codeCounts = useCellValue(aEditedStockVoucherData)
  // Drops the code counts from an earlier visit, so they aren't combined with the rows of this
  // one.
  useMountEffect(() => resetCell(aEditedStockVoucherData))
  // A seller adds to the stock that is shown. If it were old, sold goods would be for sale again.
  const refetch = () => void refetchMyProducts(source)
  useOnOrderPush(refetch)
  useOnSight(refetch)
  useOnReconnect(refetch)

  const [quickEdit, setQuickEdit] = useState<QuickEdit>()
  // Matched by id, since a refetch may bring the same variation as a new object. It is sought
  // among all loaded rows, so a row that the filters now hide still updates its sheet.
  const newestRow = loaded.rows.find(row => row.variation_id === quickEdit?.row.variation_id)
  // If the row leaves the list, the open sheet keeps its last values.
  if (quickEdit && newestRow && newestRow !== quickEdit.row) {
    // Setting state while rendering makes React render `Shelf` again at once, before the sheet is
    // drawn with the old row. The comparison above ends this: in the next pass both rows are the
    // same object. Without it, the rendering would never settle.
    setQuickEdit({...quickEdit, row: newestRow})
  }
  const [menuRow, setMenuRow] = useState<MyProductRow>()
  const [idToDelete, setIdToDelete] = useState<string>()
  const closeMenu = () => setMenuRow(undefined)
  const gate = useVoucherPinGate(closeMenu)
  const isDeleting = useCellValue(sIsDeletingProduct)

  // The sheet opens at once with the row as it was shown. When the refetch brings a newer one,
  // `newestRow` passes it on.
  function openQuickEdit(edit: QuickEdit) {
    setQuickEdit(edit)
    // Some changes of the stock send no push, such as an order that is not paid yet.
    refetch()
  }

  // The menu is closed here because `menuRow` is state of this list, and opening another screen
  // doesn't clear it. Note that `idProductEdit` carries the id of a variation.
  function openEditor(variationId: string) {
    closeMenu()
    pushRoute('AddProduct', {idProductEdit: variationId})
  }

  // Closes the menu in the same update, so that the question doesn't open on top of it.
  function askToDelete(variationId: string) {
    closeMenu()
    setIdToDelete(variationId)
  }

  // Undefined until the list is ready, so that an unknown total isn't shown as 0. It counts the
  // rows in `list`, and is not a figure from the server.
  const total = list.status === 'ready' ? list.rows.length : undefined

  // The list's key holds the filters and the search, so a change to either mounts a new list,
  // which starts at the top. The index in each row's key keeps the keys apart if a variation turns
  // up twice. A deletion in progress is shown as a refresh.
  return (
    <>
      <View style={styles.top}>
        <MyProductSearch onSearch={setSearch} />
        <View row alignItems="center" justifyContent="space-between">
          <MyProductFilterBar
            memberId={memberId}
            filters={filters}
            onApply={setFilters}
            onReset={() => setFilters(filtersAtOpening)}
          />
          <Text type="fs14fw500DarkGrey">
            {'Total Produk: '}
            <Text type="fs14fw700White">{figureText(total, known => `${known} Produk`)}</Text>
          </Text>
        </View>
      </View>
      <ListView
        key={JSON.stringify([filters, search])}
        list={{...list, isRefreshing: list.isRefreshing || isDeleting}}
        keyExtractor={(row, index) => `${row.variation_id}-${index}`}
        renderItem={row => (
          <MyProductCard
            row={row}
            codeCount={codeCountOf(row, codeCounts)}
            onQuickEdit={openQuickEdit}
            onCodes={gate.start}
            onMenu={setMenuRow}
          />
        )}
        loading={<MyProductShimmer />}
        empty={<Empty picture="emptySearchProduct" text="Tidak ada produk ditemukan" />}
        onRefresh={() => reloadMyProducts(list.reload)}
        onEndReachedThreshold={0.1}
      />

      {quickEdit && <UpdatePartialModal {...quickEdit} onClose={() => setQuickEdit(undefined)} />}
      {menuRow && (
        <MyProductActionMenu
          row={menuRow}
          onEdit={openEditor}
          onCodes={gate.start}
          onDelete={askToDelete}
          onClose={closeMenu}
        />
      )}
      {idToDelete && (
        <DeleteProductQuestion variationId={idToDelete} onClose={() => setIdToDelete(undefined)} />
      )}
      <VoucherPinGate gate={gate} />
    </>
  )
}

const styles = StyleSheet.create({
  top: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingBottom: spacings.space12,
  },
})
