/*
 * Messages for a post that can't be shown, or that only its author still sees. The placeholder for
 * a withheld post leads back to the hub, and the view for a missing one has text only.
 * `ModerationNotice` speaks up for the status codes '4' and '5', the same two by which
 * `isWithheldFrom` hides a post from other members.
 */
import {StackActions, useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'

import {openRoute, popToMainTabs} from '@/core/navigation/openRoute'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {TimelinePost} from '../state/types'

/** Shown instead of another member's post that was removed or hidden. */
export function DeletedPostPlaceholder() {
  const navigation = useNavigation()

  // `index` is 0 on the first screen of a stack, so nothing is popped when no screen lies beneath
  // this one. The hub is opened last, after the pages being left have been closed.
  function openHub() {
    // This page may be inside the hub's tab, where `popToMainTabs` doesn't close it.
    if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop())
    popToMainTabs()
    openRoute('DeDarUriza')
  }

  return (
    <Empty
      picture="illustration404"
      title="Oooopps Halaman Tidak Ditemukan"
      text="Kami tidak menemukan halaman yang kamu cari, coba muat ulang halaman atau kembali ke halaman utama"
    >
      <Button
        preset="button50lightBlue"
        text="Kembali ke halaman utama"
        onPress={openHub}
        style={styles.wayOut}
      />
    </Empty>
  )
}

export const PostNotFoundView = () => (
  <Empty
    picture="connectionNotFound"
    title="Ooooppss"
    text="Halaman yang Anda cari sudah tidak ada lagi. Mungkin Anda dapat kembali ke beranda dan melihat apakah Anda dapat menemukan apa yang Anda cari."
  />
)

/** Tells the author why nobody else sees the post. */
export function ModerationNotice({post}: {post: TimelinePost}) {
  // `||` puts in the general reason for an empty `reason_deleted` as well as for a missing one.
  // With `??`, an empty string would leave the sentence without its end.
  if (post.status_code === '4') {
    return (
      <View style={styles.notice}>
        <Text type="fs14fw500YellowStatus">
          Postingan kamu dihapus oleh <Text type="fs14fw600YellowStatus">Admin </Text>
          karena {post.reason_deleted || 'telah melanggar ketentuan Nuvexa'}
        </Text>
      </View>
    )
  }
  // A post with any other code, such as '1', gets no notice.
  if (post.status_code !== '5') return null

  return (
    <View row alignItems="center" style={styles.notice}>
      <Icon name="iconInformtion" size={spacings.space18} color={colors.yellowStatus} />
      <Text type="fs14fw500YellowStatus" style={styles.reason}>
        Postingan ini disembunyikan karena banyak dilaporkan
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  wayOut: {alignSelf: 'stretch', marginTop: spacings.space16},
  notice: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
    backgroundColor: colors.yellow,
  },
  reason: {flex: 1},
})
