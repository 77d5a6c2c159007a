import {useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react'
import {Keyboard, StyleSheet, TextInput} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {useIsLocked} from '../form/LockedFields'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {CodeCell} from './CodeCell'
import {onEnter} from './enterKey'

export const CODE_LENGTH = 6

export type CodeCellsHandle = {focus: () => void; blur: () => void}

type Props = {
  value: string
  onChangeText: (code: string) => void
  /** Draws dots in place of the digits. */
  secure?: boolean
  hasError?: boolean
  /** What screen readers call the input. */
  label?: string
  /** Called when Enter is pressed. */
  onSubmit?: () => void
  testID?: string
  ref?: Ref<CodeCellsHandle>
}

/** Six boxes for a PIN or an emailed code. One invisible input over them takes what is typed. */
export function CodeCells({
  value,
  onChangeText,
  secure = false,
  hasError,
  label = 'Kode',
  onSubmit,
  testID = 'codeInputTI',
  ref,
}: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const [isFocused, setFocused] = useState(false)

  function focus() {
    // The back key hides the keyboard but leaves the focus, and only a new focus opens the keyboard
    // again.
    if (!Keyboard.isVisible()) input.current?.blur()
    input.current?.focus()
  }

  useImperativeHandle(ref, () => ({focus, blur: () => input.current?.blur()}))

  // `maxLength` would cut off the last digit of a pasted "123 456", so the length is cut here.
  function changeText(text: string) {
    const code = text.replace(/\D/g, '').slice(0, CODE_LENGTH)
    onChangeText(code)
    if (code.length === CODE_LENGTH) input.current?.blur()
  }

  function retypeFrom(place: number) {
    if (place < value.length) onChangeText(value.slice(0, place))
    focus()
  }

  return (
    <View row alignSelf="center" gap={spacings.space10}>
      <TextInput
        ref={input}
        testID={testID}
        aria-label={label}
        value={value}
        onChangeText={changeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onSubmitEditing={onEnter(() => onSubmit?.())}
        readOnly={useIsLocked()}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        secureTextEntry={secure}
        caretHidden
        style={styles.hidden}
      />
      {Array.from({length: CODE_LENGTH}, (_, place) => (
        <PressArea
          key={place}
          testID="codeCellTI"
          role="none"
          accessible={false}
          tabIndex={-1}
          onPress={() => retypeFrom(place)}
        >
          <CodeCell
            digit={value[place]}
            hasCaret={isFocused && place === value.length}
            isSecure={secure}
            color={hasError ? colors.red : colors.primary}
          />
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // Android's screen reader skips what is fully transparent.
  hidden: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    opacity: 0.01,
    color: colors.transparent,
  },
})
