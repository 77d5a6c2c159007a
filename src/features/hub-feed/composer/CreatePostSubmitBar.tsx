/*
 * The bar with the composer's one button, which sends the draft and closes the composer after a
 * success. The form hands in the sending task, so that the button and the locked fields follow the
 * same run.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {DoSendPost} from './state/postingTasks'
import {canBePosted} from './state/rules'
import {useDraft, useComposer} from './useDraft'

export function CreatePostSubmitBar({sending}: {sending: ReturnType<typeof DoSendPost>}) {
  const {postId, close} = useComposer()
  const canPost = useDraft(canBePosted)

  async function send() {
    // After a failure the composer stays open, so that the member can try again with the same
    // draft.
    if (await sending.execute(postId)) close()
  }

  return (
    <View style={styles.bar}>
      <Button
        text={postId ? 'Ubah Post' : 'Buat Post'}
        disabled={!canPost}
        loading={sending.loading}
        onPress={() => void send()}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    borderTopLeftRadius: radius.round20,
    borderTopRightRadius: radius.round20,
    backgroundColor: colors.backgroundCard,
  },
})
