/*
 * Draws the wishlist rows and, beside the list, the cart notice and the question before a removal.
 * A row only reports a press: `onRemove` puts its entry in state, which opens the question, and
 * closing the question clears that state again.
 */
import {useState} from 'react'

import {pushRoute} from '@/core/navigation/openRoute'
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

/**
 * The dialogs are drawn here and not in the rows, because the list reuses a row's view for other
 * products.
 */
export function WishlistList({list}: Pick<ListViewProps<WishlistRecord>, 'list'>) {
  // Undefined while no removal is being asked about.
  const [entryToRemove, setEntryToRemove] = useState<WishlistRecord>()
  // Runs on each render, also before a product is chosen; `DoRemoveEntry` then falls back to an
  // empty id. The id is part of the task's key, so two products do not share one key.
  const removal = DoRemoveEntry(entryToRemove?.variation_id)
  const notice = useCartNotice({
    tooManyStores: TOO_MANY_STORES,
    onOpenCart: () => pushRoute('Cart'),
  })

  return (
    <>
      <ListView
        list={list}
        contentContainerStyle={content}
        empty={<Empty picture="image404" text="Tidak ada Wishlist" />}
        renderItem={entry => (
          <WishlistItem entry={entry} tellAddition={notice.tell} onRemove={setEntryToRemove} />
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
