import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'

import {goBack} from '@/core/navigation/openRoute'

import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {HeaderBackButton} from './HeaderBackButton'
import {HeaderTitle} from './HeaderTitle'

/** Keeps the header's buttons away from the edges in a browser. A phone does this by itself. */
const BROWSER_INSETS = {
  headerLeftContainerStyle: {paddingLeft: spacings.space16},
  headerRightContainerStyle: {paddingRight: spacings.space16},
}

const options: NativeStackNavigationOptions = {
  ...BROWSER_INSETS,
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

/** The default `screenOptions` of every stack. */
export const headerNavigatorStyle = () => options
