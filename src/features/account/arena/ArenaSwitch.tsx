/*
 * Draws the two tabs that choose between the arena's web pages. A press writes the page's `link`
 * into the shared cell; the tab colours follow from that cell, and so does the navigator, which
 * jumps to the matching page. Neither side calls the other.
 */
import {StyleSheet} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aSwitchLinkArena, TEAMS, TOURNAMENT, type ArenaPage} from './arenaState'

export function ArenaSwitch() {
  return (
    <View row role="tablist" style={styles.row}>
      <ArenaSwitchButton page={TOURNAMENT} />
      <ArenaSwitchButton page={TEAMS} />
    </View>
  )
}

function ArenaSwitchButton({page}: {page: ArenaPage}) {
  // Both buttons read the same cell, so choosing one deselects the other without any state here.
  // For example, with the cell at 2, the button with link 1 is plain and the one with link 2 is
  // selected.
  const [link, choose] = useCell(aSwitchLinkArena)
  const isSelected = link === page.link

  return (
    <PressArea
      role="tab"
      aria-selected={isSelected}
      onPress={() => choose(page.link)}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <Text type={isSelected ? 'fs14fw600White' : 'fs14fw600DarkGrey'}>{page.title}</Text>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  row: {
    gap: spacings.space20,
    paddingHorizontal: spacings.space20,
    paddingVertical: spacings.space12,
  },
  pill: {
    height: spacings.space40,
    justifyContent: 'center',
    paddingHorizontal: spacings.space15,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
  selected: {backgroundColor: colors.statusSuccess},
})
