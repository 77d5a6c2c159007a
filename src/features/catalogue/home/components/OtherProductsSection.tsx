/*
 * Draws a heading with a row of chips that choose which other products are listed. The choice
 * lives in the `aSelectedOtherChips` cell, so code outside this section can follow it. Each chip
 * remembers where it was laid out, and on a press the row scrolls to bring that place to the
 * middle of the screen.
 */
import {useRef, type ComponentRef} from 'react'
import {StyleSheet, type LayoutRectangle, type ScrollView} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {GRID_MARGIN} from '@/shared/listing/Grid'
import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {display, radius, spacings} from '@/ui/theme/metrics'

import {aSelectedOtherChips, otherChips, type OtherChipName} from '../../state/home'
import {SectionBlock} from './SectionBlock'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'

/** Only the title and the chips: the products below are rows of their own (see `homeRows`). */
export function OtherProductsSection({title}: {title: string}) {
  return (
    <SectionBlock title={title}>
      <OtherChipsRow />
    </SectionBlock>
  )
}

function OtherChipsRow() {
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  // Moves the chip's centre to the centre of the screen. With a half width of 200, a chip at 300
  // that is 80 wide scrolls to 300 + 40 - 200 = 140. A chip at 10 would give -150, which becomes
  // 0, as the row can't scroll to before its start.
  const centreOn = ({x, width}: LayoutRectangle) =>
    row.current?.scrollTo({x: Math.max(0, x + width / 2 - display.halfScreenWidth)})

  return (
    <SidewaysRow ref={row} role="tablist" contentContainerStyle={styles.chips}>
      {otherChips.map(name => (
        <OtherChip key={name} name={name} onChosen={centreOn} />
      ))}
    </SidewaysRow>
  )
}

type ChipProps = {name: OtherChipName; onChosen: (place: LayoutRectangle) => void}

function OtherChip({name, onChosen}: ChipProps) {
  const [chosen, setChosen] = useCell(aSelectedOtherChips)
  // A ref and not state, since a new measurement needs no new render. The position counts from the
  // start of the row's content, which is what `scrollTo` expects.
  const place = useRef<LayoutRectangle>(null)
  const isChosen = name === chosen

  // The choice is stored even if the chip hasn't been measured yet; just the scrolling is left out
  // then.
  function choose() {
    setChosen(name)
    if (place.current) onChosen(place.current)
  }

  return (
    <PressArea
      role="tab"
      aria-selected={isChosen}
      onLayout={({nativeEvent}) => {
        place.current = nativeEvent.layout
      }}
      onPress={choose}
      style={[styles.chip, isChosen && styles.chosenChip]}
    >
      <Text type={isChosen ? 'fs14fw600MarketplaceHeader' : 'fs14fw600DarkGrey'}>{name}</Text>
    </PressArea>
  )
}

/**
 * The chosen chip changes the colour of its border but not the width, so the chips beside it don't
 * shift.
 */
const styles = StyleSheet.create({
  chips: {gap: spacings.space8, paddingHorizontal: GRID_MARGIN, paddingBottom: spacings.space8},
  chip: {
    height: spacings.space40,
    justifyContent: 'center',
    paddingHorizontal: spacings.space14,
    borderRadius: radius.round13,
    borderWidth: 1,
    borderColor: colors.backgroundImage,
  },
  chosenChip: {backgroundColor: colors.otherBlue, borderColor: colors.otherBlue},
})
