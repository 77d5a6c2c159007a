import {cloneElement, type PropsWithChildren, type ReactElement} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import type {PullToRefreshProps} from './PullToRefresh'

/** A browser has no pull. In its place a slim line leads the content, and scrolls away with it. */
export function PullToRefresh({refreshing, onRefresh, inverted, children}: PullToRefreshProps) {
  const scrollView = children as ReactElement<PropsWithChildren>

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
        <ActivityIndicator size={spacings.space12} color={colors.primary} />
      ) : (
        <Icon name="iconReload" size={spacings.space12} color={colors.darkGrey} />
      )}
      <Text type="fs14fw500DarkGrey">Muat ulang</Text>
    </Pressable>
  )

  return cloneElement(scrollView, undefined, line, scrollView.props.children)
}

const styles = StyleSheet.create({
  upright: {transform: [{scaleY: -1}]},
  line: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacings.space4,
    height: spacings.space24,
    paddingHorizontal: spacings.space16,
  },
})
