import {openURL} from '@/core/openURL'
import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {cell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

export const aVisibleModalForceUpdate = cell('visibleModalForceUpdate', false)

/**
 * Asks the remote configuration whether this version is too old. If no answer comes, the app stays
 * usable.
 */
export async function checkForForcedUpdate() {
  writeCell(aVisibleModalForceUpdate, (await remoteConfig.getForceUpdateStatus()) === true)
}

/**
 * Render it beside a stack, not in a screen: Android dismisses a screen's dialogs when a link opens
 * another screen.
 */
export function ForceUpdateModal() {
  return (
    <ModalConfirmation
      isReverse
      visible={useCellValue(aVisibleModalForceUpdate)}
      headerText="Versi terbaru telah tersedia"
      textDesc="Segera perbarui aplikasi Nuvexa-mu untuk mendapatkan pelayanan & pengalaman yang lebih baik"
      positiveText="Perbarui Sekarang"
      positivePress={openStorePage}
      onRequestClose={() => {}}
    />
  )
}

async function openStorePage() {
  const url = await remoteConfig.getStoreUrl()
  if (url) await openURL(url)
}
