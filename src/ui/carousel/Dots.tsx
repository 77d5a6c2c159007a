/*
 * Draws one dot for each slide as a row of tabs, and marks the one in view. The row holds no
 * state: a press hands the zero-based slide to `onPick`, and the mark moves when the parent passes
 * a new `index`. The styles of a `DotsLook` are laid over the defaults here.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {stepOnArrows} from '../browserManners'
import {PressArea} from '../buttons/PressArea'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

export type DotsLook = {
  /** The style of the row of dots, which lies below the slides by default. */
  style?: StyleProp<ViewStyle>
  /**
   * Applied after the default look of both kinds of dot, so a `backgroundColor` here also replaces
   * the grey of the others, unless `other` sets one.
   */
  dot?: StyleProp<ViewStyle>
  /** Added to `dot` for the slide in view. */
  current?: StyleProp<ViewStyle>
  /** Added to `dot` for the other slides, whose dots have 60% of the size. */
  other?: StyleProp<ViewStyle>
}

type Props = DotsLook & {count: number; index: number; onPick: (index: number) => void}

/**
 * `style` stays with the row, and the rest of the look goes to each dot. An `index` outside 0 to
 * `count` - 1 would leave no dot selected.
 */
export function Dots({count, index, onPick, style, ...look}: Props) {
  return (
    <View row role="tablist" alignSelf="center" alignItems="center" style={style} {...stepOnArrows}>
      {Array.from({length: count}, (_, slide) => (
        <Dot
          key={slide}
          {...look}
          slide={slide}
          count={count}
          isCurrent={slide === index}
          onPick={onPick}
        />
      ))}
    </View>
  )
}

type DotProps = Omit<Props, 'index' | 'style'> & {slide: number; isCurrent: boolean}

function Dot({slide, count, isCurrent, onPick, dot, current, other}: DotProps) {
  // Only the current dot has a `tabIndex` of 0, so the Tab key stops once at the row instead of at
  // each dot.
  return (
    <PressArea
      role="tab"
      aria-label={`Slide ${slide + 1} dari ${count}`}
      aria-selected={isCurrent}
      tabIndex={isCurrent ? 0 : -1}
      onPress={() => onPick(slide)}
      style={styles.target}
    >
      <View
        style={isCurrent ? [styles.dot, dot, current] : [styles.dot, styles.other, dot, other]}
      />
    </PressArea>
  )
}

/**
 * The scale changes only how a dot is drawn, not the room it takes, so the row doesn't shift when
 * the mark moves.
 */
const styles = StyleSheet.create({
  target: {paddingHorizontal: spacings.space2, paddingVertical: spacings.space8},
  dot: {
    width: spacings.space10,
    height: spacings.space10,
    borderRadius: radius.round8,
    backgroundColor: colors.primary,
  },
  other: {backgroundColor: colors.grey, transform: [{scale: 0.6}]},
})
