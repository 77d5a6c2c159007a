/*
 * Draws a row of tabs and keeps the chosen name in a cell that each tab reads and writes, so
 * pressing one also redraws the other as unselected. A tab's name serves as its text, its key and
 * the cell's value, so the cell's default has to match one of the names or no tab would be marked.
 */
import {StyleSheet} from 'react-native'

import {cell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {SettingTabItem} from '../settings/settingMenus'

/**
 * A tab draws a border on its left only, and lastItem adds the one on the right. Two tabs thus
 * give three lines, with none doubled in the middle.
 */
const defaultSecuritySettingNavigator: readonly SettingTabItem[] = [
  {name: 'Password', lastItem: false},
  {name: 'PIN', lastItem: true},
]

export const fetchSecuritySettingNavigator = () => defaultSecuritySettingNavigator

/** The tab chosen last; the screen opens on it again. */
export const aSecuritySettingNavigator = cell('securitySettingNavigator', 'Password')

export function SecuritySettingTabs() {
  return (
    <View row size="plain" role="tablist" separatorDarkGrey>
      {fetchSecuritySettingNavigator().map(tab => (
        <SecuritySettingTab key={tab.name} {...tab} />
      ))}
    </View>
  )
}

function SecuritySettingTab({name, lastItem}: SettingTabItem) {
  const [selected, select] = useCell(aSecuritySettingNavigator)
  const isSelected = selected === name

  return (
    <PressArea
      flex
      role="tab"
      aria-selected={isSelected}
      onPress={() => select(name)}
      style={[styles.tab, lastItem && styles.last]}
    >
      <Text center type={isSelected ? 'fs16fw700PrimaryPurple' : 'fs16fw700DarkGrey'}>
        {name}
      </Text>
      {isSelected && <View size="plain" style={styles.bar} />}
    </PressArea>
  )
}

/**
 * The bar is positioned absolutely, so the text keeps its place when the selection moves.
 */
const styles = StyleSheet.create({
  tab: {
    height: spacings.space48,
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderColor: colors.backgroundImage,
  },
  last: {borderRightWidth: 1},
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: spacings.space3,
    backgroundColor: colors.primaryPurple,
  },
})
