/*
 * Puts a reload button inside the scroll view that it gets as `children`, so the button scrolls
 * along with the content. The scroll view is cloned with its own props, and only its children
 * change.
 */
import {cloneElement, type PropsWithChildren, type ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Spinner} from '../feedback/Spinner'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import type {PullToRefreshProps} from './PullToRefresh'

/** A button above the content, since browsers have no pull to refresh. */
export function PullToRefresh({refreshing, onRefresh, inverted, children}: PullToRefreshProps) {
  const scrollView = children as ReactElement<PropsWithChildren>

  // Disabled while `refreshing`, so a second press can't start another reload.
  const line = (
    <Pressable
      testID="refreshTI"
      aria-label="Muat ulang"
      aria-busy={refreshing}
      disabled={refreshing}
      onPress={() => onRefresh()}
      style={[styles.line, inverted && styles.upright]}
    >
      {refreshing ? (
        <Spinner inline size={spacings.space12} />
      ) : (
        <Icon name="iconReload" size={spacings.space12} color={colors.darkGrey} />
      )}
      <Text type="fs14fw500DarkGrey">Muat ulang</Text>
    </Pressable>
  )

  // Children passed to `cloneElement` replace the old ones, so the content has to be handed over
  // again beside the button.
  const content = scrollView.props.children
  // An inverted list is drawn upside down, so its last child appears at the top.
  return inverted
    ? cloneElement(scrollView, undefined, content, line)
    : cloneElement(scrollView, undefined, line, content)
}

/**
 * `upright` flips the button a second time, which cancels the flip of the inverted list and keeps
 * its text readable.
 */
const styles = StyleSheet.create({
  upright: {transform: [{scaleY: -1}]},
  line: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacings.space4,
    height: spacings.space24,
    marginBottom: spacings.space8,
    paddingHorizontal: spacings.space16,
  },
})
