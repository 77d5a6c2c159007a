/*
 * Draws a row of stars that works as a radio group. It keeps no state: the rating comes in as a
 * prop, and a press reports the new one through `onChange`.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const STARS = [1, 2, 3, 4, 5]

type Props = {rating: number; onChange: (rating: number) => void}

/**
 * With a rating of 3, stars 1 to 3 are full, but just star 3 counts as checked.
 */
export function StarPicker({rating, onChange}: Props) {
  return (
    <View row role="radiogroup" justifyContent="center">
      {STARS.map(star => (
        <PressArea
          key={star}
          role="radio"
          aria-label={`${star} bintang`}
          aria-checked={star === rating}
          onPress={() => onChange(star)}
          style={styles.star}
        >
          <Icon name={star <= rating ? 'iconFullStar' : 'iconEmptyStar'} size={spacings.space30} />
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({star: {padding: spacings.space7}})
