/*
 * Lays out the form and ties it to the sending of the post named by the composer's context. While
 * a sending runs, the text, photos and video link are locked together, so that what is on the
 * screen stays what is being sent. The bar stands outside the scrolling part and remains in view.
 */
import {StyleSheet} from 'react-native'

import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {LockedFields} from '@/ui/form/LockedFields'
import {RevealingScroll} from '@/ui/form/RevealingScroll'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {CreatePostSubmitBar} from './CreatePostSubmitBar'
import {PhotoUploadSection} from './media/PhotoUploadSection'
import {VideoLinkSection} from './media/VideoLinkSection'
import {PostDescriptionInput} from './PostDescriptionInput'
import {DoSendPost} from './state/postingTasks'
import {hasWorkToLose} from './state/rules'
import {useComposer, useDraft} from './useDraft'

/** The form of the composer: the text, the photos, a video link and the send button. */
export function CreatePosting() {
  // Takes the same id as the screen around it, so both follow one run. A form that is opened again
  // during a sending is therefore locked from the start.
  const sending = DoSendPost(useComposer().postId)
  // The rule is applied to the current draft, so the warning goes on and off with the work there
  // is to lose.
  useUnloadWarning(useDraft(hasWorkToLose))

  return (
    <Screen edges={['bottom']}>
      <RevealingScroll contentContainerStyle={styles.page}>
        <LockedFields when={sending.loading} style={styles.parts}>
          <PostDescriptionInput />
          <PhotoUploadSection />
          <VideoLinkSection />
        </LockedFields>
      </RevealingScroll>
      <CreatePostSubmitBar sending={sending} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {padding: spacings.space16},
  parts: {gap: spacings.space12},
})
