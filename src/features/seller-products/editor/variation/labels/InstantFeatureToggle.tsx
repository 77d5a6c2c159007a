/*
 * Shows the Instant switch and what belongs to it, according to the store's right to the label. A
 * withdrawn right leaves the switch in sight but locked, with the reason below. A granted one
 * adds, while the switch is on, a warning about the remaining codes and a link to manage them.
 * Both actions are handed to the caller.
 */
import {TextLink} from '@/ui/buttons/TextLink'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {codeWarningOf} from '../rules'
import type {VariationForm} from '../useVariationForm'
import {AttentionBox, LabelSwitch} from './labelParts'
import {useLabelRight} from './useLabelRight'

type Props = {form: VariationForm; onSwitch: (isOn: boolean) => void; onManageCodes: () => void}

export function InstantFeatureToggle({form, onSwitch, onManageCodes}: Props) {
  const {right, reason} = useLabelRight('instant')
  // There is also no right until the standing has loaded, so the section stays hidden till then.
  if (!right) return null

  // An empty stock counts as 'none left', so the warning waits until counting is done. After that,
  // a stock of '4' gives 'few left' and '5' gives no warning.
  const warning = form.isCounting ? undefined : codeWarningOf(form.stock)

  return (
    <View gap={spacings.space6} marginBottom={spacings.space8}>
      <Text type="fs14fw600White">Aktifkan</Text>
      <LabelSwitch
        picture="instantNoBackground"
        label="Instant"
        note="Label jaminan kepada buyer bahwa pesanan bisa diproses lebih cepat"
        isOn={form.values.instant}
        disabled={right === 'withdrawn'}
        toggle={onSwitch}
      />
      {right === 'withdrawn' && (
        <Text type="fs14fw600Red">{`Fitur Instant tokomu telah dinon-aktifkan. ${reason}`}</Text>
      )}
      {right === 'granted' && form.values.instant && (
        <>
          {warning === 'none left' && <Text type="fs16fw500Red">Voucher kamu sudah habis</Text>}
          {warning === 'few left' && (
            <Text type="fs16fw700TextWarning">Voucher kamu sisa sedikit lagi</Text>
          )}
          <TextLink type="fs16fw700Green" text="Manage Kode Voucher →" onPress={onManageCodes} />
          <AttentionBox>
            <Text type="fs14fw400White">
              Mohon untuk selalu mengupdate ketersediaan list kode voucher dan memastikan seluruh
              kode voucher aktif untuk menghindari kendala dalam bertransaksi
            </Text>
          </AttentionBox>
        </>
      )}
    </View>
  )
}
