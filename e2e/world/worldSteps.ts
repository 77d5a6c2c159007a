import {expect} from '@playwright/test'
import type {AppDriver} from '../support/AppDriver.ts'

/** The tests in this folder take several times as long as those of a single area. */
export const WHOLE_STORY = {timeout: 600_000}

export const SEARCH_BOX = 'Cari Toko atau Brand'

/** Searches from the home, and opens the first product that is found. */
export async function findProduct(app: AppDriver, name: string) {
  await app.press('Cari')
  await app.fill(SEARCH_BOX, name)
  await app.field(SEARCH_BOX).press('Enter')
  await app.tap(app.button(new RegExp(`${name}.*, Rp`)).first())
  await app.sees('Detail Produk')
}

export const backToTabs = (app: AppDriver) =>
  expect(async () => {
    if (!(await app.tabBar().isVisible())) await app.back()
    await expect(app.tabBar()).toBeVisible({timeout: 500})
  }).toPass({intervals: [0], timeout: 60_000})
