/*
 * Checks the storage by reading back what was written, since its writes return nothing to wait
 * for.
 */
import {waitFor} from '@testing-library/react-native'

import {asyncStorage} from './asyncStorage'

test('records come back as they were stored, and a text that is no JSON fails', async () => {
  asyncStorage.setObject('SEARCH_HISTORY', [])
  asyncStorage.set('LANGUAGE', 'ID')

  expect(await asyncStorage.getObject('SEARCH_HISTORY')).toEqual([])
  expect(await asyncStorage.getObject('WELCOME_HUB')).toBeNull()
  await expect(asyncStorage.getObject('LANGUAGE')).rejects.toThrow()
})

test('merges issued back to back all arrive', async () => {
  asyncStorage.setObject('@draft', {text: 'halo', author: {id: '7'}})
  // Both merges change one key. If the second read before the first had written, its own write
  // would drop the name again.
  asyncStorage.merges([
    ['@draft', '{"author":{"name":"Budi"}}'],
    ['@draft', '{"text":"hai"}'],
  ])

  await waitFor(async () =>
    expect(await asyncStorage.getObject('@draft')).toEqual({
      text: 'hai',
      author: {id: '7', name: 'Budi'},
    }),
  )
})
