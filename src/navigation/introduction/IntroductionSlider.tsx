/*
 * Draws the introduction as a carousel between a row for "Lewati" and a single button. The
 * carousel owns the position: it reports each change through `setIndex`, and the button asks it to
 * snap to the next slide instead of changing `index` itself. Skipping and the last slide's button
 * both end in `onFinished`.
 */
import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Carousel, type CarouselHandle} from '@/ui/carousel/Carousel'
import {useInsets} from '@/ui/layout/useInsets'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {percentOfHeight, percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fetchSlider, type Slide} from './slides'

/**
 * Read once as the module loads, so the slides stay the same array from render to render.
 */
const slides = fetchSlider()

/**
 * A share of the height with a lower limit, so that the texts keep their room on a short phone.
 * `SlidePage` subtracts the same value that the text block has as its `minHeight`; a text that
 * grows beyond it is not counted.
 */
const TEXT_HEIGHT = Math.max(percentOfHeight(16), spacings.space110)
/** The height of the top row, the dots and the button together. */
const CONTROLS_HEIGHT = spacings.space160

export function IntroductionSlider({onFinished}: {onFinished: () => void}) {
  const carousel = useRef<CarouselHandle>(null)
  const [index, setIndex] = useState(0)
  // With three slides, index 2 is the last: "Lewati" disappears, and the button reads "Mulai" and
  // finishes.
  const isLast = index === slides.length - 1

  return (
    <View flex justifyContent="space-between">
      <View style={styles.topRow}>
        {!isLast && (
          <Pressable onPress={onFinished} style={styles.skip}>
            <Text type="fs16fw400White">Lewati</Text>
          </Pressable>
        )}
      </View>
      <Carousel ref={carousel} items={slides} renderItem={renderSlide} onIndexChange={setIndex} />
      <Button
        text={isLast ? 'Mulai' : 'Selanjutnya'}
        rightIcon={isLast && <Icon name="iconArrowRightWhite" size={spacings.space16} />}
        onPress={() => (isLast ? onFinished() : carousel.current?.snapTo(index + 1))}
        textCointainerStyles={styles.buttonLabel}
        style={styles.button}
      />
    </View>
  )
}

const renderSlide = (slide: Slide) => <SlidePage slide={slide} />

function SlidePage({slide}: {slide: Slide}) {
  const {top, bottom} = useInsets()
  // On a short phone, the picture is smaller, so that the button stays on screen.
  const room = percentOfHeight(100) - top - bottom - TEXT_HEIGHT - CONTROLS_HEIGHT

  // The picture gets 58% of the height or `room`, whichever is less. On a height of 800, 58% is
  // 464, so a `room` of 430 makes it 430 high.
  return (
    <>
      <View style={styles.texts}>
        <Text center role="heading" type="fs24fw700White">
          {slide.title}
        </Text>
        <Text center type="fs16fw400DarkGrey">
          {slide.desc}
        </Text>
      </View>
      <Image source={images[slide.img]} style={{height: Math.min(percentOfHeight(58), room)}} />
    </>
  )
}

/**
 * `topRow` has a fixed height, so the carousel does not move up when "Lewati" disappears.
 */
const styles = StyleSheet.create({
  topRow: {height: spacings.space48, alignItems: 'flex-end'},
  skip: {flex: 1, justifyContent: 'center', paddingHorizontal: spacings.space20},
  texts: {
    minHeight: TEXT_HEIGHT,
    justifyContent: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space24,
  },
  button: {width: percentOfWidth(70), alignSelf: 'center', marginBottom: spacings.space24},
  buttonLabel: {gap: spacings.space8},
})
