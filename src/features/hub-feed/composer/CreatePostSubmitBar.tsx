import {useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'

import {goBack} from '@/core/navigation/openRoute'
import {useCell, useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {
  aIdPostTimeline,
  aValidateBackPost,
  leaveComposer,
  sValidatePost,
} from './state/createPostState'
import {DoEditPostingTimeline, DoPostingTimeline} from './state/postingTasks'

export function CreatePostSubmitBar() {
  const navigation = useNavigation()
  const isEdit = useCellValue(aIdPostTimeline) !== ''
  const canPost = useCellValue(sValidatePost)
  const [asksToLeave, setAsksToLeave] = useCell(aValidateBackPost)
  const posting = DoPostingTimeline()
  const editing = DoEditPostingTimeline()
  const sending = isEdit ? editing : posting

  async function send() {
    if ((await sending.execute()) && navigation.isFocused()) goBack()
  }

  return (
    <View size="plain" style={styles.bar}>
      <Button
        text={isEdit ? 'Ubah Post' : 'Buat Post'}
        disabled={!canPost}
        loading={sending.loading}
        onPress={() => void send()}
      />
      <ModalConfirmation
        visible={asksToLeave}
        image={images.iconWarn}
        headerText="Yakin untuk meninggalkan halaman posting?"
        negativeText="Lanjut Posting"
        negativePress={() => setAsksToLeave(false)}
        positiveText="Yakin"
        positivePress={leaveComposer}
        onRequestClose={() => setAsksToLeave(false)}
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
