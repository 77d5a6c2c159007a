/*
 * Gives "Simpan" one look on the setting screens: the props are spread last, but their type admits
 * just three, so callers can't replace the text or the style.
 */
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'

type Props = Pick<ComponentProps<typeof Button>, 'disabled' | 'loading' | 'onPress'>

export function SettingSaveButton(props: Props) {
  return <Button preset="button50activesuccess" text="Simpan" style={styles.save} {...props} />
}

const styles = StyleSheet.create({
  save: {width: '95%', alignSelf: 'center', marginVertical: spacings.space12},
})
