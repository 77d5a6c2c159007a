/*
 * Hosts the form for a new post or an edit, and controls how it is entered and left. An edit of a
 * known post is loaded again before the form appears, and a failed load adds a notice above the
 * form. Draft and sending are both found by the post's id, which goes down to the form through the
 * context. So a composer that is opened again finds the work and the running save of the one
 * before.
 */
import {useEffect, useLayoutEffect, useState} from 'react'

import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {readCell, resetCell} from '@/core/state/cells'
import {sIsAnyRunning} from '@/core/tasks/runs'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {images} from '@/ui/theme/images'

import {afPostingTimelineData} from '../state/posts'
import {CreatePosting} from './CreatePosting'
import {OldPostNotice} from './OldPostNotice'
import {DoLoadEdit} from './state/loadEdit'
import {afPostDraft, holdDraft} from './state/postDraft'
import {DoSendPost, sendingKey} from './state/postingTasks'
import {hasWorkToLose} from './state/rules'
import {ComposerContext} from './useDraft'

/** The screen to write or edit a post. Asks before unsaved work is lost. */
export function CreatePostTopNavigator({navigation, route}: ScreenProps<'CreatePost'>) {
  // The empty string stands for a new post, and is the key of its draft and its sending as well.
  const postId = route.params?.timelineId ?? ''
  const isForMedia = Boolean(route.params?.isForMedia)
  // Used when a sending has succeeded. Another screen can lie on top by then, and `goBack` would
  // close that one.
  const {close} = useCloseScreen()
  const [isAsking, setAsking] = useState(false)
  const {execute: loadEdit, ...edit} = DoLoadEdit()
  const sending = DoSendPost(postId)
  // Read once, as the screen opens, to tell a try left unanswered on an earlier visit from one
  // that loses its answer during this visit.
  const [earlierTry] = useState(() => readCell(afPostDraft(postId)).unanswered)
  // While an earlier save is still running, the form is shown, so that the member sees what is
  // being saved.
  const isLoading = postId !== '' && !sending.loading && (edit.loading || edit.taskId === 0)

  // A layout effect, so that the draft is held before the effect below starts to load into it. The
  // function that `holdDraft` returns ends the hold when the screen goes.
  useLayoutEffect(() => holdDraft(postId), [postId])

  // The cells are read at the press and not at the render, so the back button judges the draft as
  // it is then, and the header need not be set again with each letter.
  useLayoutEffect(() => {
    const mayLose = () => {
      const draft = readCell(afPostDraft(postId))
      // After a try that lost its answer on this visit, the member may leave without a question,
      // to look whether the post has arrived. On the next visit the same try equals `earlierTry`,
      // and leaving asks again.
      const isToBeChecked = draft.unanswered && draft.unanswered !== earlierTry
      // A running save asks no question either, because it goes on after the screen has closed.
      return hasWorkToLose(draft) && !isToBeChecked && !readCell(sIsAnyRunning(sendingKey(postId)))
    }
    const leave = () => (mayLose() ? setAsking(true) : goBack())
    navigation.setOptions({
      title: postId ? 'Ubah Postingan' : 'Buat Postingan',
      headerLeft: () => <HeaderBackButton onPress={leave} />,
    })
  }, [navigation, postId, earlierTry])

  // The post can be missing, for example after a browser's reload. Its own page then replaces this
  // form, and loads the post.
  useEffect(() => {
    if (postId && !readCell(afPostingTimelineData(postId)))
      navigation.replace('Comment', {timelineId: postId})
  }, [navigation, postId, edit.data])

  useEffect(() => {
    // The counterpart of the effect above: a known post is loaded, a missing one is replaced by
    // its page. `loadEdit` has to keep its identity between renders, or each render would start
    // another load.
    if (readCell(afPostingTimelineData(postId))) void loadEdit(postId)
  }, [loadEdit, postId])

  function drop() {
    // Without the reset the draft would outlive the screen, and the next composer with this id
    // would show it again.
    resetCell(afPostDraft(postId))
    goBack()
  }

  return (
    <ComposerContext value={{postId, isForMedia, close}}>
      {edit.data && edit.data !== 'loaded' ? (
        <OldPostNotice onRetry={() => void loadEdit(postId)} />
      ) : null}
      {isLoading ? (
        <Spinner />
      ) : (
        <TopTabNavigator>
          <TopTabScreen
            name="CreatePosting"
            component={CreatePosting}
            options={{title: 'Posting'}}
          />
        </TopTabNavigator>
      )}
      <ModalConfirmation
        visible={isAsking}
        image={images.iconWarn}
        headerText="Yakin untuk meninggalkan halaman posting?"
        negativeText="Lanjut Posting"
        negativePress={() => setAsking(false)}
        positiveText="Yakin"
        positivePress={drop}
        onRequestClose={() => setAsking(false)}
      />
    </ComposerContext>
  )
}
