/*
 * Draws the top row of a post, with the author on the left and the post's options on the right.
 * The details come from `post`, unless the viewer wrote it. The photo and the name are separate
 * buttons that both lead to the author's profile.
 */
import {StyleSheet} from 'react-native'

import {useNow} from '@/core/hooks/useNow'
import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {openProfile} from '@/shared/hub/hubRoutes'
import {MemberAvatar, MemberName} from '@/shared/hub/memberParts'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TimelinePostOptions} from '../actions/TimelinePostOptions'
import type {TimelinePost} from '../state/types'
import {postAge} from './rules'

export function PostHeader({post}: {post: TimelinePost}) {
  return (
    <View style={styles.header}>
      <TimelinePostAuthor post={post} />
      <TimelinePostOptions post={post} />
    </View>
  )
}

function TimelinePostAuthor({post}: {post: TimelinePost}) {
  // The viewer's own posts take the name and the photo from the profile, which may be newer.
  const viewer = useCellValue(aProfileData)
  // While no profile is loaded, `own` is undefined and the post's own details are shown.
  const own = viewer?.member_id === post.member_id ? viewer : undefined
  // An empty name in the profile also falls back to the one in the post, which `??` would not do.
  const name = own?.member_name || post.member
  // The age is worked out inside `useNow`, so it can move on while `post` stays the same.
  const age = useNow(() => postAge(post.feed_created))
  const openAuthor = () => openProfile(post.member_id)

  return (
    <View style={styles.author}>
      <Pressable aria-label={`Profil ${name}`} onPress={openAuthor}>
        <MemberAvatar photo={own?.member_photo || post.member_photo} />
      </Pressable>
      <View style={styles.words}>
        <Pressable onPress={openAuthor} style={styles.name}>
          <MemberName name={name} category={post.member_category} />
        </Pressable>
        <View style={styles.age}>
          <Text type="fs14fw400DarkGrey">{age}</Text>
          <EditedMark edited={post.status === 'Diedit'} />
        </View>
      </View>
    </View>
  )
}

/**
 * The dot belongs to the mark, so an unedited post has no separator left behind its age. The
 * status to compare with is "Diedit", although members read "Diubah".
 */
function EditedMark({edited}: {edited: boolean}) {
  if (!edited) return null
  return (
    <>
      <View style={styles.dot} />
      <Text type="fs14fw400DarkGrey">Diubah</Text>
    </>
  )
}

/**
 * `author` and `words` may shrink, so a long name gives way to the options instead of pushing them
 * out. `alignSelf` keeps the button as narrow as the name, so a press beside it doesn't open the
 * profile.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacings.space8,
  },
  author: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
  words: {flexShrink: 1},
  name: {alignSelf: 'flex-start', maxWidth: '100%'},
  age: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
  dot: {
    width: spacings.space4,
    height: spacings.space4,
    borderRadius: radius.round4,
    backgroundColor: colors.darkGrey,
  },
})
