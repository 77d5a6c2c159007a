/*
 * Plays a field that formats amounts: the digits from `useCleaning` are formatted, stored and
 * handed back as `value`. Every render is recorded with its caret, so a passing frame with a wrong
 * text or caret would fail too.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useState} from 'react'
import type {TextInputChangeEvent} from 'react-native'

import {amountDigits, thousandSeparator} from '@/core/format/money'

import {useCleaning} from './useCleaning'

/**
 * Holds just the end of the selection, where the caret is.
 */
const event = (end: number) => ({nativeEvent: {selection: {end}}}) as TextInputChangeEvent

// "|" is the caret.
test.each([
  {is: '100.000', typed: '125|00.000', shows: '12.5|00.000'},
  {is: '100.000', typed: '15|00.000', shows: '1.5|00.000'},
  {is: '1.500', typed: '1|500', shows: '1|.500'},
  {is: '', typed: 'Rp1.000.000,00|', shows: '1.000.000|'},
  {is: '12.345.678', typed: '12.39|45.678', shows: '12.3|45.678'},
  {is: '1.000', typed: '123456789|', shows: '12.345.678|'},
  {is: '1.234.567.890', typed: '1.234.567.8|0', shows: '123.456.78|0'},
])('$typed is shown as $shows', async ({is, typed, shows}) => {
  const renders: string[] = []
  const {result} = await renderHook(() => {
    const [value, setValue] = useState(is)
    // An empty text stays empty, since `Number('')` would give 0.
    const onChangeText = (digits: string) => setValue(digits && thousandSeparator(Number(digits)))
    // The limit of 8 counts digits, not dots: "123456789" loses its 9. In the last row the old
    // value has ten digits, so nine may stay.
    const cleaning = useCleaning({clean: amountDigits, value, maxLength: 8, onChangeText})
    const place = cleaning?.selection?.start
    renders.push(place === undefined ? value : `${value.slice(0, place)}|${value.slice(place)}`)
    return cleaning
  })

  // `onChange` comes first, because `onChangeText` cuts the text at the caret it has stored.
  await act(() => {
    result.current?.onChange(event(typed.indexOf('|')))
    result.current?.onChangeText(typed.replace('|', ''))
  })

  // The caret comes together with the new text, and is then free.
  expect(renders).toEqual([is, shows, shows.replace('|', '')])
})
