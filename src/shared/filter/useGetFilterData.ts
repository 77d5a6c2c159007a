/*
 * Turns a list of choices into chips: at most five for the short row, and the full list in `data`
 * when the row can't hold it.
 */
import type {FilterChoice, FilterOption} from '@/ui/filter/types'

const CHIP_LIMIT = 5
const ALL = {id: '0', name: 'Semua Brand'}

export function useGetFilterData<Entry extends FilterChoice>(
  list: readonly Entry[],
  selected: FilterChoice,
  onSelect: (entry: Entry | typeof ALL) => void,
): {data: FilterOption[]; chipsData: FilterOption[]} {
  const chips = list.map(entry => ({
    text: entry.name ?? '',
    iconLeft: null,
    selected: entry.id === selected.id,
    // Pressing the chosen chip again takes the choice back by selecting `ALL`.
    onPress: () => onSelect(entry.id === selected.id ? ALL : entry),
  }))
  if (chips.length <= CHIP_LIMIT) return {data: [], chipsData: chips}

  const first = chips.slice(0, CHIP_LIMIT)
  if (selected.id === ALL.id || first.some(chip => chip.selected)) {
    return {data: chips, chipsData: first}
  }

  // The chosen entry isn't among the first five. It is put before them, and the fifth is left out.
  const chosen = {
    text: selected.name ?? '',
    iconLeft: null,
    selected: true,
    onPress: () => onSelect(ALL),
  }
  // With the entries A to G and F chosen, the row is F, A, B, C, D, and still has five chips.
  return {data: chips, chipsData: [chosen, ...first.slice(0, -1)]}
}
