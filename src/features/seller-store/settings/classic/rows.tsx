/*
 * Draws the classic form's rows for the photo, the description, the cover and the open or closed
 * status. The rows keep no form values of their own: they show what the parent passes in and
 * report a press or a change through a callback, so a change becomes visible only when the parent
 * renders again with the new value. They share the card look of `rowStyles`, apart from the photo
 * row, which has no card.
 */
import {useRef} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ToggleSwitch} from '@/ui/buttons/ToggleSwitch'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {RowInput} from './RowInput'
import {rowStyles} from './rowStyles'
import {EditPencil} from './StoreProfileTextRow'

export function StoreProfilePhotoPicker({source, onPress}: {source: string; onPress: () => void}) {
  // An empty `source` must end as null. With `source && ...` the empty string itself would become
  // a child of the view, and React Native accepts text only inside a text component.
  return (
    <View row alignItems="center" gap={spacings.space16}>
      <View style={[styles.picture, styles.photo]}>
        {source ? <Image source={{uri: source}} resizeMode="contain" /> : null}
      </View>
      <View flex alignItems="flex-start" gap={spacings.space4}>
        <PictureAction text="Ubah Foto Profil" onPress={onPress} />
        <Text type="fs12fw500DarkGrey">Maks. 2MB .PNG / .JPG</Text>
      </View>
    </View>
  )
}

type MultilineProps = {title: string; value: string; onChangeValue: (value: string) => void}

export function StoreProfileMultilineRow({title, value, onChangeValue}: MultilineProps) {
  // Lets the pencil, which sits outside the field, move the focus into it. `RowInput` hands this
  // ref to its caret hook, so it must pass through there and not be set elsewhere.
  const input = useRef<TextInputHandle>(null)

  return (
    <View style={rowStyles.card}>
      <View separatorDarkGrey style={rowStyles.line}>
        <Text type="fs16fw600White">{title}</Text>
        <EditPencil title={title} onPress={() => input.current?.focus()} />
      </View>
      <RowInput
        ref={input}
        multiline
        title={title}
        value={value}
        onChangeText={onChangeValue}
        style={styles.multiline}
      />
    </View>
  )
}

type CoverProps = {title: string; photoURL: string; onPress: () => void}

export function StoreProfileCoverPicker({title, photoURL, onPress}: CoverProps) {
  // The box has a height but no width, so it spans the card. `cover` fills it and may crop the
  // picture, whereas the square profile photo uses `contain` and shows the whole picture.
  return (
    <View style={rowStyles.card}>
      <View separatorDarkGrey style={rowStyles.line}>
        <Text type="fs16fw600White">{title}</Text>
      </View>
      <View style={[styles.picture, styles.cover]}>
        {photoURL ? <Image source={{uri: photoURL}} resizeMode="cover" /> : null}
      </View>
      <View style={rowStyles.line}>
        <PictureAction text="Ganti Gambar" onPress={onPress} />
        <Text type="fs12fw500DarkGrey">Max 2MB .PNG / .JPG</Text>
      </View>
    </View>
  )
}

type StatusProps = {isOn: boolean; toggle: (isOn: boolean) => void}

/**
 * The visible title is a separate text, so the switch gets the same words as its own label.
 */
export function StoreStatusToggleRow({isOn, toggle}: StatusProps) {
  return (
    <View style={[rowStyles.card, rowStyles.line]}>
      <Text type="fs16fw600White">Status Toko Anda</Text>
      <ToggleSwitch label="Status Toko Anda" isOn={isOn} toggle={toggle} />
    </View>
  )
}

/**
 * The text alone is a small target, so `hitSlop` extends the area that reacts to a press.
 */
function PictureAction({text, onPress}: {text: string; onPress: () => void}) {
  return (
    <Pressable hitSlop={spacings.space12} onPress={onPress}>
      <Text type="fs16fw700Primary">{text}</Text>
    </Pressable>
  )
}

/**
 * `overflow: 'hidden'` clips a picture to the rounded corners. The description field has a minimum
 * and a maximum height to grow between, and `textAlignVertical` keeps its text at the top on
 * Android, where it would otherwise be centred.
 */
const styles = StyleSheet.create({
  picture: {
    overflow: 'hidden',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  photo: {width: spacings.space120, height: spacings.space120},
  cover: {height: spacings.space120, marginTop: spacings.space12},
  multiline: {
    minHeight: spacings.space80,
    maxHeight: spacings.space150,
    paddingVertical: spacings.space10,
    textAlignVertical: 'top',
  },
})
