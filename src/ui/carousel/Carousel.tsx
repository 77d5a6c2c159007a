import {useEffect, useEffectEvent, useImperativeHandle, type ReactNode, type Ref} from 'react'
import {ScrollView, type StyleProp, type ViewStyle} from 'react-native'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

import {display} from '../theme/metrics'
import {useAnimatedNumber} from '../useAnimatedNumber'
import {View} from '../View'
import {Dots, type DotsLook} from './Dots'
import {Slide} from './Slide'
import {usePaging} from './usePaging'

/**
 * In a browser, the pictures of neighbouring slides load only after this time, so that those in
 * view load first.
 */
const FETCH_NEXT_AFTER_MS = 2000

export type CarouselHandle = {snapTo: (index: number) => void}

type Props<Item> = {
  items: readonly Item[]
  renderItem: (item: Item, index: number) => ReactNode
  /** Of the carousel and of each slide. */
  width?: number
  /** Turns to the next slide after this time, and from the last to the first. Pauses off screen. */
  autoplayMs?: number
  /** After the last slide the first one follows directly, instead of a scroll back through all. */
  loop?: boolean
  initialIndex?: number
  /** A slide shrinks to this scale while it is swiped away. */
  neighbourScale?: number
  dots?: DotsLook | false
  onIndexChange?: (index: number) => void
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<CarouselHandle>
}

/** Shows one slide at a time, but draws them all in advance. For many items, use a list. */
export function Carousel<Item>({
  items,
  renderItem,
  width = display.screenWidth,
  autoplayMs,
  loop = false,
  initialIndex,
  neighbourScale,
  dots,
  onIndexChange,
  style,
  testID = 'carouselTI',
  ref,
}: Props<Item>) {
  const count = items.length
  const hasCopies = loop && count > 1
  const offset = useAnimatedNumber(0)
  const {index, isHeld, snapTo, scrollProps} = usePaging({
    count,
    width,
    hasCopies,
    initialIndex,
    onIndexChange,
    onMove: neighbourScale === undefined ? undefined : x => offset.setValue(x),
  })
  const fetchesNext = useHasElapsed(FETCH_NEXT_AFTER_MS)
  const isPlaying = useIsOnScreen() && !isHeld && count > 1

  useImperativeHandle(ref, () => ({snapTo}))

  const advance = useEffectEvent(() => snapTo(hasCopies ? index + 1 : (index + 1) % count))
  useEffect(() => {
    if (!autoplayMs || !isPlaying) return
    const timer = setTimeout(() => advance(), autoplayMs)
    return () => clearTimeout(timer)
  }, [autoplayMs, isPlaying, index])

  const slides = items.map((item, slide) => ({item, slide, isCopy: false}))
  const copies = slides.map(each => ({...each, isCopy: true}))
  const pages = hasCopies ? [...copies.slice(-1), ...slides, ...copies.slice(0, 1)] : slides

  const pageInView = hasCopies ? index + 1 : index

  return (
    <View width={width} style={style}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        testID={testID}
        {...scrollProps}
      >
        {pages.map(({item, slide, isCopy}, page) => (
          <Slide
            key={page}
            item={item}
            index={slide}
            renderItem={renderItem}
            width={width}
            page={page}
            isCopy={isCopy}
            comesNext={fetchesNext && Math.abs(page - pageInView) === 1}
            offset={offset}
            neighbourScale={neighbourScale}
          />
        ))}
      </ScrollView>
      {dots !== false && count > 1 && (
        <Dots {...dots} count={count} index={index} onPick={snapTo} />
      )}
    </View>
  )
}
