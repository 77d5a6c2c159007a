/*
 * Runs the picker against mocked Expo modules and compares the files it returns. `choose` queues
 * one gallery answer whose assets all start from the same large picture, so a case names only what
 * differs. Failures must end in a shorter or empty list, not in a rejection.
 */
import {ImageManipulator} from 'expo-image-manipulator'
import {launchCameraAsync, launchImageLibraryAsync, type ImagePickerAsset} from 'expo-image-picker'
import {saveToLibraryAsync} from 'expo-media-library/legacy'

import {mediaPicker} from './mediaPicker'

/**
 * Has the proportions of `large`: 4000 × 3200 divided by 4 is 1000 × 800, so a scaled picture
 * fills the bound on both sides.
 */
const bound = {width: 1000, height: 800}
const large = {uri: 'file:///cache/1.jpeg', width: 4000, height: 3200, fileSize: 5_000_000}
const kept = {uri: large.uri, sizeBytes: large.fileSize}
const scaled = {...bound, sizeBytes: 1000}

function choose(...assets: Partial<ImagePickerAsset>[]) {
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValueOnce({canceled: false, assets: assets.map(asset => ({...large, ...asset}))})
}

// The HEIC picture already fits but is still redrawn as JPEG, while the GIF keeps its file
// although it is too large. The fifth case has no file name or type, so the name comes from the
// end of the `uri` and the type falls back to JPEG.
test.each<[Partial<ImagePickerAsset>, object]>([
  [
    {fileName: 'IMG_1.JPG', mimeType: 'image/jpeg'},
    {...scaled, uri: 'file:///cache/scaled.jpeg', name: 'IMG_1.jpg', type: 'image/jpeg'},
  ],
  [
    {fileName: 'a.png', mimeType: 'image/png'},
    {...scaled, uri: 'file:///cache/scaled.png', name: 'a.png', type: 'image/png'},
  ],
  [
    {fileName: 'a.heic', mimeType: 'image/heic', ...bound},
    {...scaled, name: 'a.jpg', type: 'image/jpeg'},
  ],
  [
    {fileName: 'a', mimeType: 'image/gif'},
    {...kept, name: 'a.gif'},
  ],
  [bound, {...kept, name: '1.jpeg', type: 'image/jpeg'}],
  [
    {type: 'video', fileName: 'a.mp4'},
    {...kept, type: 'video/mp4'},
  ],
])('%j is picked as %j', async (asset, file) => {
  choose(asset)
  expect(await mediaPicker.fromGallery({kind: 'mixed', bound})).toMatchObject([
    {isNew: true, ...file},
  ])
})

test('an unreadable picture is told of, and does not take the others along', async () => {
  const onUnreadable = jest.fn()
  choose({fileName: 'a.jpg'}, {fileName: 'b.jpg'})
  // Throws only once, so `a.jpg` is lost and `b.jpg` goes through the usual mock.
  jest.mocked(ImageManipulator.manipulate).mockImplementationOnce(() => {
    throw new Error('Could not load the image')
  })
  const picked = await mediaPicker.fromGallery({limit: 5, bound, onUnreadable})
  expect(picked).toMatchObject([{name: 'b.jpg'}])
  expect(onUnreadable).toHaveBeenCalledTimes(1)
  expect(launchImageLibraryAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({allowsMultipleSelection: true, selectionLimit: 5}),
  )
})

test('a cancelled pick and a refused camera give no files, and the second is told of', async () => {
  jest.mocked(launchCameraAsync).mockRejectedValueOnce(new Error('User rejected permissions'))
  const onUnreadable = jest.fn()
  expect(await mediaPicker.fromGallery({onUnreadable})).toEqual([])
  expect(onUnreadable).not.toHaveBeenCalled()
  const onCameraFailed = jest.fn()
  // Only the first of these two launches rejects, so a count of 1 shows that a launch without an
  // error doesn't trigger the callback.
  expect(await mediaPicker.fromCamera({onCameraFailed})).toEqual([])
  expect(await mediaPicker.fromCamera({onCameraFailed})).toEqual([])
  expect(onCameraFailed).toHaveBeenCalledTimes(1)
})

test('a shot goes whole to the photos, and is handed over even when that fails', async () => {
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({canceled: false, assets: [large]})
  jest.mocked(saveToLibraryAsync).mockRejectedValueOnce(new Error('Missing permission'))

  expect(await mediaPicker.fromCamera({bound})).toMatchObject([scaled])
  // The original `uri` is saved, not that of the scaled picture returned above.
  expect(saveToLibraryAsync).toHaveBeenCalledWith(large.uri)
})
