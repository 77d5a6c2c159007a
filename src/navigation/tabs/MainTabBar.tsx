/*
 * Draws the main tab bar from `mainTabs` and the navigator's state. A press goes through `select`,
 * which announces it to the navigator before switching tabs. The bar stays mounted when it is
 * hidden, and whether it shows depends on the keyboard, the membership and the route that is
 * focused inside the selected tab.
 */
import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {getFocusedRouteNameFromRoute} from '@react-navigation/native'
import {StyleSheet} from 'react-native'

import {useIsKeyboardOpen} from '@/platform/keyboard/keyboard'
import {aProfileData, sIsMember} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {labelWithCount} from '@/ui/feedback/CountBadge'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ChatTabBadge, useUnreadChats} from './ChatTabBadge'
import {mainTabs, showsTabBar, type MainTab} from './tabTable'

const ICON_SIZE = spacings.space22

/** Hidden while the keyboard is open, and on most screens that are opened within a tab. */
export function MainTabBar({state, navigation, insets}: BottomTabBarProps) {
  const isKeyboardOpen = useIsKeyboardOpen()
  const isMember = useCellValue(sIsMember)
  const unreadChats = useUnreadChats()
  const selected = state.routes[state.index]
  // Finds the tab by position, as `select` does, so `mainTabs` must keep the order of the
  // navigator's routes. A guest in a members' tab sees the sign-in form, so the bar stays whatever
  // route lies beneath it.
  const showsSignIn = !isMember && mainTabs[state.index]?.isForMembers
  // The focused name is undefined while the tab's own navigator has no state yet, for instance
  // before it is first opened.
  const isShown = showsSignIn || showsTabBar(selected && getFocusedRouteNameFromRoute(selected))

  function select(index: number) {
    const route = state.routes[index]
    if (!route) return
    // Sent for the selected tab as well, because a native stack inside it listens for this event
    // to return to its first screen. A listener may also prevent the switch.
    const press = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true})
    if (route !== selected && !press.defaultPrevented) navigation.navigate(route.name)
  }

  return (
    <View
      row
      role="tablist"
      style={[
        styles.bar,
        {paddingBottom: insets.bottom},
        (isKeyboardOpen || !isShown) && styles.hidden,
      ]}
    >
      {mainTabs.map((tab, index) => {
        // The other tabs get 0, which leaves out their badge.
        const unreadCount = tab.name === 'ChatStack' ? unreadChats : 0
        return (
          <PressArea
            key={tab.name}
            role="tab"
            aria-label={labelWithCount(tab.label, unreadCount)}
            aria-selected={index === state.index}
            onPress={() => select(index)}
            style={styles.tab}
          >
            <TabFace tab={tab} isFocused={index === state.index} unreadCount={unreadCount} />
          </PressArea>
        )
      })}
    </View>
  )
}

type FaceProps = {tab: MainTab; isFocused: boolean; unreadCount: number}

/**
 * A tab without `icons` shows the member's photo instead.
 */
function TabFace({tab: {label, icons}, isFocused, unreadCount}: FaceProps) {
  return (
    <>
      <View>
        {icons ? (
          <Icon name={isFocused ? icons.focused : icons.unfocused} size={ICON_SIZE} />
        ) : (
          <OwnPhoto />
        )}
        <ChatTabBadge count={unreadCount} />
      </View>
      {/* Five names share the phone's width: a larger text size would cut the longest. */}
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        type={isFocused ? 'fs14fw700PrimaryBlue' : 'fs14fw400Black50'}
      >
        {label}
      </Text>
    </>
  )
}

/**
 * Checks the membership as well as the photo, so a guest gets the default avatar even while
 * profile data remains in the cell. An empty photo text counts as none.
 */
function OwnPhoto() {
  const isMember = useCellValue(sIsMember)
  const photo = useCellValue(aProfileData)?.member_photo
  const fallback = images.illustrationDefaultAvatar
  if (!isMember || !photo)
    return <Image source={fallback} resizeMode="cover" style={styles.photo} />

  // The photo is this tab's only icon, so the default avatar takes its place if it fails to load.
  return (
    <Image
      source={{uri: photo}}
      resizeMode="cover"
      style={styles.photo}
      preLoaderSource={fallback}
      preLoaderStyle={styles.photo}
    />
  )
}

/**
 * Half of `ICON_SIZE` as the radius makes the square photo a circle.
 */
const styles = StyleSheet.create({
  bar: {backgroundColor: colors.background},
  hidden: {display: 'none'},
  tab: {
    flex: 1,
    height: spacings.space60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space4,
  },
  photo: {width: ICON_SIZE, height: ICON_SIZE, borderRadius: ICON_SIZE / 2},
})
