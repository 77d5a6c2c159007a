/*
 * Drives `useMentions` in a drawn field by firing the events that a phone would send. `Field`
 * keeps the markup in its own state, so a change comes back to the hook as its next `value`. The
 * tests then read the markup, the selection forced on the field and the requests for members.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {Text, TextInput} from 'react-native'

import {TIMELINE_SEARCH_PROFILE} from '@/core/api/endpoints'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {colors} from '@/ui/theme/colors'

import {MentionSuggestions} from './MentionSuggestions'
import {useMentions} from './useMentions'

const sandbox = setUpSandbox()
const SARI = '{@}[sari.wulandari](8)'

function Field({start}: {start: string}) {
  const [value, onChange] = useState(start)
  const {textInputProps, triggers} = useMentions({value, onChange})
  return (
    <>
      <TextInput testID="fieldTI" {...textInputProps} />
      <MentionSuggestions {...triggers.mention} />
      <Text testID="markupTI">{value}</Text>
    </>
  )
}

const field = () => screen.getByTestId('fieldTI')
const select = (start: number, end = start) =>
  fireEvent(field(), 'selectionChange', {nativeEvent: {selection: {start, end}}})

// The keyword ends at 11. The chosen name takes 15 characters from 4, so the forced caret is 19,
// and reporting 19 back releases it.
test('a member is chosen in the middle of a text, and typing goes on behind them', async () => {
  signInAs('buyer')
  await render(<Field start="Hai  apa kabar" />)

  await fireEvent.changeText(field(), 'Hai @sari.w apa kabar')
  await select(11)
  await fireEvent.press(await screen.findByText('Sari Wulandari'))
  await select(19)

  expect(screen.getByTestId('markupTI')).toHaveTextContent(`Hai ${SARI} apa kabar`)
  expect(screen.getByText('@sari.wulandari')).toHaveStyle({color: colors.primary})
  expect(field().props.selection).toBeUndefined()
  expect(screen.queryByTestId('mentionSuggestionsTI')).toBeNull()
  expect(sandbox.requestsTo(TIMELINE_SEARCH_PROFILE).map(({query}) => query)).toEqual([
    {page: '1', limit: '15', search: 'sari.w', is_username: 'true'},
  ])
})

// Position 8 lies inside the mention, which spans 4 to 19. Once the field has reported that whole
// range, the next caret is taken as it comes.
test('a tap into a mention selects all of it, and the caret can leave it again', async () => {
  await render(<Field start={`Hai ${SARI}`} />)

  await select(8)
  expect(field().props.selection).toEqual({start: 4, end: 19})

  await select(4, 19)
  await select(19)
  expect(field().props.selection).toBeUndefined()
})

test.each([
  ['a letter before a mention', 'x@sari.wulandari apa kabar', 1, undefined],
  ['a backspace behind one', '@sari.wulandar apa kabar', 14, {start: 0, end: 0}],
])('%s selects no words when text and caret come at once', async (_, typed, caret, forced) => {
  await render(<Field start={`${SARI} apa kabar`} />)
  // Both handlers are taken from one render, so the caret is handled with the text from before the
  // typing. There, 1 and 14 lie inside the mention and would select it. The backspace removes the
  // mention, which forces the caret to 0 instead.
  const {onChangeText, onSelectionChange} = field().props

  await act(() => {
    onChangeText(typed)
    onSelectionChange({nativeEvent: {selection: {start: caret, end: caret}}})
  })
  expect(field().props.selection).toEqual(forced)
})
