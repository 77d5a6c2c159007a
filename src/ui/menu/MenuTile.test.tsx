/*
 * Checks that a tile shows no counter for undefined or 0, and cuts one above 99, even when it
 * comes as a string.
 */
import {render, screen} from '@testing-library/react-native'

import {MenuTile} from './MenuTile'

test.each([
  [undefined, 'Pesanan'],
  [0, 'Pesanan'],
  [99, 'Pesanan99'],
  ['100', 'Pesanan99+'],
])('with the counter %j it reads "%s"', async (counter, text) => {
  await render(<MenuTile title="Pesanan" counter={counter} onPress={jest.fn()} />)
  expect(screen.getByRole('button')).toHaveTextContent(text)
})
