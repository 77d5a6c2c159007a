/*
 * Drives the carousel through scroll events and a fake clock, without real layout or touches. The
 * selected dot tells which slide is in view, so most tests need the row of dots as well. Covered
 * are autoplay and what pauses it, the reuse of drawn slides, the shrinking of neighbours, and the
 * index reported once a swipe has come to rest.
 */
import {NavigationContext} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ContextType} from 'react'

import {Text} from '../Text'
import {Carousel} from './Carousel'

jest.useFakeTimers()

const slides = {
  items: ['a', 'b', 'c'],
  renderItem: (item: string) => <Text>{item}</Text>,
  width: 100,
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
/**
 * Also fails if no dot or more than one is selected. The 3 is the length of `slides.items`.
 */
const expectSlide = (number: number) =>
  expect(screen.getByRole('tab', {selected: true})).toHaveAccessibleName(`Slide ${number} dari 3`)

test('it plays round and round, but not under a finger', async () => {
  await render(<Carousel {...slides} autoplayMs={1000} />)
  // Without `loop`, the step after the last slide is (2 + 1) % 3 = 0, hence slide 1 at the end.
  for (const number of [2, 3, 1]) {
    await wait(1000)
    expectSlide(number)
  }

  // No 'scrollEndDrag' follows, so the carousel stays held, and five times the autoplay time
  // passes without a turn.
  await fireEvent(screen.getByTestId('carouselTI'), 'scrollBeginDrag')
  await wait(5000)
  expectSlide(1)
})

test('a turn draws no slide anew', async () => {
  const draw = jest.fn((item: string) => <Text>{item}</Text>)
  const Content = ({item}: {item: string}) => draw(item)
  await render(
    <Carousel {...slides} renderItem={item => <Content item={item} />} autoplayMs={1000} />,
  )
  await wait(1000)
  expectSlide(2)
  // One call for each of the three slides at the first render, and none for the turn.
  expect(draw).toHaveBeenCalledTimes(3)
})

test('a slide shrinks as it is swiped away', async () => {
  await render(<Carousel {...slides} neighbourScale={0.5} />)
  await fireEvent.scroll(screen.getByTestId('carouselTI'), {nativeEvent: {contentOffset: {x: 50}}})
  await wait(20)

  // Halfway through a page of 100, the scale of 'a' lies midway between 1 and 0.5. 'c' is at its
  // full size at 200, and from 100 downwards its scale is clamped to 0.5.
  expect(screen.getByText('a').parent).toHaveStyle({transform: [{scale: 0.75}]})
  expect(screen.getByText('c').parent).toHaveStyle({transform: [{scale: 0.5}]})
})

test('it plays only while its screen is in front', async () => {
  const listeners = new Map<string, () => void>()
  const navigation = {
    isFocused: jest.fn(() => false),
    addListener: (event: string, listener: () => void) => void listeners.set(event, listener),
  }
  await render(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <Carousel {...slides} autoplayMs={1000} />
    </NavigationContext>,
  )
  await wait(1000)
  expectSlide(1)

  // Must precede the event, so that a listener that asks `isFocused` already gets the new answer.
  navigation.isFocused.mockReturnValue(true)
  await act(() => listeners.get('focus')?.())
  await wait(1000)
  expectSlide(2)
})

// In a loop, page 0 is the copy of the last slide. So x 200 is page 2 and slide 1, while x 0 is
// slide -1, which wraps to (-1 + 3) % 3 = 2.
test.each([
  {loop: false, x: 200, index: 2},
  {loop: true, x: 200, index: 1},
  {loop: true, x: 0, index: 2},
])('a swipe that rests at $x with loop $loop reports slide $index', async ({loop, x, index}) => {
  const onIndexChange = jest.fn()
  await render(<Carousel {...slides} loop={loop} onIndexChange={onIndexChange} />)

  await fireEvent.scroll(screen.getByTestId('carouselTI'), {nativeEvent: {contentOffset: {x}}})
  // Longer than the 80 ms without a scroll event after which a scroll counts as ended.
  await wait(100)

  expect(onIndexChange.mock.calls).toEqual([[index]])
})
