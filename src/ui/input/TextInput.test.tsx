/*
 * Checks how a text field hides a password, when it reports what was typed, and that it refuses
 * text while disabled or locked by the form around it.
 */
import {fireEvent, render, screen, userEvent} from '@testing-library/react-native'

import {LockedFields} from '../form/LockedFields'
import {TextInput} from './TextInput'

const field = () => screen.getByTestId('customTextInput')

test('the eye shows a password and hides it again', async () => {
  await render(<TextInput secureTextEntry />)
  for (const isHidden of [true, false, true]) {
    expect(field()).toHaveProp('secureTextEntry', isHidden)
    await fireEvent.press(screen.getByTestId('passwordViewerTI'))
  }
})

test('leaving the field reports what was typed, once, also when it was emptied', async () => {
  const onKeyUp = jest.fn()
  await render(<TextInput defaultValue="lama" onKeyUp={onKeyUp} />)

  // Nothing has been typed yet, so this blur reports nothing, not even the default value.
  await fireEvent(field(), 'blur')
  await fireEvent.changeText(field(), 'ba')
  await fireEvent.changeText(field(), 'baru')
  await fireEvent(field(), 'blur')
  // The blur before it cleared the remembered text, so this one has nothing to report.
  await fireEvent(field(), 'blur')
  // An empty text still counts as typed, since only null means that nothing was.
  await fireEvent.changeText(field(), '')
  await fireEvent(field(), 'blur')

  expect(onKeyUp.mock.calls).toEqual([['baru'], ['']])
})

test.each([
  {disabled: true, isSaving: false},
  {disabled: false, isSaving: true},
])('a field takes no text with %j', async ({disabled, isSaving}) => {
  const onChangeText = jest.fn()
  await render(
    <LockedFields when={isSaving}>
      <TextInput label="Nama" isMandatory disabled={disabled} onChangeText={onChangeText} />
    </LockedFields>,
  )

  await userEvent.type(screen.getByLabelText('Nama'), 'Budi')

  // The label holds two spaces before the star, which the query reads as one.
  expect(screen.getByText('Nama *')).toBeVisible()
  expect(onChangeText).not.toHaveBeenCalled()
})
