/*
 * Feeds values as a server might send them to the shapes and compares what `read` gives back.
 * Undefined means that the value as a whole doesn't fit; otherwise spoiled parts have been
 * replaced by fallbacks or left out.
 */
import {
  either,
  flag,
  id,
  list,
  number,
  oneOf,
  optional,
  record,
  text,
  yesNo,
  type Shape,
} from './shape'

const row = record({id, name: text, tags: list(text), owner: optional(record({id})), isNew: flag})
/**
 * For `{type: 'b', n: 1}`, the first record fails at `type`, which has no fallback, so the second
 * one reads `n` as "1".
 */
const kinds = either(record({type: oneOf('a'), n: number}), record({type: oneOf('b'), n: text}))

test.each<[string, Shape<unknown>, unknown, unknown]>([
  ['a text for a list', list(row), '', undefined],
  ['a list for a record', row, [{id: '1'}], undefined],
  ['an empty record', record({name: text}), {}, undefined],
  ['rows without an id', list(record({id})), [null, 'x', {id: null}, {id: 0}], [{id: '0'}]],
  [
    'spoiled fields',
    row,
    {id: 7, name: null, tags: {0: 'a'}, owner: [], isNew: 1, other: null},
    {id: '7', name: '', tags: [], isNew: 1, other: null},
  ],
  ['numbers', list(record({n: number})), [{n: '1.5'}, {n: 'x'}], [{n: 1.5}, {n: 0}]],
  [
    'a yes and a no',
    list(yesNo),
    [true, 1, '1', false, 0, '0', 'false', '', null],
    [true, true, true, false, false, false, false, false, false],
  ],
  ['kinds', list(kinds), [{type: 'b', n: 1}, {type: 'c'}], [{type: 'b', n: '1'}]],
])('%s', (_, shape, sent, shaped) => {
  // `toEqual` ignores undefined fields, so the unreadable `owner` needs no entry in the expected
  // record.
  expect(shape.read(sent)).toEqual(shaped)
})
