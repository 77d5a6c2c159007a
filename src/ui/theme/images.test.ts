import {globSync} from 'node:fs'

import {images} from './images'

const files = globSync('assets/{icons,illustrations,compressedIllustrations,layouts}/*.png')

test('every picture file has a key', () => {
  const references = Object.values(images).filter(Boolean)

  expect(new Set(references).size).toBe(files.length)
})

test('no two files become the same Android resource', () => {
  // The bundler names a resource after the path, in lower case and without its punctuation.
  const names = files.map(file => file.toLowerCase().replace(/[^a-z0-9_/]/g, ''))

  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([])
})
