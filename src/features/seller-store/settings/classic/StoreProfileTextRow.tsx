import {useEffect, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {RowInput} from './RowInput'
import {rowStyles} from './rowStyles'

type Props = {
  title: string
  value: string
  onChangeValue?: (value: string) => void
  disabled?: boolean
  /** The beginning of a URL, drawn in front of the value. */
  preText?: string
}

/** A long value is cut short until the row is touched. */
export function StoreProfileTextRow({title, value, onChangeValue, disabled, preText}: Props) {
  const input = useRef<TextInputHandle>(null)
  const [isEditing, setEditing] = useState(false)
  const limit = preText ? 15 : 25
  const shown = isEditing || value.length <= limit ? value : `${value.slice(0, limit)}...`

  const edit = () => setEditing(true)
  // By now the field shows the whole value, so the browser scrolls to its end.
  useEffect(() => {
    if (isEditing) input.current?.focus()
  }, [isEditing])

  if (disabled) {
    return (
      <PressArea onPress={() => setEditing(!isEditing)} style={[rowStyles.card, rowStyles.line]}>
        <Text type="fs16fw600White">{title}</Text>
        <Text wrap right type="fs14fw500White" verticalSpace="l">
          <Text type="fs14fw500DarkGrey">{preText?.replace('https://', '')}</Text>
          {shown}
        </Text>
        <Icon name="iconLock" size={spacings.space18} color={colors.primaryPurple} />
      </PressArea>
    )
  }

  return (
    <View style={[rowStyles.card, rowStyles.line]}>
      <Text type="fs16fw600White">{title}</Text>
      <View flex alignSelf="stretch">
        <RowInput
          ref={input}
          title={title}
          value={shown}
          onChangeText={onChangeValue}
          onFocus={edit}
          onBlur={() => setEditing(false)}
          style={styles.input}
        />
        {/* The letters move when the whole value appears, so the caret goes to its end. */}
        {shown !== value && (
          <PressArea
            role="none"
            accessible={false}
            tabIndex={-1}
            onPress={edit}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <EditPencil title={title} onPress={edit} />
    </View>
  )
}

export function EditPencil({title, onPress}: {title: string; onPress: () => void}) {
  return (
    <PressArea aria-label={`Ubah ${title}`} hitSlop={spacings.space12} onPress={onPress}>
      <Icon name="iconEdit" size={spacings.space18} color={colors.primaryPurple} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  input: {flex: 1, minWidth: 0, textAlign: 'right'},
})
