import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DoSendPost} from './state/postingTasks'
import {canBePosted} from './state/rules'
import {useDraft, useComposer} from './useDraft'

/** Tells while this composer's own draft is on its way. */
export function CreatePostSubmitBar({onSending}: {onSending: (isSending: boolean) => void}) {
  const {postId, close} = useComposer()
  const canPost = useDraft(canBePosted)
  const sending = DoSendPost(postId)

  async function send() {
    if (sending.loading) return
    onSending(true)
    const isSent = await sending.execute(postId)
    onSending(false)
    if (isSent) close()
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
