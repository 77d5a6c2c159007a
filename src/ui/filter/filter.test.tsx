/*
 * Checks the filter sheet, the whole list of a section, the data for the quick chips and the brand
 * dropdown through what a user sees and presses. Timers are fake, so the sheet's closing delay
 * passes only when a test calls `wait`.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native'

import {FilterDropdown} from '@/shared/filter/FilterDropdown'
import {useGetFilterData} from '@/shared/filter/useGetFilterData'

import {Filter} from './Filter'
import {FilterSectionList} from './FilterSectionList'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const press = (text: string) => fireEvent.press(screen.getByText(text))
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
const option = (text: string) => ({text, onPress: jest.fn()})

/**
 * Returns the log of the callbacks in the order they ran. Opening the sheet already writes one
 * "drop pending", so each expected log starts with it.
 */
async function openSheet() {
  const calls: string[] = []
  await render(
    <Filter
      modalFilterData={[]}
      onApply={() => calls.push('apply')}
      onReset={() => calls.push('reset')}
      onResetLocal={() => calls.push('drop pending')}
    />,
  )
  await press('Filter')
  return calls
}

test.each([
  ['Terapkan', 'apply'],
  ['Reset', 'reset'],
])('"%s" acts at once and closes the sheet half a second later', async (button, call) => {
  const calls = await openSheet()
  await press(button)
  // One millisecond short of the delay the sheet must still be there, and the next one closes it.
  await wait(499)
  expect(screen.getByText(button)).toBeOnTheScreen()
  await wait(1)
  expect(screen.queryByText(button)).toBeNull()
  expect(calls).toEqual(['drop pending', call])
})

test('dismissing the sheet drops the pending choices', async () => {
  const calls = await openSheet()
  await fireEvent.press(screen.getByTestId('ModalViewCloseTI'))
  expect(screen.queryByText('Terapkan')).toBeNull()
  // The first entry comes from opening the sheet, the second from closing it.
  expect(calls).toEqual(['drop pending', 'drop pending'])
})

describe('the whole list of a section', () => {
  const seventh = option('Ketujuh')
  // "Server" has no options, so its title must not appear among the sections.
  const sections = [
    {title: 'Brand', options: [option('Pertama')], moreOptions: [seventh]},
    {title: 'Server', options: []},
  ]

  test('takes a choice and returns to the sections', async () => {
    await render(<FilterSectionList modalFilterData={sections} />)
    expect(screen.queryByText('Server')).toBeNull()
    await press('Lihat Semua')
    expect(screen.getByText('Pilih Brand')).toBeOnTheScreen()
    await press('Ketujuh')
    expect(seventh.onPress).toHaveBeenCalledTimes(1)
    expect(screen.getByText('Pertama')).toBeOnTheScreen()
  })

  test('follows an owner that draws the title', async () => {
    // The mock only records the title. The test plays the owner itself and passes each new title
    // with `rerender`.
    const setTitle = jest.fn()
    const under = (title: string) => (
      <FilterSectionList
        modalFilterData={sections}
        customShowMoreTitle={title}
        customShowMore={setTitle}
      />
    )
    await render(under('Filter'))
    await press('Lihat Semua')
    expect(setTitle).toHaveBeenCalledWith('Brand')

    await screen.rerender(under('Brand'))
    expect(screen.getByText('Ketujuh')).toBeOnTheScreen()
    expect(screen.queryByText('Pilih Brand')).toBeNull()
    // The list still remembers "Brand" as its open section here, so it is the title "Filter" alone
    // that brings the sections back.
    await screen.rerender(under('Filter'))
    expect(screen.getByText('Pertama')).toBeOnTheScreen()
  })
})

// Each row gives the number of entries, the chosen id, the expected chips with the chosen one in
// brackets, and the length of the whole list. Five entries all fit as chips, so the whole list is
// empty. With seven, the first five are chips, and a chosen 6 moves to the front and pushes out 5.
test.each([
  [5, '5', '1 2 3 4 [5]', 0],
  [7, '0', '1 2 3 4 5', 7],
  [7, '2', '1 [2] 3 4 5', 7],
  [7, '6', '[6] 1 2 3 4', 7],
])('%i entries with %s chosen give the chips %s', async (length, id, chips, wholeLength) => {
  const list = Array.from({length}, (_, index) => ({id: `${index + 1}`, name: `${index + 1}`}))
  const onSelect = jest.fn()
  const {result} = await renderHook(() => useGetFilterData(list, {id, name: id}, onSelect))
  const {chipsData, data} = result.current

  expect(chipsData.map(({text, selected}) => (selected ? `[${text}]` : text)).join(' ')).toBe(chips)
  expect(data).toHaveLength(wholeLength)
  for (const chip of chipsData) {
    chip.onPress()
    // Pressing the chosen chip selects "0", which stands for all, and so clears the filter.
    // Pressing another selects its own id.
    expect(onSelect.mock.lastCall[0].id).toBe(chip.selected ? '0' : chip.text)
  }
})

test('the dropdown ticks "all" when nothing is chosen, and hands a brand back as it is', async () => {
  // The brand shares the id "0" with the entry for all. `getByRole` fails on two matches, so the
  // test also proves that the brand is not ticked.
  const brand = {id: '0', brand_id: '5', brand_name: 'Arena Naga'}
  const onPressItem = jest.fn()
  await render(
    <FilterDropdown
      show
      setShow={jest.fn()}
      nameDropdown="Brand"
      selectedId=""
      listData={[{id: '0', name: 'Semua Brand'}, brand]}
      onPressItem={onPressItem}
    />,
  )
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent('Semua Brand')
  await press('Arena Naga')
  expect(onPressItem).toHaveBeenCalledWith(brand)
})
