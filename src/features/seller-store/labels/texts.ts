/*
 * Holds the wording and picture keys of the two labels, one `LabelTexts` for each `ServiceLabel`.
 * Components get such an object as `texts` and need no case for a label; even a difference in
 * behaviour, folding the reason, is a flag here. What the labels share is built by `termsOf`,
 * `statusesOf` and `SHARED_BENEFITS` when the module loads. Tests look up some of these sentences
 * word for word, so a new wording may need a change there too.
 */
import type {ImageKey} from '@/ui/theme/images'

import type {ServiceLabel} from './labelApi'
import type {RequestStage} from './rules'

export type Benefit = {title: string; description: string; image: ImageKey}

export type LabelTexts = {
  /**
   * Stands inside sentences and in the header's spoken label, so it is the shown name, "Proses
   * Kilat", not the key `kilat`.
   */
  name: string
  badge: ImageKey
  /**
   * Heads the right-hand column of the comparison, while `badge` stands in the feature's header.
   */
  columnBadge: ImageKey
  description: string
  benefits: Benefit[]
  /** What only products with the label have. */
  advantages: string[]
  terms: string
  /**
   * One sentence for each stage. A store without a request has no stage and so needs none.
   */
  statuses: Record<RequestStage, string>
  /** Hides the admin's reason for a refusal until the seller unfolds it. */
  foldsReason: boolean
  button: string
  /**
   * Titles the result when the request was accepted, or was found to have arrived after a lost
   * answer.
   */
  sentTitle: string
  /**
   * Goes to `failureMessage` as the fallback for a failed request; a plain 500 brings it up.
   */
  notSent: string
}

/**
 * Spread in front of each label's own benefits, so both lists start with the same two entries and
 * a change here reaches both labels.
 */
const SHARED_BENEFITS: Benefit[] = [
  {
    title: 'Menjadi Daya Tarik',
    description: 'Produk akan tampil dengan tanda yang berbeda dibanding produk pada umumnya',
    image: 'frameInstantRequest1',
  },
  {
    title: 'Menarik Minat Buyer',
    description:
      'Jaminan pelayanan yang cepat menjadi pemikat luar biasa bagi buyer untuk berbelanja',
    image: 'frameInstantRequest2',
  },
]

/**
 * Clauses 2 and 3 vary with the label: `pause` goes into 2 and `deadline` into 3, so Proses Kilat
 * reads "± 1 jam" and "maksimal 10 menit". The 50 and 90 of clauses 4 and 5 are plain text;
 * `RequestForm` keeps its own constants, so a new minimum means editing both.
 */
const termsOf = (name: string, {pause, deadline}: {pause: string; deadline: string}) =>
  [
    '1. Varian produk yang menggunakan fitur ini tidak mempengaruhi rata-rata kecepatan pengiriman produk.',
    `2. Jika seller yang memiliki fitur ${name} menonaktifkan label ${name} dari varian produknya, maka membutuhkan jeda ± ${pause} terhitung saat seller menonaktifkan fitur label tersebut.`,
    `3. Apabila terjadi kecurangan dalam bertransaksi atau seller tidak dapat memproses pesanan dalam waktu maksimal ${deadline} selama 3 kali, maka admin akan menonaktifkan fitur ${name} dari akun seller.`,
    '4. Seller yang dapat menggunakan fitur ini adalah seller yang telah memiliki minimal 50 Transaksi.',
    '5. Seller harus memiliki tingkat keberhasilan transaksi diatas 90%. (Jika tetap ingin mengaktifkan fitur ini silahkan hubungi admin Nuvexa).',
  ].join('\n\n')

/**
 * `nameInBadNews` replaces the name only in the two refusals: `statusesOf('Instant', 'instant')`
 * writes "Instant" for waiting and granted, "instant" for rejected and switched off. Without it,
 * as for Proses Kilat, all four use `name`.
 */
const statusesOf = (name: string, nameInBadNews = name) => ({
  waiting: `Kamu sudah melakukan request fitur ${name}. Admin Nuvexa akan melakukan respon request fitur kamu maksimal dalam 7 x 24 jam sejak request dikirimkan`,
  granted: `Toko kamu saat ini sudah dapat menggunakan fitur ${name}. Penggunaan fitur ini bisa diaktifkan pada pengaturan variasi produk di halaman tambah/ubah produk.`,
  rejected: `Pengajuan fitur ${nameInBadNews} di toko kamu saat ini ditolak oleh admin.`,
  switchedOff: `Fitur ${nameInBadNews} di toko kamu saat ini dinonaktifkan oleh admin. Mohon hubungi Admin Nuvexa untuk detail penonaktifan fitur dan pengajuan pengaktifan kembali`,
})

/**
 * The record type demands an entry for each label and, through `statuses`, a sentence for each
 * stage, so a new one fails to compile until it has its texts.
 */
export const LABEL_TEXTS: Record<ServiceLabel, LabelTexts> = {
  instant: {
    name: 'Instant',
    badge: 'badgeInstant',
    columnBadge: 'instantNoBackground',
    description:
      'Label layanan Instant adalah tanda yang disematkan pada variasi produk seller. Tanda ini memberi jaminan kepada buyer bahwa pesanan akan diproses dengan sangat cepat. Ketika buyer menyelesaikan proses pembayaran maka secara otomatis buyer akan menerima kode voucher sesuai dengan produk yang dipesan.',
    benefits: [
      ...SHARED_BENEFITS,
      {
        title: 'Praktis Bagi Seller',
        description: 'Setiap pesanan yang masuk akan otomatis diproses oleh sistem Nuvexa',
        image: 'frameInstantRequest3',
      },
      {
        title: 'Hemat Waktu',
        description:
          'Seller bisa banyak menghemat waktu dengan input banyak stok kode voucher ke sistem',
        image: 'frameInstantRequest4',
      },
    ],
    advantages: [
      'Section khusus pada halaman homepage',
      'Tidak perlu repot proses, kode voucher otomatis terkirim',
      'Label Instant setiap halaman produk',
      'Produk kamu akan tampil di halaman teratas',
    ],
    terms: termsOf('Instant', {pause: '1 menit', deadline: 'Instant'}),
    statuses: statusesOf('Instant', 'instant'),
    foldsReason: false,
    button: 'Request Fitur Instant',
    sentTitle: 'Permintaan Fitur Instant Dikirim',
    notSent: 'Tidak dapat mengirimkan permintaan fitur instant',
  },
  kilat: {
    name: 'Proses Kilat',
    badge: 'badgeKilat',
    columnBadge: 'tenMinutesBlue',
    description:
      'Layanan ‘Proses Kilat’ adalah label yang bisa disematkan pada variasi produk seller. Tanda ini menjadi bukti jaminan kepada buyer kalau seller berkomitmen akan memproses pesanan buyer hingga selesai hanya dalam maksimal waktu 10 Menit.',
    benefits: [
      ...SHARED_BENEFITS,
      {
        title: 'Jualan Lebih Laku',
        description:
          'Pelayanan yang cepat pasti bikin buyer ketagihan untuk belanja lagi di tokomu',
        image: 'frameKilatRequest3',
      },
      {
        title: 'Semakin Dipercaya',
        description:
          'Label Proses Kilat pasti akan meningkatkan reputasi baik berkat jaminan pelayanan cepat dari tokomu',
        image: 'frameKilatRequest4',
      },
    ],
    advantages: [
      'Section khusus pada halaman homepage',
      'Produk kamu akan tampil di halaman teratas',
      'Label Proses Kilat setiap halaman produk',
    ],
    terms: termsOf('Proses Kilat', {pause: '1 jam', deadline: '10 menit'}),
    statuses: statusesOf('Proses Kilat'),
    foldsReason: true,
    button: 'Request Fitur Kilat',
    sentTitle: 'Permintaan Fitur Proses Kilat Dikirim',
    notSent: 'Tidak dapat mengirimkan permintaan fitur Proses Kilat',
  },
}
