import type {ReactNode} from 'react'

import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

import {SettingSaveButton} from '../SettingSaveButton'

/** The layout for settings that the server can't save: "Simpan" is always disabled. */
export function ToggleScreen({children}: {children: ReactNode}) {
  return (
    <Screen edges={['bottom']}>
      {children}
      <View backgroundColor={colors.backgroundProduct}>
        <SettingSaveButton disabled />
      </View>
    </Screen>
  )
}
