/*
 * Checks which props reach `expo-image`, whose component is mocked as a bare element name.
 */
import {render, screen} from '@testing-library/react-native'

import {images} from '../theme/images'
import {Image} from './Image'

jest.mock('expo-image', () => ({Image: 'CachedImage'}))
jest.mock('../theme/images', () => ({images: {image404: 404, logo: 1}}))

const picture = () => screen.getByTestId('fastImageComponent')

// None of these contains a part that `isLoadable` looks for. The match on a single object also
// proves that no preloader is drawn, since two elements would give an array.
test.each(['', '0', 'uploads/a.png'])('the address "%s" gives the stand-in', async uri => {
  await render(<Image source={{uri}} resizeMode="cover" preLoaderSource={images.logo} />)
  expect(screen.toJSON()).toMatchObject({
    props: {source: images.image404, contentFit: 'scale-down'},
  })
})

test('a recycled picture forgets the one before', async () => {
  await render(<Image source={{uri: 'https://contoh.test/a.png'}} />)
  const {recyclingKey} = picture().props

  // Rerenders the same element, as a recycled row does.
  await screen.rerender(<Image source={{uri: 'file:///b.png'}} />)
  expect(picture()).toHaveProp('source', {uri: 'file:///b.png'})
  expect(picture()).not.toHaveProp('recyclingKey', recyclingKey)
})
