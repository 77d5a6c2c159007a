/*
 * Edits one variation of the product draft. useVariationForm holds the values and does the saving
 * and cancelling, while the fields here show those values and report changes back to it. This
 * screen adds what happens between them: switching Instant on offers to manage the voucher codes,
 * the codes of a saved variation are reached through the PIN gate, and leaving is guarded by a
 * question.
 */
import {useState} from 'react'

import {openRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useLeaveGuard} from '@/core/navigation/useLeaveGuard'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {useVoucherPinGate} from '../../codes/pin/useVoucherPinGate'
import {VoucherPinGate} from '../../codes/pin/VoucherPinGate'
import {aProductPlacement} from '../addProductState'
import {EditorButton, EditorCard, EditorColumn} from '../parts/layout'
import {LeaveQuestion} from '../parts/LeaveQuestion'
import {LabeledNumberInput} from './LabeledNumberInput'
import {InstantFeatureToggle} from './labels/InstantFeatureToggle'
import {KilatFeatureToggle} from './labels/KilatFeatureToggle'
import {isPriceTooLow, VOUCHER_CATEGORY_ID, withInstant} from './rules'
import {useVariationForm} from './useVariationForm'
import {VariationImagePicker} from './VariationImagePicker'
import {VariationNameField} from './VariationNameField'

/** Creates one variation of the draft, or changes the one at `position`. */
export function AddProductVariationForm({route}: ScreenProps<'AddProductVariation'>) {
  // Without a position the form is for a new variation.
  const form = useVariationForm(route.params?.position)
  const {item, values, stock, change} = form
  // Read from the shared draft, since the category belongs to the product and not to the
  // variation. It decides the wording of the stock problem and whether the Instant switch is
  // offered.
  const categoryId = useCellValue(aProductPlacement).category?.id
  const guard = useLeaveGuard()
  const gate = useVoucherPinGate()
  const [isCongratulating, setCongratulating] = useState(false)

  const isVoucher = categoryId === VOUCHER_CATEGORY_ID
  const stockProblem = isVoucher ? 'Tambahkan minimal 1 kode voucher' : 'Stok minimal 1.'

  // Works on the current values rather than those of the last render. `isOn` also drives the
  // dialog, so switching Instant off closes it again.
  function switchInstant(isOn: boolean) {
    form.setValues(now => withInstant(now, isOn, item))
    setCongratulating(isOn)
  }

  // The dialog is closed first, so that it doesn't stay open over the PIN gate or the code screen.
  // Only a variation that is saved on the server has an id to start the gate with; for a new one
  // the code screen opens directly.
  function manageCodes() {
    setCongratulating(false)
    if (item?.id) gate.start(item.id)
    else openRoute('AddProductVariationVoucher')
  }

  function save() {
    // A second tap while the screen fades out would add a new variation twice.
    if (!guard.isOpen()) return
    // The values are saved before leaving. Leaving through the question calls `form.cancel`
    // instead.
    form.save()
    guard.leave()
  }

  // An empty stock shows no problem, but '0' and '00' do, since both convert to 0. The stock field
  // is locked while Instant is on. The Instant switch is also shown outside the voucher category
  // if Instant is already on, so that it doesn't vanish while its value still applies.
  return (
    <Screen edges={['bottom']}>
      <EditorColumn>
        <EditorCard title={`Variasi ${form.number}`}>
          <VariationNameField form={form} />
          <LabeledNumberInput
            title="Stock Produk"
            placeholder="Tambahkan stock produk"
            value={stock}
            disabled={values.instant}
            loading={form.isCounting}
            problem={stock !== '' && Number(stock) === 0 ? stockProblem : undefined}
            onChange={typed => change({stock: typed})}
          />
          <LabeledNumberInput
            title="Harga"
            placeholder="Tambahkan harga produk"
            value={values.price}
            problem={isPriceTooLow(values.price) ? 'Harga minimal Rp. 100,00' : undefined}
            onChange={price => change({price})}
          />
          <KilatFeatureToggle form={form} categoryId={categoryId} />
          {(isVoucher || values.instant) && (
            <InstantFeatureToggle
              form={form}
              onSwitch={switchInstant}
              onManageCodes={manageCodes}
            />
          )}
          <VariationImagePicker form={form} />
        </EditorCard>
      </EditorColumn>
      <EditorButton text="Simpan Variasi" disabled={!form.canSave} onPress={save} />
      <ModalConfirmation
        visible={isCongratulating}
        headerText="Manage Kode Voucher"
        textDesc="Selamat! Kamu berhasil mengaktifkan mode penjualan Instant,  mulai manage kode vouchermu sekarang"
        negativeText="Lanjut"
        negativePress={manageCodes}
        positiveText="Nanti"
        positivePress={() => setCongratulating(false)}
        onRequestClose={() => setCongratulating(false)}
      />
      <VoucherPinGate gate={gate} />
      <LeaveQuestion
        guard={guard}
        question="Apakah kamu yakin ingin membatalkan pembuatan variasi?"
        onLeave={form.cancel}
      />
    </Screen>
  )
}
