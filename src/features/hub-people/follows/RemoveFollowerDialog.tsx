/*
 * Asks for confirmation and then removes one follower. The dialog is visible for as long as it is
 * mounted, so the parent opens and closes it by rendering it or not. After a successful removal it
 * closes, shows a message and calls `onRemoved`, in that order.
 */
import {StyleSheet} from 'react-native'

import {useUntilGone} from '@/core/hooks/useUntilGone'
import {showSnackbar} from '@/core/snackbar'
import {MemberAvatar} from '@/shared/hub/memberParts'
import {DoPostRemoveFollowers} from '@/shared/hub/memberProfileState'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {FollowListItem} from './followListApi'

type Props = {follower: FollowListItem; onRemoved: () => void; onClose: () => void}

export function RemoveFollowerDialog({follower, onRemoved, onClose}: Props) {
  const removal = DoPostRemoveFollowers(follower.follower_id)
  const closeOwn = useUntilGone(onClose)

  async function remove() {
    // A second press while the request runs must not send another removal.
    if (removal.loading) return
    const isRemoved = await removal.execute(follower.follower_id)
    // The dialog closes after a refusal too. The return below then skips the success message and
    // `onRemoved`, so the parent keeps its list as it is.
    closeOwn()
    if (!isRemoved) return
    showSnackbar('User berhasil dihapus')
    // The parent has been told to close by now, but this is still the callback from the render in
    // which the button was pressed, so it still knows which follower was chosen.
    onRemoved()
  }

  return (
    <ModalConfirmation
      visible
      isReverse
      headerText="Yakin untuk hapus pengikut?"
      headerComponent={() => <Follower follower={follower} />}
      negativeText="Batalkan"
      negativePress={onClose}
      positiveText="Ya, hapus"
      positivePress={remove}
      onRequestClose={onClose}
    />
  )
}

function Follower({follower}: Pick<Props, 'follower'>) {
  return (
    <View style={styles.follower}>
      <MemberAvatar photo={follower.follower_photo} />
      <Text type="fs14fw500White" style={styles.words}>
        <Text type="fs14fw600Primary">{follower.follower_name} </Text>
        tidak akan menerima notifikasi penghapusan
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  follower: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingVertical: spacings.space16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.black50,
  },
  words: {flex: 1},
})
