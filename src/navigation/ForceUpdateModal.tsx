import {openURL} from '@/core/openURL'
import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {cell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

export const aVisibleModalForceUpdate = cell('visibleModalForceUpdate', false)

/** Asked once per run. Without an answer the app stays usable. */
export async function checkForForcedUpdate() {
  writeCell(aVisibleModalForceUpdate, (await remoteConfig.getForceUpdateStatus()) === true)
}

/**
 * Closes the app to a version that is too old. It stands beside a stack and not in one of its
 * screens: Android dismisses the dialogs of a screen that a link has covered with another.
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
