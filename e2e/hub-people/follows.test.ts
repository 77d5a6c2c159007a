import {expect, test} from '../support/test.ts'

test('a member searches their followers, removes one and goes on to the recommendations', async ({
  app,
}) => {
  await app.open({as: 'buyer', path: '/?screen=Information'})
  await app.sees('Hapus')
  await app.fill('Cari temanmu', 'zzz')
  await app.sees('Pencarian tidak ditemukan')

  await app.fill('Cari temanmu', ' sari wu ')
  await expect(app.testId('personRowTI')).toHaveCount(1)
  await app.press('Hapus')
  await app.press('Ya, hapus')
  await app.sees('User berhasil dihapus', 'Hapus')
  await expect(app.field('Cari temanmu')).toHaveValue('')
  await app.doesNotSee('Sari Wulandari')

  await app.press('Mengikuti')
  await app.press('Selengkapnya')
  await app.sees('Rekomendasi Teman', /^Menyukai /)
})
