/*
 * Draws a rating as a row of five star icons, which a screen reader announces as one image.
 */
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const STARS = [1, 2, 3, 4, 5]

/** Five stars, filled according to `rating`, which is rounded down. */
export function ReviewStar({rating, size = spacings.space15}: {rating: number; size?: number}) {
  // Counting keeps the result between 0 and 5: -1 and NaN give 0, and 7 gives 5.
  const full = STARS.filter(star => star <= rating).length

  return (
    <View row accessible role="img" aria-label={`${full} dari 5 bintang`} gap={spacings.space2}>
      {STARS.map(star => (
        <Icon key={star} name={star <= full ? 'iconFullStar' : 'iconEmptyStar'} size={size} />
      ))}
    </View>
  )
}
