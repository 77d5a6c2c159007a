/*
 * Follows one hub post from its writing to its deletion, with the author in one app and the
 * mentioned friend in the other. The friend reaches the post through the in-app notice and reacts
 * in three ways, and the author, hidden meanwhile, opens the result of each from a notification.
 * After the deletion the friend's old notice and feed must no longer show the post. Each step
 * starts on the screens that the one before left open.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {cycle} from '../../sandbox/catalogue/random.ts'
import {storeOwners} from '../../sandbox/catalogue/seed/stores.ts'
import {signInAs} from '../account/accountSteps.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expectBooksBalance} from '../support/books.ts'
import {expect, test} from '../support/test.ts'
import {putAway, tapNotification} from '../support/tray.ts'
import {WHOLE_STORY} from './worldSteps.ts'

/** A member of the hub whom the demo seller does not follow yet. */
const AUTHOR = cycle(storeOwners, 0)
/**
 * Names both the button that opens the form and the field inside it.
 */
const BOX = 'Apa yang sedang kamu pikirkan...'
/**
 * Leaves out the mention, whose text depends on the suggestion chosen.
 */
const WORDS = /Skin baru sudah datang/
const COMMENT = 'Keren sekali, selamat!'

/**
 * A locator is looked up anew at each use, so the same call can prove that the card is there and,
 * later, that it is gone.
 */
const cardOn = (app: AppDriver) => app.testId('postCardTI').filter({hasText: WORDS})

test.describe.configure(WHOLE_STORY)

test('a post with a mention is answered, and its deletion reaches both', async ({
  app: friend,
  otherApp: author,
  sandbox,
}) => {
  await Promise.all([author.open(), friend.open()])
  await Promise.all([signInAs(author, AUTHOR), signInAs(friend, demoAccounts.seller)])

  await test.step('the author posts a photo and mentions a friend', async () => {
    await author.openTab('Hub')
    await author.press(BOX)
    await author.field(BOX).pressSequentially('Skin baru sudah datang @sari')
    await author.tap(author.testId('mentionSuggestionsTI').getByText(demoAccounts.seller.name))
    await author.pickFiles('Upload Foto (Maksimal 5 foto)', 'assets/icons/attach.png')
    // Waits for the photo to be attached, so that the post is not sent without it.
    await expect(author.button('Hapus foto 1')).toBeVisible()
    await author.press('Buat Post')
    await expect(cardOn(author)).toBeVisible()
  })

  await test.step('the friend follows the notice, reacts, comments and follows', async () => {
    // Must precede the friend's actions, since the tray keeps only what arrives from here on. All
    // three notifications are gathered in it before the first is tapped.
    await putAway(author)
    await friend.openTab('Marketplace')
    await friend.press(/^Notifikasi/)
    await friend.press(/menyebutmu dalam sebuah postingan/)
    await friend.sees('Detail Postingan', WORDS)
    const photo = friend.visible(friend.page.locator('img[src*="/uploads/"]')).last()
    // A natural width of 0 would mean that the picture's file did not load, even though its
    // element is visible.
    await expect(photo).not.toHaveJSProperty('naturalWidth', 0)

    await friend.tap(friend.testId('reactionButtonTI').first())
    await friend.fill('Tulis Komentar', COMMENT)
    await friend.press('Kirim')
    await friend.sees('Menampilkan 1 dari 1 komentar')
    await friend.press(AUTHOR.name)
    await friend.press('Ikuti')
    await friend.sees('Mengikuti')
  })

  await test.step('the author hears of it, and deletes the post', async () => {
    await tapNotification(author, /mulai mengikutimu/)
    // The closing $ makes the id match exactly, so 80 would not pass for 8.
    await expect(author.page).toHaveURL(/Profile&memberId=8$/)
    await author.sees(demoAccounts.seller.name)
    await author.back()
    // The first tap made the app visible but did not empty the tray, so the others can still be
    // found by their words, in whatever order they came.
    await tapNotification(author, /menyukai postinganmu/)
    await author.sees('Detail Postingan', WORDS)
    await author.back()
    await tapNotification(author, /mengomentari postinganmu/)
    await author.sees('Detail Postingan', COMMENT)
    await author.back()
    // Back on the feed, the card must count the comment that the friend wrote in the meantime.
    await expect(cardOn(author)).toContainText('1 Komentar')
    await author.tap(cardOn(author).getByLabel('Opsi postingan'))
    await author.press('Hapus Post')
    await author.press('Ya, Hapus')
    await author.sees('Feed berhasil dihapus')
    await expect(cardOn(author)).toHaveCount(0)
  })

  await test.step('the notice leads the friend to nothing, and no feed has it', async () => {
    // Two steps lead from the author's profile over the post to the list of notices, where the
    // notice outlives the post.
    await friend.back(2)
    await friend.press(/menyebutmu dalam sebuah postingan/)
    await friend.sees('Ooooppss')
    await friend.doesNotSee(WORDS, COMMENT)
    await friend.back(2)
    await friend.openTab('Hub')
    // Waits for another post first. On a feed that has not loaded yet, the check below would pass
    // without proving anything.
    await friend.sees(/pemenang giveaway/)
    await friend.doesNotSee(WORDS)
  })

  expectBooksBalance(sandbox)
})
