import {composeImageMeta, composeImageObject, validateImageFormat} from './files'

test.each([
  [
    {assets: [{uri: 'file:///a', fileName: 'a.png'}]},
    {uri: 'file:///a', name: 'a.png', type: 'image/jpeg'},
  ],
  [{assets: null}, {uri: '', name: '', type: 'image/jpeg'}],
  [{canceled: true}, {uri: '', name: '', type: ''}],
])('the picker result %j is uploaded as %j', (result, file) => {
  expect(composeImageObject(result)).toEqual(file)
})

test('a local file is named after the end of its address', () => {
  expect(composeImageMeta('file:///cache/foto.jpg').name).toBe('foto.jpg')
})

test.each([
  ['a.jpeg', true],
  ['a.PNG', false],
  ['a.png.exe', false],
  [undefined, false],
])('validateImageFormat(%p) is %p', (name, isImage) =>
  expect(validateImageFormat(name)).toBe(isImage),
)
