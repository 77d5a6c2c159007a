/*
 * Checks which choices survive a change in the filter sheet. Each table row runs `changePending`
 * and then `applyPending`, as a tab does when the shopper taps a chip and confirms. The last test
 * stays with the pending choices and goes to another brand and back.
 */
import {applyPending, changePending, openingChoices, type SheetChoices} from './choices'

const option = (id: string) => ({id, name: id})
const ownServer = option('own')
/**
 * No server is set here, so the one in force is `ownServer`. That is why choosing "own" counts as
 * no change.
 */
const chosen = {...openingChoices({brand: option('b')}), group: option('g'), variant: option('v')}

test.each<[string, Partial<SheetChoices>, string | undefined, string | undefined]>([
  ['a rating keeps group and variation', {star: true}, 'g', 'v'],
  ['the server that was in force keeps both', {server: ownServer}, 'g', 'v'],
  ['another server drops the variation', {server: option('s')}, 'g', undefined],
  ['another brand drops both', {brand: option('c')}, undefined, undefined],
])('applying %s', (_name, change, groupId, variantId) => {
  const {applied, group, variant} = applyPending(changePending(chosen, change), ownServer)

  expect(applied).toMatchObject(change)
  expect([group?.id, variant?.id]).toEqual([groupId, variantId])
})

test('another brand in the sheet has no server yet, and the applied one keeps its own', () => {
  // Going from brand "b" to "c" empties the pending server, and going back to "b" restores "s"
  // from the applied choices.
  const before = openingChoices({brand: option('b'), server: option('s')})
  const changed = changePending(before, {brand: option('c')})

  expect([changed.applied, changed.pending.server]).toEqual([before.applied, undefined])
  expect(changePending(changed, {brand: option('b')})).toEqual(before)
})
