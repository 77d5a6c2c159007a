/*
 * Checks the phrase for no name, one, two and several.
 */
import {joinNames} from './rules'

test.each([
  [[], ''],
  [['A'], 'A'],
  [['A', 'B'], 'A dan B'],
  [['A', 'B', 'C', 'D'], 'A, B, C dan D'],
])('%j reads "%s"', (names, line) => expect(joinNames(names)).toBe(line))
