import {NoPayment} from './NoPayment'

type Props = {
  /** Where to begin anew, as the text names it. */
  start: string
  restart: {text: string; onPress: () => void}
}

/** After a reload a payment may still be on its way, and must not be made twice. */
export const ReloadedCheckout = ({start, restart}: Props) => (
  <NoPayment
    text={`Pembayaranmu mungkin sudah diproses, jadi cek dulu Riwayat Transaksi. Jika pesananmu tidak ada di sana, silakan mulai lagi dari ${start}.`}
    restart={restart}
  />
)
