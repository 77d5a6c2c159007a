import {useEffect, useLayoutEffect, useState} from 'react'

import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {readCell, resetCell} from '@/core/state/cells'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {images} from '@/ui/theme/images'

import {afPostingTimelineData} from '../state/posts'
import {CreatePosting} from './CreatePosting'
import {afPostDraft, holdDraft, readDraft} from './state/postDraft'
import {hasWorkToLose} from './state/rules'
import {ComposerContext} from './useDraft'

/** The composer's frame: its title, its way back and its one tab. */
export function CreatePostTopNavigator({navigation, route}: ScreenProps<'CreatePost'>) {
  const postId = route.params?.timelineId ?? ''
  const isForMedia = Boolean(route.params?.isForMedia)
  const {close} = useCloseScreen()
  const [isAsking, setAsking] = useState(false)

  useLayoutEffect(() => holdDraft(postId), [postId])

  useLayoutEffect(() => {
    // Only the arrow and the back key ask. After a link or a browser's Back the draft waits.
    const leave = () => (hasWorkToLose(readDraft(readCell, postId)) ? setAsking(true) : goBack())
    navigation.setOptions({
      title: postId ? 'Ubah Postingan' : 'Buat Postingan',
      headerLeft: () => <HeaderBackButton onPress={leave} />,
    })
  }, [navigation, postId])

  // After a browser's reload, the post's own page loads it.
  useEffect(() => {
    if (postId && !readCell(afPostingTimelineData(postId)))
      navigation.replace('Comment', {timelineId: postId})
  }, [navigation, postId])

  function drop() {
    resetCell(afPostDraft(postId))
    goBack()
  }

  return (
    <ComposerContext value={{postId, isForMedia, close}}>
      <TopTabNavigator>
        <TopTabScreen name="CreatePosting" component={CreatePosting} options={{title: 'Posting'}} />
      </TopTabNavigator>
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
