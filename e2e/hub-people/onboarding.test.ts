/*
 * Takes a newcomer from the Hub tab through the choice of a name and a game to the friend
 * recommendations, and in the first test on to the feed. The second test stops halfway, restarts
 * the app and goes in again, to see that the server's saved name wins over a suggested one.
 */
import {cycle} from '../../sandbox/catalogue/random.ts'
import {games} from '../../sandbox/hub-people/games.ts'
import {expect, test} from '../support/test.ts'

test('a newcomer goes through the onboarding, follows somebody and reaches the feed', async ({
  app,
}) => {
  await app.open({as: 'newcomer'})
  await app.openTab('Hub')
  await app.press('Klik di sini untuk mulai')
  await app.press(cycle(games, 0).name)
  await expect(app.button('Selanjutnya')).toBeEnabled()
  await app.press('Selanjutnya')
  await app.press('Yakin, lanjutkan')

  // The recommendations let nobody on until somebody is followed.
  await expect(app.button('Lanjut')).toBeDisabled()
  await app.press('Ikuti', {nth: 0})
  await app.sees('Mengikuti')
  await app.press('Lanjut')
  await app.press('Mari mulai!')

  expect((await app.sent('/feed/onboarding')).body).toEqual({had_onboard: '1'})
  await expect(app.page).toHaveURL(/screen=HomeHub/)
  await app.doesNotSee('Klik di sini untuk mulai', 'Mari mulai!')
})

test('a name that was saved before a restart takes the place of the suggestion', async ({app}) => {
  async function begin() {
    await app.openTab('Hub')
    await app.press('Klik di sini untuk mulai')
  }
  async function save() {
    await expect(app.button('Selanjutnya')).toBeEnabled()
    await app.press('Selanjutnya')
    await app.press('Yakin, lanjutkan')
    await app.sees('Rekomendasi Teman')
  }
  await app.open({as: 'newcomer'})
  await begin()
  await app.fill('Masukkan Username', 'pilihanku')
  await app.press(cycle(games, 0).name)
  await save()

  await app.restart()
  await begin()

  await expect(app.field('Masukkan Username')).toHaveValue('pilihanku')
  // This time no name is typed and no game pressed, yet the button has to become enabled.
  await save()
})
