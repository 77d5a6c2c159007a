/*
 * Draws the button with an icon, while loading, disabled and with a long text, and then once in
 * each preset.
 */
import {showSnackbar} from '@/core/snackbar'
import {Button} from '@/ui/buttons/Button'
import {viewPresets, type ButtonPreset} from '@/ui/buttons/buttonPresets'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

import {Specimen, Specimens} from '../Specimen'

/**
 * The presets are read from `viewPresets`, so a new one appears here by itself. The cast is needed
 * because `Object.keys` returns plain strings. A press shows the preset's name in a snackbar.
 */
export function Buttons() {
  return (
    <Specimens>
      <Specimen title="States">
        <Button
          text="Mulai"
          rightIcon={<Icon name="iconArrowRightWhite" size={spacings.space16} />}
          textCointainerStyles={{gap: spacings.space8}}
        />
        <Button text="Bayar" loading />
        <Button text="Bayar" disabled />
        <Button
          preset="button48active"
          text="Ajukan Pengembalian Dana ke Saldo dan Batalkan Seluruh Pesanan Ini"
        />
      </Specimen>
      <Specimen row title="Presets">
        {(Object.keys(viewPresets) as ButtonPreset[]).map(preset => (
          <Button key={preset} preset={preset} text={preset} onPress={() => showSnackbar(preset)} />
        ))}
      </Specimen>
    </Specimens>
  )
}
