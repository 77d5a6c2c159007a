import type {ReactNode} from 'react'

import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

import {SettingSaveButton} from '../SettingSaveButton'

/** The frame of the settings that the server cannot store, so "Simpan" stays disabled. */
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
