/**
 * Indonesian messages about payments, shared as constants. `PAYMENT_UNKNOWN` ends with
 * `CHECK_ORDERS`, so a change to that advice alters both.
 */
export const PAYMENT_FAILED = 'Gagal memproses pembayaran.'

export const CHECK_ORDERS = 'Silakan cek Riwayat Transaksi sebelum mencoba lagi.'
export const PAYMENT_UNKNOWN = `Status pembayaran belum diketahui. ${CHECK_ORDERS}`

export const PAYMENT_RUNNING = 'Pembayaran sebelumnya masih diproses. Mohon tunggu sebentar.'

export const BALANCE_TOO_LOW = 'Saldo/point tidak mencukupi. Silakan isi ulang terlebih dahulu.'

export const ACCOUNT_COPIED = 'Nomor rekening tersalin!'
