import {useEffect, useLayoutEffect} from 'react'

import type {ScreenProps} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'

import {CreatePosting} from './CreatePosting'
import {aIdPostTimeline, askToLeaveComposer, resetComposer} from './state/createPostState'

/** The composer's frame: its title, its way back and its one tab. */
export function CreatePostTopNavigator({navigation}: ScreenProps<'CreatePost'>) {
  const isEdit = useCellValue(aIdPostTimeline) !== ''

  useLayoutEffect(() => {
    navigation.setOptions({
      title: isEdit ? 'Ubah Postingan' : 'Buat Postingan',
      headerLeft: () => <HeaderBackButton onPress={askToLeaveComposer} />,
    })
  }, [navigation, isEdit])

  // A link or a browser's Back closes it without the question. A new post then waits for the next
  // opening, but an edit must not: that opening would change the old post.
  useEffect(
    () => (isEdit ? navigation.addListener('beforeRemove', resetComposer) : undefined),
    [navigation, isEdit],
  )

  return (
    <TopTabNavigator>
      <TopTabScreen name="CreatePosting" component={CreatePosting} options={{title: 'Posting'}} />
    </TopTabNavigator>
  )
}
