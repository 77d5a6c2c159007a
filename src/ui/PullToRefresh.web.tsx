/*
 * Wraps a scroll view and lays a refresh button over its lower left corner. The parent owns
 * `refreshing`: a press only calls `onRefresh`, and the button changes when the parent passes the
 * new value.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Icon} from './Icon'
import {Pressable} from './Pressable'
import type {PullToRefreshProps} from './PullToRefresh'
import {colors} from './theme/colors'
import {radius, spacings} from './theme/metrics'
import {View} from './View'

/** A browser has no pull: a small button floats over the corner of the scroll view instead. */
export function PullToRefresh({refreshing, onRefresh, children}: PullToRefreshProps) {
  // While `refreshing` is true the button is disabled and shows a spinner, so no second refresh
  // can be asked for here. The button comes after `children`, which draws it on top of them.
  return (
    <View size="plain" style={styles.aroundScrollView}>
      {children}
      <Pressable
        testID="refreshTI"
        aria-label="Muat ulang"
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={() => onRefresh()}
        style={styles.button}
      >
        {refreshing ? (
          <ActivityIndicator size={spacings.space16} color={colors.primary} />
        ) : (
          <Icon name="iconReplay" size={spacings.space16} color={colors.darkGrey} />
        )}
      </Pressable>
    </View>
  )
}

/**
 * The wrapper takes the free height of its parent, and the button's `left` and `bottom` are
 * measured from the wrapper.
 */
const styles = StyleSheet.create({
  aroundScrollView: {flexGrow: 1, flexShrink: 1},
  button: {
    position: 'absolute',
    left: spacings.space8,
    bottom: spacings.space8,
    width: spacings.space32,
    height: spacings.space32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round16,
    borderWidth: 1,
    borderColor: colors.textField,
    backgroundColor: colors.backgroundCard,
  },
})
