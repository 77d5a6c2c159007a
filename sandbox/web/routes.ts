import {createArea} from '../frame/area.ts'
import {textPage} from './page.ts'

const ABOUT = textPage('Tentang Kami', [
  'Nuvexa adalah marketplace voucher, top up, dan item game, sekaligus tempat berkumpul para gamer.',
])

const PAGES = {
  '/': ABOUT,
  '/about-us': ABOUT,
  '/terms-conditions': textPage('Syarat & Ketentuan', [
    'Semua pembayaran dilakukan melalui Nuvexa dan diteruskan ke penjual setelah pesanan selesai.',
    'Kamu bertanggung jawab menjaga kerahasiaan kata sandi dan PIN akunmu.',
  ]),
  '/privacy-policy': textPage('Kebijakan Privasi', [
    'Nuvexa memakai nama, email, dan nomor teleponmu untuk mengelola akun dan pesananmu.',
  ]),
  '/help': textPage('Pusat Bantuan', [
    'Pesanan belum sampai? Hubungi penjual lewat chat, atau ajukan komplain dari detail transaksi.',
    'Lupa PIN? Buka Keamanan, lalu minta tautan atur ulang ke emailmu.',
  ]),
  '/fees': textPage('Biaya Layanan', ['Semua biaya ditampilkan di rincian sebelum kamu membayar.']),
  '/download': textPage('Unduh Nuvexa', ['Halaman ini menggantikan toko aplikasi.']),
  '/video': textPage('Video', ['Halaman ini menggantikan pemutar video.']),
  '/hub': textPage('Rovado Zuv', ['Buka aplikasi Nuvexa untuk melihat postingan ini.']),
}

/** Plain pages that replace the web site to which the app links. */
export const webRoutes = createArea()

for (const [path, page] of Object.entries(PAGES)) webRoutes.get(path, c => c.html(page))

webRoutes.get('/*', c =>
  c.html(textPage('Situs Web Nuvexa', [`Halaman ini menggantikan ${c.req.path}.`])),
)

/** The URLs that members share of stores and profiles. They open the app. */
export const sharedPageRoutes = createArea()

// Shared profiles have this path too, so the app decides from the whole link what to open.
sharedPageRoutes.get('/market/store/:name', c =>
  c.redirect(`/?link=${encodeURIComponent(c.req.url)}`),
)

sharedPageRoutes.get('/web/profile/:username', (c, next) => {
  const {username} = c.req.param()
  const member = c.var.state.account.members.find(each => each.username === username)
  return member ? c.redirect(`/?screen=Profile&memberId=${member.id}`) : next()
})
