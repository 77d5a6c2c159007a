/*
 * Checks the NFT pages through their filter sheet: which types a page offers, how choices are
 * counted, and how a status narrows the offers. Both tests go through `openSheet`, which leaves
 * the sheet open.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {pushDestination} from '@/core/navigation/openRoute'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

setUpSandbox()
const press = async (text: string) => fireEvent.press(await screen.findByText(text))

/**
 * `memberId` in the params marks the page of another member. Without it the page is the member's
 * own.
 */
async function openSheet(route: 'NFTDashboard' | 'OthersNFT', params?: {memberId: string}) {
  await renderApp({as: 'buyer'})
  await perform(() => pushDestination({name: 'ProfileNavigator', params: {screen: route, params}}))
  await press('Filters')
}

test("a member's page offers the public types, and counts one choice to a section", async () => {
  await openSheet('OthersNFT', {memberId: '77'})
  expect(screen.getByText('Sales')).toBeOnTheScreen()
  expect(screen.queryByText('Offers')).toBeNull()

  // "Music" replaces "Art" in the same section, so the count stays 1. "Newest" belongs to another
  // section and makes it 2, and a second press on "Music" clears that section, back to 1.
  for (const [option, count] of [
    ['Art', 1],
    ['Music', 1],
    ['Newest', 2],
    ['Music', 1],
  ] as const) {
    await press(option)
    expect(screen.getByText(`Apply (${count})`)).toBeOnTheScreen()
  }
  // Reset also closes the sheet, so it has to be opened again to read the count.
  await press('Reset')
  await press('Filters')
  expect(screen.getByRole('button', {name: 'Apply (0)'})).toBeDisabled()
})

test('a status filters the offers until its chip is pressed', async () => {
  await openSheet('NFTDashboard')
  expect(screen.queryByText('Sales')).toBeNull()
  await press('Offers')
  // Choosing "Offers" swaps the grid for the activity list, whose own sheet starts closed.
  await press('Filters')
  await press('Sent')
  await press('Apply (1)')
  expect(screen.getAllByText('Cancel Offer')).toHaveLength(2)
  expect(screen.queryByText('Accept Offer')).toBeNull()

  // With the sheet closed, "Sent" is found on the chip in the bar, and pressing it takes the
  // filter away.
  await press('Sent')
  expect(screen.getAllByText('Accept Offer')).toHaveLength(2)
})
