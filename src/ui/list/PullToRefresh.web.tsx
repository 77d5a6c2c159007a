import {useEffect, useRef, useState, type ComponentRef} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'
import type {PullToRefreshProps} from './PullToRefresh'

const NEAR_TOP_PX = 48

/** A browser has no pull: where one would be possible, a small button floats over the corner. */
export function PullToRefresh({refreshing, onRefresh, children}: PullToRefreshProps) {
  const {wrapper, isNearTop} = useIsNearTop()

  return (
    <View ref={wrapper} size="plain" style={styles.aroundScrollView}>
      {children}
      <Pressable
        testID="refreshTI"
        aria-label="Muat ulang"
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={() => onRefresh()}
        style={[styles.button, !isNearTop && styles.away]}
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

function useIsNearTop() {
  const wrapper = useRef<ComponentRef<typeof View>>(null)
  const [isNearTop, setIsNearTop] = useState(true)

  useEffect(() => {
    const scrollView = (wrapper.current as unknown as HTMLElement).firstElementChild
    const follow = () => setIsNearTop((scrollView?.scrollTop ?? 0) < NEAR_TOP_PX)
    scrollView?.addEventListener('scroll', follow, {passive: true})
    return () => scrollView?.removeEventListener('scroll', follow)
  }, [])

  return {wrapper, isNearTop}
}

const styles = StyleSheet.create({
  aroundScrollView: {flexGrow: 1, flexShrink: 1},
  away: {display: 'none'},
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
