/*
 * Checks how large the masked photo is for a given avatar height.
 */
import {render, screen} from '@testing-library/react-native'

import {Avatar} from './Avatar'

// Height 16 loses 15 * 16/40 = 6; from 40 up, the full 15.
test.each([
  {height: 40, side: 25},
  {height: 89, side: 74},
  {height: undefined, side: 40},
  {height: 16, side: 10},
])('an avatar $height high shows $side points of its photo', async ({height, side}) => {
  await render(<Avatar image={{uri: 'https://contoh.test/budi.png'}} height={height} />)

  expect(screen.getByTestId('maskedPictureTI')).toHaveStyle({width: side, height: side})
})
