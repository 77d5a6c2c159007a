/*
 * Writes the seed texts of a product: its description and the guide to trading it. The description
 * takes its wording from a style chosen by the product's id and its subject from the names of
 * variant and brand, while the guide depends on the category alone. Both are built from constant
 * pieces that already contain HTML, so only the names are escaped.
 */
import {rowOf, type Product} from '../../catalogue/model.ts'
import {cycle} from '../../catalogue/random.ts'
import {CATEGORY} from '../../catalogue/seed/categories.ts'
import {brands, variants} from '../../catalogue/seed/taxonomy.ts'
import {escapeHtml} from '../../frame/formats.ts'

/**
 * Puts the lines in as they are, so they may contain tags and entities, and text from elsewhere
 * has to be escaped before it gets here.
 */
const items = (lines: string[]) => lines.map(line => `<li>${line}</li>`).join('\n')

/**
 * Used both as list items and as lines within one paragraph, so only inline markup such as <b>
 * fits here.
 */
const TERMS = [
  'Pastikan data pesanan <b>sudah benar</b>. Salah tulis bukan tanggung jawab kami.',
  'Pesanan diproses sesuai antrean, pukul 08.00&ndash;23.00 WIB.',
  'Pesanan yang sudah diproses <u>tidak dapat dibatalkan</u>.',
  'Membeli berarti setuju &amp; sudah membaca deskripsi.',
]

const QUESTIONS = [
  ['Apakah ini legal?', 'Ya. Semua stok kami berasal dari distributor resmi, jadi akunmu aman.'],
  [
    'Berapa lama prosesnya?',
    'Biasanya beberapa menit. Saat ada event, antrean bisa lebih panjang.',
  ],
  ['Bisa beli banyak sekaligus?', 'Bisa, selama stok masih ada. Untuk grosir silakan chat dulu.'],
  ['Pesanan belum masuk?', 'Tutup lalu buka lagi aplikasinya. Kalau belum ada juga, chat kami.'],
  ['Ada garansi?', 'Ada, sampai pesanan kamu konfirmasi selesai. Simpan bukti pembayaranmu.'],
]

const questionsAbout = (topic: string) =>
  `<h3>Tanya jawab: ${topic}</h3>` +
  QUESTIONS.map(([asked, answer]) => `<p><strong>${asked}</strong><br>${answer}</p>`).join('\n')

/**
 * The last style repeats all the questions for each topic, 8 * 5 = 40 answers, which is where its
 * length comes from. Fewer topics or questions make that text shorter.
 */
const TOPICS = [
  'umum',
  'pembeli baru',
  'event',
  'grosir',
  'hari libur',
  'reseller',
  'hadiah',
  'promo',
]

/** Sellers write in many ways: a line, plain text, an editor's markup, and a wall of 5,000 letters. */
const STYLES: ((goods: string) => string)[] = [
  goods =>
    `<p><strong>${goods}</strong>, resmi dan bergaransi.</p>
<p>Kenapa beli di sini?</p>
<ul>${items(['Harga bersahabat', 'Proses cepat, admin ramah', 'Ribuan pesanan selesai'])}</ul>
<p><strong>Syarat &amp; ketentuan</strong></p>
<ol>${items(TERMS)}</ol>`,
  goods => `<p>${goods}. Stok selalu ada, langsung order saja kak.</p>`,
  goods =>
    `READY ${goods} 🔥\n\n✅ Legal 100%\n✅ Tanpa biaya tambahan\n✅ Admin online tiap hari\n\nJangan lupa bintang 5 ya kak 🙏`,
  goods =>
    `<p style="text-align:center"><span style="color:#000000;font-weight:bold">~ ${goods} ~</span></p>` +
    `<p><em>Harap dibaca sebelum membeli!</em></p><p>${TERMS.join('<br>')}</p><p>Terima kasih&nbsp;:)</p>`,
  goods => `<h2>${goods}</h2><ol>${items(TERMS)}</ol>${TOPICS.map(questionsAbout).join('\n')}`,
]

export function descriptionOf(product: Product) {
  // A product with a parent shares the parent's text, whatever style its own id would select. This
  // reads the stored field, so the parent's description must be set first.
  if (product.parent) return product.parent.description
  // `rowOf` looks up both names, so the product's variant and brand have to be in the taxonomy.
  const goods = `${rowOf(variants, product.variantId).name} ${rowOf(brands, product.brandId).name}`
  // The style follows from the id, not from chance, so a product gets the same one on each call.
  // The styles insert the name into their text without escaping it, so that happens here, once.
  return cycle(STYLES, Number(product.id))(escapeHtml(goods))
}

/**
 * These two steps are shared: every guide below has the payment step and ends with the
 * confirmation.
 */
const PAY = 'Selesaikan pembayaran.'
const CONFIRM = 'Periksa pesananmu, lalu konfirmasi selesai.'

/**
 * Keyed by category id. The order of the steps is the order in which the buyer takes them, since
 * the list is numbered: what the seller needs to know goes before the payment, and the goods come
 * after it.
 */
const TRADING_STEPS: Record<string, string[]> = {
  [CATEGORY.topUp]: [
    'Tulis <b>ID pemain</b> dan <b>server</b> di catatan.',
    PAY,
    'Penjual mengisi langsung ke akunmu, tanpa login.',
    CONFIRM,
  ],
  [CATEGORY.coins]: ['Tulis <b>ID pemain</b> di catatan.', PAY, 'Koin dikirim ke akunmu.', CONFIRM],
  [CATEGORY.voucher]: [PAY, 'Salin kode dari detail transaksi.', 'Tukarkan kodenya.', CONFIRM],
  [CATEGORY.items]: [
    'Tulis <b>nama karakter</b> di catatan.',
    PAY,
    'Sepakati waktu dan tempat bertemu di dalam game lewat chat.',
    'Ambil tangkapan layar saat menerima item.',
    CONFIRM,
  ],
  [CATEGORY.accounts]: [PAY, 'Terima data akun, lalu <b>segera ganti kata sandinya</b>.', CONFIRM],
  [CATEGORY.boosting]: [
    'Tulis rank sekarang dan targetmu di catatan.',
    PAY,
    '<b>Jangan masuk ke akun</b> selama pengerjaan.',
    CONFIRM,
  ],
}

/** How the buyer gets the goods, step by step. Empty for categories that need no explanation. */
export function tradingGuideOf(product: Product) {
  // The type promises a list for any key, but a category without an entry gives `undefined`, hence
  // the check.
  const steps = TRADING_STEPS[product.categoryId]
  return steps ? `<ol>${items(steps)}</ol>` : ''
}
