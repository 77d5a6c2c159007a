import {NoPayment} from './NoPayment'

type Props = {
  /** The end of the sentence "… silakan mulai lagi dari", such as "halaman produk". */
  start: string
  restart: {text: string; onPress: () => void}
}

/** For a checkout that a reload of the browser has emptied. Its payment may still be running. */
export const ReloadedCheckout = ({start, restart}: Props) => (
  <NoPayment
    text={`Pembayaranmu mungkin sudah diproses, jadi cek dulu Riwayat Transaksi. Jika pesananmu tidak ada di sana, silakan mulai lagi dari ${start}.`}
    restart={restart}
  />
)
