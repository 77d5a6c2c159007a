/*
 * Draws the feedback components with fixed sample values, grouped under titles: status labels,
 * loading placeholders, an empty result and a failed load. Nothing is fetched and no state is
 * held, so the loading examples never finish, and a retry only shows a snackbar.
 */
import {showSnackbar} from '@/core/snackbar'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Spinner} from '@/ui/feedback/Spinner'
import {StatusBoxItem} from '@/ui/feedback/StatusBoxItem'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import {Specimen, Specimens} from '../Specimen'

export function States() {
  // The loading examples differ in their props: the first Shimmer gets only a height, the second
  // also a width in percent, and the Spinner appears with and without `inline`.
  return (
    <Specimens>
      <Specimen row title="Status">
        <StatusBoxItem text="PERLU DIPROSES" backgroundColor={colors.statusWaiting} />
        <StatusBoxItem text="SELESAI" backgroundColor={colors.statusSuccess} />
        <StatusBoxItem text="Pencairan Ditahan" backgroundColor={colors.statusCanceled} />
      </Specimen>
      <Specimen title="Loading">
        <Shimmer height={spacings.space60} />
        <Shimmer width="60%" height={spacings.space16} />
        <Spinner />
        <Spinner inline />
      </Specimen>
      <Specimen title="Empty">
        <Empty
          picture="emptySearchProduct"
          title="Produk tidak ditemukan"
          text="Coba kata kunci lain atau periksa kembali filter yang kamu pakai."
        />
      </Specimen>
      <Specimen title="LoadFailure">
        <LoadFailure
          onRetry={() => showSnackbar('Koneksi tidak ditemukan, harap periksa kembali koneksi.')}
        />
      </Specimen>
    </Specimens>
  )
}
