/*
 * Renders a row of tabs that scrolls sideways, with the tab whose id equals `selectedId`
 * underlined and marked as selected for screen readers. The component keeps no selection of its
 * own: a press reports the tab's id through `onPress`, and the row changes once the parent passes
 * a new `selectedId`. One scroll offset, derived from the tab's index and `tabWidth`, serves both
 * the first placement and later smooth scrolling. `look` picks an entry of `LOOKS` for borders,
 * heights and text presets, while `styles` holds the layout that the looks share.
 */
import {useEffect, useRef, type ComponentRef, type ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {useMouseDrag} from '../carousel/useMouseDrag'
import {Image, type ImageSource} from '../picture/Image'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {display, spacings} from '../theme/metrics'
import {View} from '../View'

/**
 * `id` is also the React key, so it has to be unique within the row. `label` falls back to `name`
 * only when it is left out.
 */
export type TopTab = {
  id: string
  name: string
  icon?: ImageSource
  /** Drawn in place of the name. */
  renderLabel?: (isSelected: boolean) => ReactNode
  /** What a screen reader says instead of the name: "Hub, 3" for a tab with an unread count. */
  label?: string
}

export type TopTabsProps = {
  tabs: readonly TopTab[]
  /**
   * If it matches no tab, no indicator is drawn and the row rests at its start.
   */
  selectedId: string
  /** Also called when the selected tab is pressed. */
  onPress: (id: string) => void
  look?: keyof typeof LOOKS
  /** The least width of a tab. If there is room, the tabs are wider. */
  tabWidth?: number
}

/** Draws only the row of tabs. The parent draws the page of the selected tab. */
export function TopTabs({
  tabs,
  selectedId,
  onPress,
  look = 'market',
  tabWidth = spacings.space100,
}: TopTabsProps) {
  const {strip, tab, indicator, selectedType, otherType} = LOOKS[look]
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null)
  // Gives -1 when nothing matches. The offset below then comes out negative and is raised to 0.
  const selectedIndex = tabs.findIndex(({id}) => id === selectedId)
  useMouseDrag(scrollView)

  // Puts the middle of the selected tab in the middle of the screen. With tabs 100 wide on a
  // screen 375 wide, index 4 gives 450 - 187.5 = 262.5, and index 0 gives 50 - 187.5, which
  // becomes 0. Using the least width is enough: tabs grow beyond it only when the whole row fits
  // and there is nothing to scroll.
  const centredX = Math.max(0, (selectedIndex + 0.5) * tabWidth - display.halfScreenWidth)
  // Scrolls smoothly to a newly selected tab. `onContentSizeChange` sets the first position.
  const lastCentredX = useRef(centredX)
  // On mount the ref already equals `centredX`, so the first run doesn't scroll.
  useEffect(() => {
    if (lastCentredX.current !== centredX) scrollView.current?.scrollTo({x: centredX})
    lastCentredX.current = centredX
  }, [centredX])

  return (
    <View style={strip}>
      <ScrollView
        ref={scrollView}
        horizontal
        role="tablist"
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        // A phone can't scroll to the selected tab before the row has its width.
        onContentSizeChange={() => scrollView.current?.scrollTo({x: centredX, animated: false})}
      >
        {tabs.map(({id, name, icon, renderLabel, label = name}) => (
          <PressArea
            key={id}
            role="tab"
            aria-label={label}
            aria-selected={id === selectedId}
            onPress={() => onPress(id)}
            style={[styles.tab, tab, {width: tabWidth}]}
          >
            {icon ? <Image source={icon} style={styles.icon} /> : null}
            {renderLabel ? (
              renderLabel(id === selectedId)
            ) : (
              <Text
                center
                adjustsFontSizeToFit
                numberOfLines={2}
                type={id === selectedId ? selectedType : otherType}
                style={styles.label}
              >
                {name}
              </Text>
            )}
            {id === selectedId && <View style={[styles.indicator, indicator]} />}
          </PressArea>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Both `flexGrow` values are needed to fill a wide screen: the row stretches to the scroll view,
 * then the tabs share what is left. Three tabs of 100 in a row of 375 become 125 each.
 */
const styles = StyleSheet.create({
  row: {flexGrow: 1},
  tab: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space4,
    paddingHorizontal: spacings.space4,
  },
  icon: {width: spacings.space20, height: spacings.space20},
  label: {flexShrink: 1},
  indicator: {position: 'absolute', left: 0, right: 0, bottom: 0},
})

/**
 * `as const` keeps the preset names as literal types instead of plain strings. A key added here
 * also becomes a valid `look`.
 */
const LOOKS = {
  plain: {
    strip: {
      borderBottomWidth: 1,
      borderColor: colors.backgroundImage,
      backgroundColor: colors.background,
    },
    tab: {height: spacings.space48},
    indicator: {height: spacings.space2, backgroundColor: colors.primary},
    selectedType: 'fs16fw600Primary',
    otherType: 'fs16fw600DarkGrey',
  },
  market: {
    strip: {borderTopWidth: 3, borderBottomWidth: 3, borderColor: colors.backgroundImage},
    tab: {height: spacings.space45},
    indicator: {height: spacings.space5, backgroundColor: colors.primary},
    selectedType: 'fs14fw600White',
    otherType: 'fs14fw600DarkGrey',
  },
  hub: {
    strip: {borderBottomWidth: 1, borderRightWidth: 1, borderColor: colors.backgroundImage},
    tab: {height: spacings.space40, borderLeftWidth: 1, borderColor: colors.backgroundImage},
    indicator: {height: spacings.space2, backgroundColor: colors.primary},
    selectedType: 'fs14fw700White',
    otherType: 'fs14fw700DarkGrey',
  },
  nft: {
    strip: {borderBottomWidth: 1, borderRightWidth: 1, borderColor: colors.backgroundImage},
    tab: {height: spacings.space40, borderLeftWidth: 1, borderColor: colors.backgroundImage},
    indicator: {height: spacings.space2, backgroundColor: colors.blueHub},
    selectedType: 'fs14fw700BlueHub',
    otherType: 'fs14fw700DarkGrey',
  },
  settings: {
    strip: {borderBottomWidth: 1, borderRightWidth: 1, borderColor: colors.backgroundImage},
    tab: {height: spacings.space48, borderLeftWidth: 1, borderColor: colors.backgroundImage},
    indicator: {height: spacings.space3, backgroundColor: colors.primaryPurple},
    selectedType: 'fs16fw700PrimaryPurple',
    otherType: 'fs16fw700DarkGrey',
  },
} as const
