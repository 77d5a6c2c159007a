import {useState} from 'react'

import {pushRoute} from '@/core/navigation/openRoute'
import {runTask} from '@/core/tasks/runTask'
import {addToCartTask} from '@/features/cart/state/addToCart'
import {Empty} from '@/ui/feedback/Empty'
import {ListView, type ListViewProps} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'

import {useCartNotice} from '../useCartNotice'
import {RemovalConfirmation} from './RemovalConfirmation'
import {DoRemoveEntry} from './screenState'
import type {WishlistRecord} from './wishlistApi'
import {WishlistItem} from './WishlistItem'

const TOO_MANY_STORES =
  'Produk anda telah melebihi 10 toko.. Silahkan selesaikan transaksi anda terlebih dahulu. Terima kasih.'

/** The rows are recycled, so their dialogs and what they are busy with are kept here. */
export function WishlistList({list}: Pick<ListViewProps<WishlistRecord>, 'list'>) {
  const [addingIds, setAddingIds] = useState<string[]>([])
  const [entryToRemove, setEntryToRemove] = useState<WishlistRecord>()
  const removal = DoRemoveEntry()
  const notice = useCartNotice({
    tooManyStores: TOO_MANY_STORES,
    onOpenCart: () => pushRoute('Cart'),
  })

  async function addToCart({variation_id: id, store_id: storeId}: WishlistRecord) {
    if (addingIds.includes(id)) return
    setAddingIds(ids => [...ids, id])
    notice.tell(await runTask(addToCartTask, {id, qty: '1', storeId}))
    setAddingIds(ids => ids.filter(other => other !== id))
  }

  return (
    <>
      <ListView
        list={list}
        contentContainerStyle={content}
        empty={<Empty picture="image404" text="Tidak ada Wishlist" />}
        renderItem={entry => (
          <WishlistItem
            entry={entry}
            isAdding={addingIds.includes(entry.variation_id)}
            onAddToCart={addToCart}
            onRemove={setEntryToRemove}
          />
        )}
      />
      {notice.dialog}
      {entryToRemove && (
        <RemovalConfirmation
          question="Yakin untuk menghapus item ini?"
          isBusy={removal.loading}
          remove={() => removal.execute(entryToRemove)}
          onClose={() => setEntryToRemove(undefined)}
        />
      )}
    </>
  )
}

const content = {paddingHorizontal: spacings.space16, paddingBottom: spacings.space40}
