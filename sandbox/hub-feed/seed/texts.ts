// In a text, GAME stands for one of its author's games and FRIEND for a mention of another member.

export const PHOTO_CAPTIONS = [
  'Akhirnya naik peringkat juga di GAME! Tiga minggu begadang terbayar.',
  'Hasil gacha GAME hari ini. Hoki setahun terpakai semua.',
  'Rekap mabar GAME semalam bareng FRIEND, menang lima kali beruntun.',
  'Item baru hasil nabung sebulan. Layak tidak menurut kalian?',
  'Event baru GAME hadiahnya lumayan, jangan sampai terlewat.',
  'Misi mingguan beres sebelum makan siang.',
  'Kenang-kenangan musim lalu. Sampai jumpa di musim depan, GAME!',
  'Tim kampus kami lolos ke semifinal GAME. Doakan ya!',
  'Baru login sudah dapat begini. Pertanda baik?',
  'Seratus hari main GAME tanpa bolong.',
  'Diajari FRIEND satu malam, langsung beda hasilnya.',
  'Koleksi GAME tinggal kurang satu lagi.',
  'Sempat tertinggal jauh, akhirnya berbalik di menit terakhir.',
  'Akun kedua mulai kelihatan hasilnya.',
  'Hadiah ulang tahun untuk diri sendiri.',
  'Adikku yang main, aku yang pamer.',
  'Target GAME bulan ini tercapai lebih cepat.',
]

/**
 * For posts without media. LONG_TEXT is added to these ten when a text is picked, so it takes
 * every eleventh turn. The seeding replaces just the first GAME and the first FRIEND, so a text
 * may hold each of them once at most.
 */
export const THOUGHTS = [
  'Mabar GAME malam ini jam 8, kurang dua orang. Siapa ikut?',
  'Pembaruan GAME yang terbaru bikin HP kentangku lancar lagi. Ada yang merasakan juga?',
  'Terima kasih FRIEND sudah sabar menggendong sampai pagi.',
  'Pemula di GAME sebaiknya beli pass mingguan atau tabung dulu?',
  'Panduan GAME untuk pemula sudah aku tulis di https://panduan.contoh.test/pemula semoga membantu.',
  'Server GAME lambat dari sore, atau cuma jaringanku?',
  'Cari guild GAME yang aktif malam hari. Aku rajin setor misi.',
  'Katanya satu ronde lagi. Tahu-tahu sudah subuh.',
  'Minta saran headset di bawah 300 ribu dong.',
  'Rehat dulu dari GAME sampai ujian selesai. Titip peringkat ya.',
]

/**
 * For posts whose media is a clip or a YouTube video; the two kinds share these captions.
 */
export const VIDEO_CAPTIONS = [
  'Detik-detik terakhir final GAME. Tonton sampai habis!',
  'Trik GAME yang jarang orang tahu.',
  'Niatnya mau keren, malah jadi begini.',
  'Cuplikan siaran GAME kemarin, buat yang ketinggalan.',
  'Satu lawan empat, tangan masih gemetar.',
]

/**
 * One string with eight lines, for trying out how a long post with line breaks is shown. It is
 * used by the named long post and also takes a turn among the thoughts.
 */
export const LONG_TEXT = [
  'Tujuh tips naik peringkat di GAME, dari pengalaman tiga musim:',
  '1. Kuasai dua karakter saja, tapi sampai benar-benar hafal.',
  '2. Lihat peta setiap lima detik.',
  '3. Kalah tiga kali beruntun? Istirahat dulu.',
  '4. Main di jam yang sama dengan tim yang sama.',
  '5. Tonton ulang pertandinganmu yang kalah.',
  '6. Matikan obrolan kalau mulai panas.',
  '7. Ingat, ini cuma game. Selamat mencoba!',
].join('\n')

/**
 * Placeholders are not replaced in comments, so GAME or FRIEND would appear here as written. The
 * pick starts at the post's place, so neighbouring posts open with different remarks. The post
 * with twelve comments needs eleven remarks from these nine, so two of them come twice there. The
 * second comment of a post is a thank-you and takes none.
 */
export const REMARKS = [
  'Mantap, selamat ya!',
  'Wah keren banget.',
  'Ajak-ajak dong kalau mabar lagi.',
  'Setuju, aku juga begitu.',
  'Kapan ya aku bisa begini.',
  'Izin simpan, berguna sekali untuk pemula sepertiku yang baru main dua minggu dan masih sering kalah.',
  'GG!',
  'Bagi tipsnya dong.',
  'Ikut senang lihatnya.',
]
