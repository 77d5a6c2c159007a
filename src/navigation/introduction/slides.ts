/*
 * Holds the texts and picture keys of the introduction's slides, in the order in which the
 * carousel receives them.
 */
import type {ImageKey} from '@/ui/theme/images'

/**
 * `img` is a key of `images`, so the compiler rejects a picture that does not exist.
 */
export type Slide = {id: number; img: ImageKey; title: string; desc: string}

const slides: Slide[] = [
  {
    id: 1,
    img: 'illustrationOnboard1st',
    title: 'Halo! Selamat Datang di Nuvexa Marketplace',
    desc: 'Temukan semua kebutuhan game online/produk digital termurah favorit kamu dengan banyak promo spesial. ',
  },
  {
    id: 2,
    img: 'illustrationOnboard2nd',
    title: 'Pembayaran Mudah & Aman',
    desc: 'Nikmati transaksi bebas biaya dengan Do Zevi & berbagai pilihan metode pembayaran lainnya',
  },
  {
    id: 3,
    img: 'illustrationOnboard3rd',
    title: 'Raih Cuan Hingga Jutaan Rupiah!',
    desc: 'Di sini, kamu juga bisa aktif berjualan loh! Yuk, buka toko kamu sekarang juga!',
  },
]

/**
 * Returns the same array at each call, so a caller must not change it.
 */
export const fetchSlider = () => slides
