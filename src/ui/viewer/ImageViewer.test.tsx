/*
 * Tests the viewer through what the user sees and what `onClose` receives, and tests the zoom
 * limit of `fitInto` by itself.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {PixelRatio} from 'react-native'

import {delay} from '@/core/timing'

import {Text} from '../Text'
import {fitInto} from './contract'
import {ImageViewer} from './ImageViewer'

const IMAGES = ['a', 'b', 'c', 'd', 'e'].map(name => `https://contoh.test/${name}.png`)
const onClose = jest.fn()

const viewer = (startIndex: number, visible = true) => (
  <ImageViewer
    visible={visible}
    images={IMAGES}
    startIndex={startIndex}
    onClose={onClose}
    footer={<Text>Simpan</Text>}
  />
)

// Index 2 of five mounts pages 1, 2 and 3, hence three pictures. Hiding the viewer in between
// discards its state, so the next start index counts; 9 is cut to the last picture.
test('it opens at the start index each time, and holds only the neighbours', async () => {
  await render(viewer(2))
  expect(screen.getByText('3 / 5')).toBeOnTheScreen()
  expect(screen.getByText('Simpan')).toBeOnTheScreen()
  expect(screen.getAllByTestId('viewerPictureTI')).toHaveLength(3)

  await screen.rerender(viewer(2, false))
  await screen.rerender(viewer(9))
  expect(screen.getByText('5 / 5')).toBeOnTheScreen()
})

test('the cross and the back key tell which picture was seen last', async () => {
  await render(viewer(2))
  // Wait until the pager has reported its first index.
  await act(() => delay(200))
  await fireEvent(screen.getByTestId('root'), 'indexChange', 3)
  await fireEvent.press(screen.getByLabelText('Tutup'))
  // The viewer is still open here, because the mocked `onClose` doesn't change `visible`.
  await fireEvent(screen.getByLabelText('Gambar'), 'requestClose')
  expect(onClose.mock.calls).toEqual([[3], [3]])
})

test('a long screenshot can be zoomed into up to its own size, and not beyond', () => {
  const screenshot = {width: 1080, height: 30_000}
  // The height decides the fit: 844 / 30000 draws the picture about 30 points wide. The limit is
  // then 35.5 divided by the pixel ratio, which exceeds the usual 5 for ratios up to 7.
  const {drawn, maxZoom} = fitInto({width: 390, height: 844}, screenshot)
  expect(PixelRatio.getPixelSizeForLayoutSize(drawn.width * maxZoom)).toBe(screenshot.width)
})
