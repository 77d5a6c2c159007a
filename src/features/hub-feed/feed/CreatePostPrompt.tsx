/*
 * Draws the card above a list of posts that leads to the composer, with the viewer's avatar beside
 * it as a way to their profile. The viewer comes from the shared profile cell, which is filled on
 * mount if it is still empty. The text bar opens the composer plainly, while the two shortcuts
 * open it for media.
 */
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {DoGetProfile} from '@/core/member/tasks'
import {pushRoute} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {openProfile} from '@/shared/hub/hubRoutes'
import {MemberAvatar} from '@/shared/hub/memberParts'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {POST_INSET} from '../post/metrics'

/**
 * The text bar passes no params; `Shortcut` passes `isForMedia`.
 */
const openComposer = (params?: RouteParams['CreatePost']) =>
  pushRoute('TimelineNavigator', {screen: 'CreatePost', params})

/** Invites the viewer to write a post. Above another member's posts it draws nothing. */
export function CreatePostPrompt({isUser}: {isUser: boolean}) {
  const viewer = useCellValue(aProfileData)
  const profile = DoGetProfile()
  // Fetches the profile just when the cell has none. Until it arrives, the avatar has no photo.
  useMountEffect(() => viewer ?? profile.execute())
  // Has to come after the hooks, since React needs the same hooks on each render even if `isUser`
  // changes. The profile is therefore loaded even where nothing is drawn.
  if (!isUser) return null

  return (
    <View style={styles.card}>
      <View row style={styles.invitation}>
        <Pressable aria-label="Profil saya" onPress={() => openProfile(viewer?.member_id ?? '')}>
          <MemberAvatar photo={viewer?.member_photo} />
        </Pressable>
        <Pressable flex onPress={() => openComposer()} style={styles.bar}>
          <Text type="fs14fw600StatusUpdate" numberOfLines={1}>
            Apa yang sedang kamu pikirkan...
          </Text>
        </Pressable>
      </View>
      <View row>
        <Shortcut icon="iconCameraTimeline" label="Foto" />
        <Shortcut icon="iconVideo" label="Video" />
      </View>
    </View>
  )
}

/**
 * Photo and video differ in icon and label alone. Both open the composer with the same params.
 */
function Shortcut({icon, label}: {icon: ImageKey; label: string}) {
  return (
    <Pressable flex onPress={() => openComposer({isForMedia: true})} style={styles.shortcut}>
      <Icon name={icon} size={spacings.space22} />
      <Text type="fs14fw600White">{label}</Text>
    </Pressable>
  )
}

/**
 * The card's height is fixed. The shortcuts take their own height, and `flex: 1` gives the
 * invitation the rest. The thick bottom border sets the card off from what follows.
 */
const styles = StyleSheet.create({
  card: {
    height: spacings.space150,
    paddingHorizontal: POST_INSET,
    backgroundColor: colors.backgroundProduct,
    borderBottomWidth: spacings.space8,
    borderBottomColor: colors.background,
  },
  invitation: {
    flex: 1,
    alignItems: 'center',
    gap: spacings.space10,
    borderBottomWidth: 1,
    borderBottomColor: colors.backgroundImage,
  },
  bar: {
    height: spacings.space44,
    justifyContent: 'center',
    paddingHorizontal: spacings.space16,
    borderRadius: radius.round30,
    backgroundColor: colors.background,
  },
  shortcut: {
    height: spacings.space56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
  },
})
