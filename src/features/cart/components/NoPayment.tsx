import {StyleSheet} from 'react-native'

import {openHistory} from '@/features/orders/history/transactionListState'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

type Props = {text?: string; restart?: {text: string; onPress: () => void}}

/** For a checkout or a result without data, for example after a reload of the browser. */
export function NoPayment({text, restart}: Props) {
  // The order may already exist, so the button for the history comes first.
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
