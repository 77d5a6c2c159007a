/*
 * Decides from the post and the signed-in member what stands at the end of a post's header: a
 * badge, a menu to edit and delete, a menu to report, or nothing. The checks run in a fixed order,
 * and the first that holds wins. The menu for an own post is a component of its own, so its hooks
 * for the deletion and the navigation run only for such posts.
 */
import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {use} from 'react'
import {StyleSheet} from 'react-native'

import {sMemberId} from '@/core/member/cells'
import {goBack} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isReadOnly} from '../state/posts'
import {DoDeleteFeed} from '../state/timelineState'
import type {TimelinePost} from '../state/types'
import {DotOptionsMenu} from './DotOptionsMenu'

/** The control at the end of a post's header: its author edits and deletes, others report. */
export function TimelinePostOptions({post}: {post: TimelinePost}) {
  const memberId = useCellValue(sMemberId)

  // Comes before the check for the author, so that an own post that is read-only gets the badge
  // and no menu.
  if (isReadOnly(post)) return <ReadOnlyBadge />
  // `memberId` is tested as well, so that an empty one does not match a post whose `member_id` is
  // empty too.
  if (memberId && post.member_id === memberId) return <OwnPostMenu post={post} />
  if (post.is_report) return null

  const report = () => openHubRoute('ReportList', {timelineId: post.id})
  return (
    <DotOptionsMenu
      postId={post.id}
      options={[{label: 'Laporkan Post', icon: 'iconReport', onPress: report}]}
    />
  )
}

function OwnPostMenu({post}: {post: TimelinePost}) {
  const deletion = DoDeleteFeed(post.id)
  // Read from the contexts, because `useNavigation` throws outside a navigator. Here both are then
  // undefined, and the menu still works.
  const navigation = use(NavigationContext)
  const isOnOwnPage = use(NavigationRouteContext)?.name === 'Comment'

  async function deletePost() {
    const isDeleted = await deletion.execute(post.id)
    // If the member has left the post's page meanwhile, `goBack` would close another page.
    if (isDeleted && isOnOwnPage && navigation?.isFocused()) goBack()
  }

  return (
    <DotOptionsMenu
      postId={post.id}
      loading={deletion.loading}
      options={[
        {
          label: 'Ubah Post',
          icon: 'iconEditNoLine',
          onPress: () => openHubRoute('CreatePost', {timelineId: post.id}),
        },
        {
          label: 'Hapus Post',
          icon: 'iconTrashGrey',
          confirmation: {question: 'Yakin untuk menghapus item ini?', yes: 'Ya, Hapus'},
          onPress: deletePost,
        },
      ]}
    />
  )
}

const ReadOnlyBadge = () => (
  <View style={styles.badge}>
    <Text type="fs12fw500White">Read only</Text>
  </View>
)

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: spacings.space10,
    paddingVertical: spacings.space4,
    borderRadius: radius.round20,
    backgroundColor: colors.blueHub,
  },
})
