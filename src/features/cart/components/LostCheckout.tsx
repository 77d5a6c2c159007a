import {NoPayment} from './NoPayment'

type Props = {
  /** Where to begin anew, as the text names it. */
  start: string
  restart: {text: string; onPress: () => void}
}

/** After a reload a payment may still be on its way, and must not be made twice. */
export const LostCheckout = ({start, restart}: Props) => (
  <NoPayment
    text={`Jika pembayaranmu sedang diproses, cek dulu Riwayat Transaksi. Jika belum membayar, silakan mulai lagi dari ${start}.`}
    restart={restart}
  />
)
