import {useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {LockedFields} from '@/ui/form/LockedFields'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {CreatePostSubmitBar} from './CreatePostSubmitBar'
import {PhotoUploadSection} from './media/PhotoUploadSection'
import {VideoLinkSection} from './media/VideoLinkSection'
import {PostDescriptionInput} from './PostDescriptionInput'
import {DoSendPost} from './state/postingTasks'
import {hasWorkToLose} from './state/rules'
import {useComposer, useDraft} from './useDraft'

/** The height of the text that stays visible above the list of members to mention. */
const LAST_LINES_HEIGHT = spacings.space60

/** The form of the composer: the text, the photos, a video link and the send button. */
export function CreatePosting() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const sending = DoSendPost(useComposer().postId)
  useUnloadWarning(useDraft(hasWorkToLose))

  return (
    <Screen edges={['bottom']}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <LockedFields when={sending.loading} style={styles.parts}>
          <PostDescriptionInput
            onSuggest={top => page.current?.scrollTo({y: Math.max(0, top - LAST_LINES_HEIGHT)})}
          />
          <PhotoUploadSection />
          <VideoLinkSection />
        </LockedFields>
      </ScrollView>
      <CreatePostSubmitBar sending={sending} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {padding: spacings.space16},
  parts: {gap: spacings.space12},
})
