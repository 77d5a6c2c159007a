/*
 * Covers the follower list of the buyer: search, removal, paging and following back. The tests act
 * through the page and then look at the screen, the requests or the sandbox's state. Two of them
 * replace the seeded follows before the app opens, so that the first load already shows exactly
 * the followers they need.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {hubMembers} from '../../sandbox/hub-people/seed.ts'
import {expect, test} from '../support/test.ts'

test('a member searches their followers, removes one and goes on to the recommendations', async ({
  app,
}) => {
  await app.open({as: 'buyer', path: '/?screen=Information'})
  await app.sees('Hapus')
  await app.fill('Cari temanmu', 'zzz')
  await app.sees('Pencarian tidak ditemukan')

  // Blanks around the words and small letters must not matter: this still finds Sari Wulandari,
  // and her alone.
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

test.describe('on a small phone, where the second page waits for a scroll', () => {
  test.use({viewport: {width: 360, height: 560}})

  test('a removal makes the next page skip nobody', async ({app, page, sandbox}) => {
    const followers = hubMembers(sandbox.state).filter(({id}) => id !== demoAccounts.buyer.id)
    // Renames sixteen members in the state itself, so the numbers tell their place in the list.
    sandbox.state.hubPeople.follows = followers.slice(0, 16).map((member, index) => {
      member.name = `Pengikut ${index + 1}`
      return {followerId: member.id, followedId: demoAccounts.buyer.id}
    })
    await app.open({as: 'buyer', path: '/?screen=Information'})
    await app.press('Hapus', {nth: 0})
    await app.press('Ya, hapus')
    await app.sees('User berhasil dihapus')
    expect(sandbox.requestsTo('/follow/followerlist')).toHaveLength(1)

    // A removal moves later followers up one place, so a next page counted from the old length
    // would miss one. The wheel is turned again until the last follower shows.
    await expect(async () => {
      await page.mouse.wheel(0, 600)
      await expect(app.text('Pengikut 16')).toBeVisible({timeout: 500})
    }).toPass()

    await app.sees('Pengikut 15')
  })
})

test('the link beside a follower follows back, and that member is told', async ({app, sandbox}) => {
  const {buyer, seller} = demoAccounts
  sandbox.state.hubPeople.follows = [{followerId: seller.id, followedId: buyer.id}]
  await app.open({as: 'buyer', path: '/?screen=Information'})
  await app.press('Ikuti')
  await app.doesNotSee('Ikuti')
  await app.press('Mengikuti')

  await app.sees(/Mengikuti anda/)
  expect(sandbox.state.notifications.of(seller.id).notifications[0]).toMatchObject({
    sender: buyer.name,
    target: {type: 'follow', id: buyer.id},
  })
})
