/*
 * Draws a row of thumbnails as tabs, with a border around the selected one. It keeps no selection
 * itself: a press reports the index, and the border moves when the parent passes a new
 * `selectedIndex`.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

const PADDING_TOP = spacings.space8

/**
 * The gallery reserves this height before the thumbnails exist. It must equal the row's top
 * padding plus a frame's height, so change it together with the styles below.
 */
export const SIDE_IMAGE_HEIGHT = PADDING_TOP + spacings.space70

type Props = {
  productImage: string[]
  selectedIndex: number
  setSelectedIndex: (index: number) => void
}

/** The thumbnails under the gallery. */
export function SideImage({productImage, selectedIndex, setSelectedIndex}: Props) {
  // Labels count from 1, so index 0 is read out as "Gambar 1".
  return (
    <SidewaysRow role="tablist" contentContainerStyle={styles.row}>
      {productImage.map((uri, index) => (
        <PressArea
          key={index}
          role="tab"
          aria-label={`Gambar ${index + 1}`}
          aria-selected={index === selectedIndex}
          onPress={() => setSelectedIndex(index)}
          style={[styles.frame, index === selectedIndex && styles.selected]}
        >
          <Image source={{uri}} resizeMode="cover" style={styles.picture} />
        </PressArea>
      ))}
    </SidewaysRow>
  )
}

/**
 * Every frame has a border, transparent until selected, so selecting changes a colour and never
 * the size.
 */
const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacings.space4,
    paddingTop: PADDING_TOP,
    paddingHorizontal: spacings.space8,
  },
  frame: {
    width: spacings.space70,
    height: spacings.space70,
    padding: spacings.space2,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: radius.round10,
  },
  selected: {borderColor: colors.primary},
  picture: {
    width: '100%',
    height: '100%',
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundPicture,
  },
})
