import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import type {PickedFile} from '@/platform/mediaPicker/contract'
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProofTile} from '../ProofTile'

type Props = {
  proof: PickedFile
  /** Undefined while the proof is being sent. */
  onRemove?: () => void
}

/** The photo or video that the member has picked as evidence. It is sent with the next message. */
export function ProofPreview({proof, onRemove}: Props) {
  const ratio = (proof.width || 1) / (proof.height || 1)
  const type = proof.type.includes('image') ? 'image' : 'video'

  // The frame contains the whole remove button, since Android ignores presses outside the parent
  // view.
  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        <ProofTile
          aria-label="Pratinjau bukti"
          uri={proof.uri}
          isVideo={type === 'video'}
          onPress={() => pushRoute('ComplaintImageView', {image: proof.uri, ratio, type})}
          style={[styles.picture, {width: spacings.space120 * ratio}]}
        />
      </View>
      {onRemove && (
        <PressArea aria-label="Hapus bukti" hitSlop={8} onPress={onRemove} style={styles.remove}>
          <Icon name="iconCross" size={spacings.space15} color={colors.white} />
        </PressArea>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'flex-start',
    paddingLeft: spacings.space8,
    paddingTop: spacings.space12,
    paddingRight: spacings.space12,
  },
  card: {
    padding: spacings.space10,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  picture: {height: spacings.space120, minWidth: spacings.space48, maxWidth: percentOfWidth(70)},
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: spacings.space6,
    borderRadius: radius.round15,
    backgroundColor: colors.red,
  },
})
