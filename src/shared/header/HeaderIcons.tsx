/*
 * Draws the header's icon buttons from a table, in which each entry names its route, label, icon
 * and counters. The counts come from a shared cell, so the badges follow its changes. A press
 * opens the entry's screen for a member, and for a guest the sign-in, which receives the tab and
 * the screen to come back to.
 */
import {StyleSheet} from 'react-native'

import {toAddNumber} from '@/core/format/money'
import {aUserType} from '@/core/member/cells'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import type {PrevRoute} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aCounterNotification} from '@/shared/notifications/counters'
import type {Counters} from '@/shared/notifications/types'
import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge, labelWithCount} from '@/ui/feedback/CountBadge'
import {Icon} from '@/ui/picture/Icon'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Entry = {
  /**
   * Also part of the button's `testID`: "Cart" gives "headerCartTI". As it is the React key too, a
   * route may appear only once in a list.
   */
  route: 'Wishlist' | 'Cart' | 'Notification' | 'BurgerMenu'
  label: string
  icon: ImageKey
  /** The badge shows the sum of these counters. */
  counters: (keyof Counters)[]
}

/**
 * The order here is the order on the screen, from left to right.
 */
export const IconHeaderTimelineData: Entry[] = [
  {route: 'Wishlist', label: 'Wishlist', icon: 'iconHeartWhite', counters: ['counter_wishlist']},
  {route: 'Cart', label: 'Keranjang', icon: 'iconBuyWhite', counters: ['counter_cart']},
  {
    route: 'Notification',
    label: 'Notifikasi',
    icon: 'iconNotificationWhite',
    counters: ['counter_razur', 'counter_videdevo', 'counter_update'],
  },
]

/**
 * Built from the shorter list, so a change there shows up in both. The burger menu comes last and
 * has no counters to sum.
 */
export const IconHeaderProfileData: Entry[] = [
  ...IconHeaderTimelineData,
  {route: 'BurgerMenu', label: 'Menu', icon: 'iconMenu', counters: []},
]

export type HeaderIconsProps = {
  /** Adds the burger menu. */
  isProfile?: boolean
  /** The tab that a guest comes back to after signing in. */
  prevRoute?: Pick<PrevRoute, 'stack'>
}

/** The buttons for wishlist, cart and notifications. Guests have to sign in first. */
export function HeaderIcons({isProfile, prevRoute}: HeaderIconsProps) {
  const counters = useCellValue(aCounterNotification)

  function open(screen: Entry['route']) {
    // Read at the press and not with `useCellValue`, as the type has no effect on what is drawn.
    // The press then goes by the current type, even if it changed after the last render.
    if (readCell(aUserType).type !== 'guest') return pushRoute(screen)
    // A guest who presses the cart without a `prevRoute` takes along the stack "MarketplaceStack"
    // and the screen "Cart".
    openRoute('Signin', {prevRoute: {stack: prevRoute?.stack ?? 'MarketplaceStack', screen}})
  }

  return (
    <View row style={styles.group}>
      {(isProfile ? IconHeaderProfileData : IconHeaderTimelineData).map(entry => {
        // A counter can be a number, a text or missing, and the whole cell can be empty. `Number`
        // turns "3" into 3, and `|| 0` replaces the NaN of a missing counter, which would
        // otherwise spoil the sum. The result goes into both the label and the badge, so a screen
        // reader and the eye get the same count.
        const count = toAddNumber(...entry.counters.map(name => Number(counters?.[name]) || 0))
        return (
          <Pressable
            key={entry.route}
            testID={`header${entry.route}TI`}
            aria-label={labelWithCount(entry.label, count)}
            onPress={() => open(entry.route)}
            style={styles.button}
          >
            <Icon name={entry.icon} size={spacings.space20} />
            <CountBadge count={count} style={styles.badge} />
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  // The last icon ends where the screen's content ends. Its tap area reaches further.
  group: {paddingLeft: spacings.space6, marginRight: -spacings.space8},
  button: {paddingHorizontal: spacings.space8, paddingVertical: spacings.space14},
  badge: {top: spacings.space7, right: 0},
})
