/*
 * Shows a picture, an optional title, a text and a "Coba Lagi" button that hands control back to
 * the parent through `onRetry`. It does no loading itself.
 */
import {StyleSheet} from 'react-native'

import {GENERAL_FAILURE} from '@/core/api/envelope'

import {Button} from '../buttons/Button'
import {Image} from '../picture/Image'
import {Text} from '../Text'
import {images} from '../theme/images'
import {percentOfHeight, spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  title?: string
  text?: string
  onRetry: () => void
}

/**
 * Takes the place of what failed to load. It needs little height, so it also fits under a tall
 * header.
 */
export function LoadFailure({title, text = GENERAL_FAILURE, onRetry}: Props) {
  // `GENERAL_FAILURE` steps in only when `text` is undefined; an empty string would be shown as it
  // is. The button calls `onRetry` through an arrow function, so the press event isn't passed on
  // as an argument.
  return (
    <View style={styles.room}>
      <Image source={images.connectionNotFound} style={styles.picture} />
      {title ? (
        <Text center role="heading" type="fs20fw700White">
          {title}
        </Text>
      ) : null}
      <Text center type="fs16fw500DarkGrey">
        {text}
      </Text>
      <Button
        preset="button48activeBig"
        text="Coba Lagi"
        onPress={() => onRetry()}
        style={styles.retry}
      />
    </View>
  )
}

/**
 * The picture's height follows the screen, while its width is fixed.
 */
const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space6,
    padding: spacings.space16,
  },
  picture: {width: spacings.space200, height: percentOfHeight(15)},
  retry: {minWidth: spacings.space160, marginTop: spacings.space8},
})
