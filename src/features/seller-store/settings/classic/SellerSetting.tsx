/*
 * Lets the seller edit the store's profile in one form and reports how the save went.
 * `useStoreForm` supplies the form and collects the changes that the rows pass to `onChange`; the
 * button then sends `edits` through the update task, which reports back to `tell`. A decision by
 * the server opens the dialog, while another kind of failure gives a snackbar and leaves the form
 * open for a new try. Until there is a form, `MissingStore` takes its place.
 */
import {Keyboard} from 'react-native'

import {agreed, isVerdict, type Answer, type ApiResponse} from '@/core/api/envelope'
import {pictureUri} from '@/core/format/files'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {pickPicture} from '@/shared/profileForm/pickPicture'
import {Button} from '@/ui/buttons/Button'
import {FormColumn} from '@/ui/form/FormColumn'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {MissingStore} from '../MissingStore'
import {isOpen} from '../rules'
import {DoUpdateStoreLegacy, saveFailure} from '../storeProfileTasks'
import {useStoreForm, type StoreFormProps} from '../useStoreForm'
import {
  StoreProfileCoverPicker,
  StoreProfileMultilineRow,
  StoreProfilePhotoPicker,
  StoreStatusToggleRow,
} from './rows'
import {StoreProfileTextRow} from './StoreProfileTextRow'

/** The classic form, "Pengaturan". Only here can the seller rename, open and close the store. */
export function SellerSetting({navigation}: ScreenProps<'SellerSetting'>) {
  const {form, edits, change, load} = useStoreForm()
  const update = DoUpdateStoreLegacy()
  // An empty message falls back to the title, which is never empty, so the hook gets a text for
  // either outcome.
  const result = useOutcomeDialog<ApiResponse>(answer => textOf(answer) || titleOf(answer))

  /** The dialog's button closes the form. So the dialog only shows what the server has decided. */
  function tell(answer: Answer) {
    if (isVerdict(answer)) result.tell(answer)
    else showSnackbar(saveFailure(answer), SNACKBAR_LONG_MS)
  }

  // The outcome arrives through `tell`, so the promise itself is dropped.
  function save() {
    Keyboard.dismiss()
    void update.execute(edits, tell)
  }

  // Runs on "OK" for a refusal as well as for a success. `onRequestClose` only closes the dialog,
  // which keeps the form and its edits on screen.
  function leave() {
    result.close()
    // Once the screen has lost focus, for instance on a second press after `goBack`, going back
    // again is skipped.
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <Screen edges={['bottom']}>
      {form ? (
        <FormColumn isSaving={update.loading}>
          <StoreProfileForm form={form} onChange={change} />
          <Button text="Simpan Perubahan" loading={update.loading} onPress={save} />
        </FormColumn>
      ) : (
        <MissingStore load={load} />
      )}
      <ModalConfirmation
        visible={result.outcome !== undefined}
        onRequestClose={result.close}
        headerText={result.outcome && titleOf(result.outcome)}
        textDesc={result.outcome && textOf(result.outcome)}
        positiveText="OK"
        positivePress={leave}
      />
    </Screen>
  )
}

const titleOf = ({status}: ApiResponse) => (status ? 'Berhasil Ubah Profil' : 'Gagal Ubah Profil')
/**
 * An accepted answer shows the server's own message. Others get their text from `saveFailure`, the
 * same source that `tell` uses for the snackbar.
 */
const textOf = (answer: ApiResponse) => (agreed(answer) ? answer.message : saveFailure(answer))

/** Has no field for the store's postal address. A save sends the address back unchanged. */
function StoreProfileForm({form, onChange}: StoreFormProps) {
  // A row reports just its own field, and the disabled URL row reports none. The status is stored
  // as a code: switching off writes '0', which `isOpen` reads as closed, and switching on writes
  // '1'. A form without a code shows the switch on, and no code is written until the seller uses
  // it.
  return (
    <>
      <StoreProfilePhotoPicker
        source={pictureUri(form.store_photo)}
        onPress={() => pickPicture(store_photo => onChange({store_photo}))}
      />
      <StoreProfileTextRow
        title="Nama Toko"
        value={form.store_name}
        onChangeValue={store_name => onChange({store_name})}
      />
      <StoreProfileTextRow
        disabled
        title="URL Toko: "
        preText={form.store_base_url}
        value={form.store_url}
      />
      <StoreProfileMultilineRow
        title="Deskripsi Toko"
        value={form.store_slogan ?? ''}
        onChangeValue={store_slogan => onChange({store_slogan})}
      />
      <StoreProfileCoverPicker
        title="Cover Toko"
        photoURL={pictureUri(form.store_cover)}
        onPress={() => pickPicture(store_cover => onChange({store_cover}))}
      />
      <StoreStatusToggleRow
        isOn={isOpen(form)}
        toggle={isOn => onChange({store_status_code: isOn ? '1' : '0'})}
      />
    </>
  )
}
