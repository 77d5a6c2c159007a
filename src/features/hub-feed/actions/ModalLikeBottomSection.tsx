/*
 * Lets the viewer pick a reaction from a grid in a modal. The kinds are loaded when the picker is
 * shown, with a spinner meanwhile and a retry after a failure. A press reports the id of the kind
 * to the parent, which has to close the picker itself.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalView} from '@/ui/modal/ModalView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {fetchReactionKinds} from '../state/timelineState'

type Props = {modalVisible: boolean; onClose: () => void; onReact: (kindId: string) => void}

/** The picker of reactions. */
export function ModalLikeBottomSection({modalVisible, onClose, onReact}: Props) {
  // Leaves `Kinds` unmounted while the picker is closed, so a post's action bar alone requests
  // nothing.
  if (!modalVisible) return null

  return (
    <ModalView visible header label="Pilih reaksi" onRequestClose={onClose}>
      <Kinds onReact={onReact} />
    </ModalView>
  )
}

/**
 * A component of its own because it calls a hook: inside the picker the hook would have to run
 * before the early return, and so for closed pickers too.
 */
function Kinds({onReact}: Pick<Props, 'onReact'>) {
  // Usually a feed has already loaded the kinds of reaction, and they are not requested again.
  const kinds = useFetched({...fetchReactionKinds(), freshForMs: Infinity})
  if (kinds.status === 'loading') return <Spinner />
  if (kinds.status === 'failed') return <LoadFailure onRetry={kinds.reload} />

  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {kinds.data?.map(({id, name, image}) => (
        <Pressable key={id} aria-label={name} onPress={() => onReact(id)} style={styles.kind}>
          <Image source={{uri: image}} style={styles.icon} />
          <Text center type="fs14fw600White" numberOfLines={1} selectable={false}>
            {name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  )
}

/**
 * At a width of 25%, four kinds fit in a row and a fifth wraps to the next.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingTop: spacings.space16},
  kind: {
    width: '25%',
    alignItems: 'center',
    gap: spacings.space6,
    paddingVertical: spacings.space10,
  },
  icon: {width: spacings.space40, height: spacings.space40},
})
