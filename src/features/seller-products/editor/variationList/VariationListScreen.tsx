/*
 * Shows the variations of the product's draft and opens the form that adds or changes one. A card
 * passes its position to the form, and the add button passes none, which means a new variation.
 * The results come back through the shared draft, which this screen watches. To delete, the entry
 * itself is put in `toDelete`, and `DeleteQuestion` removes it once the seller agrees.
 */
import {useRef, useState, type ComponentRef} from 'react'
import type {ScrollView} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {useFetched} from '@/core/query/useFetched'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'

import {aProductDraft, aVariationDataAddProduct} from '../addProductState'
import {EditorButton, EditorColumn} from '../parts/layout'
import type {VariationEntry} from '../types'
import {VariationCard} from './VariationCard'

/**
 * Lists the draft's variations. It also loads which labels the store may use, because the variation
 * form needs to know.
 */
export function VariationListScreen() {
  // A draft with a `productId` must keep one variation, so its last card has no delete button.
  // Without the id, the list may be emptied.
  const {variations, productId} = useCellValue(aProductDraft)
  // Both answers hold back the add button, but only this one holds back the cards. Just the status
  // 'loading' blocks, so a load that ends in any other way doesn't lock the seller out.
  const instant = useFetched(fetchLabelStanding('instant'))
  const kilat = useFetched(fetchLabelStanding('kilat'))
  const [toDelete, setToDelete] = useState<VariationEntry>()
  const column = useRef<ComponentRef<typeof ScrollView>>(null)
  // Starts at the count on opening, so that the first layout of a filled list doesn't scroll. It
  // is a ref because a change to it needs no new render.
  const drawnCount = useRef(variations.length)

  // A new card may lie below the screen's edge, and would seem not to have been added.
  function showNewCard() {
    // Runs when the content has changed its size, so the new card already has its place. Going
    // from 2 variations to 3 scrolls, but a deletion or a card that merely grows doesn't.
    if (variations.length > drawnCount.current) column.current?.scrollToEnd({animated: false})
    // Noted after a deletion too: going from 3 to 2 and back to 3 has to scroll again.
    drawnCount.current = variations.length
  }

  return (
    <Screen edges={['bottom']}>
      <EditorColumn ref={column} onContentSizeChange={showNewCard}>
        {instant.status === 'loading' ? (
          <Spinner />
        ) : variations.length === 0 ? (
          <Empty
            picture="variationNoData"
            title="Variasi produkmu kosong nih"
            text="Yuk tambah variasi produkmu!"
          />
        ) : (
          variations.map((item, index) => (
            <VariationCard
              key={index}
              item={item}
              index={index}
              deletable={!productId || variations.length > 1}
              onPressDelete={() => setToDelete(item)}
              onPressChange={() => openRoute('AddProductVariation', {position: index})}
            />
          ))
        )}
      </EditorColumn>
      <EditorButton
        text="Tambah Variasi"
        disabled={instant.status === 'loading' || kilat.status === 'loading'}
        onPress={() => openRoute('AddProductVariation')}
      />
      <DeleteQuestion entry={toDelete} onClose={() => setToDelete(undefined)} />
    </Screen>
  )
}

/**
 * Stays mounted and is shown only while there is an entry. Dismissing it counts as "Tidak".
 */
function DeleteQuestion({entry, onClose}: {entry?: VariationEntry; onClose: () => void}) {
  function remove() {
    // Compares the objects themselves, so of two variations with equal fields only the chosen one
    // goes. A copy of the entry would match nothing.
    writeCell(aVariationDataAddProduct, all => all.filter(each => each !== entry))
    onClose()
  }

  return (
    <ModalConfirmation
      isReverse
      visible={entry !== undefined}
      label="Hapus variasi"
      headerComponent={() => (
        <Text center role="heading" type="fs16fw600White">
          Apakah Anda yakin untuk menghapus{' '}
          <Text type="fs16fw600Primary">{entry?.name || 'variasi'}</Text>?
        </Text>
      )}
      negativeText="Ya, Hapus"
      negativePress={remove}
      positiveText="Tidak"
      positivePress={onClose}
      onRequestClose={onClose}
    />
  )
}
