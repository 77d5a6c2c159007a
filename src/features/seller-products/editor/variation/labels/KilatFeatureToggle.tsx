/*
 * Offers the Proses Kilat switch, which writes `tenMinutes` straight into the form. The switch is
 * locked if the store's right was withdrawn or if the saved variation can't be updated yet, and a
 * red line tells which. The terms are listed whenever the right is granted, even with the switch
 * off.
 */
import {useCellValue} from '@/core/state/useCell'
import {aCategoriesSearchProducts} from '@/features/catalogue/state/categories'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {VariationForm} from '../useVariationForm'
import {AttentionBox, LabelSwitch} from './labelParts'
import {useLabelRight} from './useLabelRight'

/**
 * Each text is also the key of its row, so no two may be the same. The numbers come from the order
 * here.
 */
const TERMS = [
  "Anda akan menerima notifikasi pesanan melalui kontak Whatsapp. Harap pastikan nomor Whatsapp selalu aktif dan terhubung ke Internet. Jika fitur 'Proses Kilat' pada variasi ini aktif, kemudian dinonaktifkan. Maka memerlukan jeda 1 Jam untuk dapat mengaktifkan fitur ini kembali.",
  "Jika Seller memberikan respon lebih lama dari 10 menit pada produk yang aktif menggunakan label 'Proses Kilat' sebanyak 3x transaksi, maka Admin akan menonaktifkan fitur 'Proses Kilat'.",
]

/**
 * Shown only if the category allows Proses Kilat and the store has, or once had, the right to it.
 */
export function KilatFeatureToggle({form, categoryId}: {form: VariationForm; categoryId?: string}) {
  // If the category isn't found, the status becomes the text 'undefined', which is not '1', and
  // nothing is drawn. `String` lets a status of 1 match as a number too.
  const category = useCellValue(aCategoriesSearchProducts).find(({id}) => id === categoryId)
  // Has to stay above the early return, because React needs the same hooks in every render.
  const {right, reason} = useLabelRight('kilat')
  if (!right || String(category?.category_kilat_status) !== '1') return null

  // Only an explicit false locks the switch: a new variation has no item, and so is not resting.
  // If the right is withdrawn as well, the message about the hour is the one shown.
  const isResting = form.item?.isKilatUpdatable === false
  const isLocked = isResting || right === 'withdrawn'

  return (
    <View gap={spacings.space6} marginBottom={spacings.space8}>
      <LabelSwitch
        picture="tenMinutes"
        label="Proses Kilat"
        note="Label jaminan seller dapat melayani order selama Maksimal 10 Menit"
        isOn={form.values.tenMinutes}
        disabled={isLocked}
        toggle={tenMinutes => form.change({tenMinutes})}
      />
      {isLocked && (
        <Text type="fs14fw600Red">
          {isResting
            ? 'Fitur ini dapat diaktifkan kembali 1 jam setelah di nonaktifkan'
            : `Fitur Proses Kilat tokomu telah dinon-aktifkan. ${reason}`}
        </Text>
      )}
      {right === 'granted' && (
        <AttentionBox>
          {TERMS.map((term, index) => (
            <View key={term} row>
              <Text type="fs14fw400White" style={{width: spacings.space16}}>{`${index + 1}.`}</Text>
              <Text wrap type="fs14fw400White">
                {term}
              </Text>
            </View>
          ))}
        </AttentionBox>
      )}
    </View>
  )
}
