import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'

import {goBack} from '@/core/navigation/openRoute'

import {HeaderBackButton} from '../header/HeaderBackButton'
import {colors} from '../theme/colors'
import {HeaderTitle} from './HeaderTitle'

const options: NativeStackNavigationOptions = {
  gestureEnabled: true,
  animation: 'fade_from_bottom',
  headerShadowVisible: false,
  headerBackVisible: false,
  headerTitleAlign: 'center',
  headerLeft: () => <HeaderBackButton onPress={goBack} />,
  headerTitle: ({children}) => <HeaderTitle>{children}</HeaderTitle>,
  headerStyle: {backgroundColor: colors.background},
  contentStyle: {backgroundColor: colors.background},
}

/** The default `screenOptions` of every stack: one header, one back rule, one transition. */
export const headerNavigatorStyle = () => options
