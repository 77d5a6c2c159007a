/*
 * Overrides four colours of React Navigation's default theme; the rest, such as `card` and
 * `border`, stays.
 */
import {DefaultTheme, type Theme} from '@react-navigation/native'

import {colors} from '@/ui/theme/colors'

export const theme: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    text: colors.black,
    background: colors.white,
    primary: colors.primary,
    notification: colors.primary,
  },
}
