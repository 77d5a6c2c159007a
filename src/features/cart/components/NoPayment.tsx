import {StyleSheet} from 'react-native'

import {openHistory} from '@/features/orders/history/transactionListState'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

type Props = {text?: string; restart?: {text: string; onPress: () => void}}

/**
 * Shown when a checkout or a result has no data, for example after a reload of the browser. The
 * order may already exist, so the button for the history comes before the one for another purchase.
 */
export function NoPayment({text, restart}: Props) {
  return (
    <Empty picture="notFound" title="Data tidak ditemukan" text={text}>
      {restart && (
        <>
          <Button
            preset="button48activeBig"
            text="Riwayat Transaksi"
            onPress={() => openHistory()}
            style={styles.button}
          />
          <Button preset="button48primaryBorder" {...restart} style={styles.button} />
        </>
      )}
    </Empty>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space200, marginTop: spacings.space12},
})
