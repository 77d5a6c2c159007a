/*
 * Shows the form of a new or a saved product and sends it. The fields show the shared draft that
 * useProductEditor returns, and `change` and PlacementRows write to that same draft cell. On
 * submit the draft goes to the save task together with callbacks. A successful save releases the
 * leave guard and then either shows the server's message or leaves at once; if no answer came for
 * a new product, a notice opens and the form stays.
 */
import {useNavigation} from '@react-navigation/native'
import {useRef, useState, type ComponentRef} from 'react'
import {Keyboard, StyleSheet, type ScrollView} from 'react-native'

import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {openRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useLeaveGuard} from '@/core/navigation/useLeaveGuard'
import {showSnackbar} from '@/core/snackbar'
import {writeCell} from '@/core/state/cells'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'

import {reloadMyProducts} from '../../list/myProductState'
import {aProductDraft} from '../addProductState'
import {EMPTY_DRAFT, isComplete, isPlaced, typedHtml} from '../draft'
import {EditorButton, EditorCard, EditorColumn} from '../parts/layout'
import {LeaveQuestion} from '../parts/LeaveQuestion'
import {DoSaveProduct} from '../saveProduct'
import type {ProductDraft} from '../types'
import {AddProductSelectorRow} from './AddProductSelectorRow'
import {UnansweredNotice} from './UnansweredNotice'
import {PlacementRows} from './PlacementRows'
import {UpdateResult} from './UpdateResult'
import {useProductEditor} from './useProductEditor'

/**
 * The next row exists only after the choice has been rendered. Scrolling at once would stop at the
 * old end of the column.
 */
const NEW_ROW_DRAWN_MS = 100
/**
 * Used when the answer to a successful save has no message or an empty one.
 */
const SAVED = 'Produk berhasil disimpan'

/**
 * Merges into the draft as it is at the moment of writing, not as it was at the last render, so
 * two quick edits of different fields don't undo each other.
 */
const change = (fields: Partial<ProductDraft>) =>
  writeCell(aProductDraft, draft => ({...draft, ...fields}))

/** Adds a product, or changes the one that the variation `idProductEdit` belongs to. */
export function AddProductForm({route}: ScreenProps<'AddProduct'>) {
  const variationId = route.params?.idProductEdit
  // The key mounts a new editor when the route gets another variation id. Otherwise local state
  // and the draft that is set up on mounting would carry over from the previous product.
  return <ProductEditor key={variationId} variationId={variationId} visit={route.key} />
}

function ProductEditor({variationId, visit}: {variationId?: string; visit: string}) {
  const isEdit = Boolean(variationId)
  const {draft, lists, stored} = useProductEditor(variationId, visit)
  // A saved product is keyed by its id, so two forms of the same product share one key. A new
  // product has no id yet and uses the route key. While a saved product is loading, its form also
  // uses the route key, then switches to the id.
  const save = DoSaveProduct(draft.productId ?? visit)
  const guard = useLeaveGuard()
  const navigation = useNavigation()
  const result = useOutcomeDialog<string>(message => message)
  const [isUnanswered, setUnanswered] = useState(false)
  const column = useRef<ComponentRef<typeof ScrollView>>(null)
  // Compares by identity, and `change` builds a new object on each call. Typing a letter and
  // deleting it again therefore still counts as a started draft, as does a loaded product.
  useUnloadWarning(draft !== EMPTY_DRAFT)

  const count = draft.variations.length
  // Once there is data the form stays, whatever the status says, so edits aren't replaced by the
  // failure screen.
  const hasLoadFailed = isEdit && !stored.data && stored.status !== 'loading'

  // The dialog needs an edit, a message and a form that is still open; leaving then waits for
  // `closeResult`. In the other cases the form is left at once, with a snackbar only if another
  // screen has the focus.
  function onSaved(message?: string) {
    guard.release()
    if (isEdit && message && guard.isOpen()) return result.tell(message)
    if (!navigation.isFocused()) showSnackbar(message || SAVED)
    guard.leave()
    // Not reached when the dialog is shown: UpdateResult reloads the list itself when it unmounts.
    void reloadMyProducts()
  }

  function closeResult() {
    result.close()
    guard.leave()
  }

  // Each choice adds a row, which may lie below the edge of a small screen.
  const showNextRow = () => setTimeout(() => column.current?.scrollToEnd(), NEW_ROW_DRAWN_MS)

  function submit() {
    // Also narrows the draft to a CompleteDraft, the type that the save task takes.
    if (!isComplete(draft)) return
    Keyboard.dismiss()
    void save.execute(draft, {
      isOpen: guard.isOpen,
      onSaved,
      // Only a new product could be added twice by another try. For an edit, the save task's
      // snackbar already says that the change may have been saved.
      onUnanswered: () => setUnanswered(!isEdit),
    })
  }

  // The description stays read-only until a saved product has its id, because loading replaces the
  // whole draft and would wipe out earlier typing. The button stops showing its loading state as
  // soon as there is an outcome for the dialog, even if the save still counts as running.
  return (
    <Screen edges={['bottom']}>
      {hasLoadFailed ? (
        <LoadFailure text={stored.message} onRetry={stored.reload} />
      ) : (
        <EditorColumn ref={column} isSaving={save.loading}>
          <EditorCard title="Nama Produk">
            <TextInput
              multiline
              placeholder="Masukkan Nama Produk"
              value={draft.name}
              disabled={isEdit}
              backgroundColor={isEdit ? colors.transparent : undefined}
              inputStyle={styles.name}
              onChangeText={name => change({name})}
            />
          </EditorCard>
          <EditorCard title="Deskripsi">
            <TextInput
              multiline
              placeholder="Masukkan Deskripsi"
              value={draft.descriptionText}
              readOnly={isEdit && !draft.productId}
              inputStyle={styles.description}
              onChangeText={text => change({description: typedHtml(text), descriptionText: text})}
            />
          </EditorCard>
          <PlacementRows
            placement={draft.placement}
            lists={lists}
            stored={stored.data}
            isEdit={isEdit}
            onChosen={showNextRow}
          />
          {(isEdit || isPlaced(draft.placement)) && (
            <AddProductSelectorRow
              label="Variasi"
              value={count > 0 ? `${count} Variasi` : undefined}
              disabled={!isPlaced(draft.placement)}
              onPress={() => openRoute('AddProductVariationList')}
            />
          )}
        </EditorColumn>
      )}
      <EditorButton
        text={isEdit ? 'Simpan' : 'Tambah Produk'}
        disabled={!isComplete(draft)}
        loading={save.loading && result.outcome === undefined}
        onPress={submit}
      />
      {result.outcome !== undefined && (
        <UpdateResult message={result.outcome} onClose={closeResult} />
      )}
      <UnansweredNotice visible={isUnanswered} onClose={() => setUnanswered(false)} />
      <LeaveQuestion
        guard={guard}
        question="Apakah kamu yakin ingin membatalkan pembuatan produk?"
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  name: {minHeight: spacings.space62, textAlignVertical: 'top'},
  description: {height: percentOfHeight(24), textAlignVertical: 'top'},
})
