/*
 * Lays out one member as a row of avatar, name and end button, and draws placeholder rows in the
 * same style. Sharing that style keeps the padding and gaps equal when real rows replace the
 * placeholders. The press that opens the profile wraps just the avatar, so the extra lines and the
 * button can have presses of their own.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {openProfile} from '@/shared/hub/hubRoutes'
import {MemberAvatar, MemberName} from '@/shared/hub/memberParts'
import {Pressable} from '@/ui/buttons/Pressable'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  person: {id: string; name?: string; photo?: string; category?: string}
  /**
   * When false, the avatar is drawn bare, without a press area or the "Profil" label.
   */
  opensProfile?: boolean
  afterName?: ReactNode
  /** At the row's end. */
  button: ReactNode
  /** The lines under the name. */
  children?: ReactNode
}

/** A member in a list of followers, followed members or recommendations. */
export function PersonRow({person, opensProfile = true, afterName, button, children}: Props) {
  // Built once because both branches below draw the same avatar, either inside a press area or
  // alone.
  const avatar = <MemberAvatar photo={person.photo} />

  return (
    <View testID="personRowTI" style={styles.row}>
      {opensProfile ? (
        <Pressable
          aria-label={`Profil ${person.name ?? ''}`}
          hitSlop={spacings.space8}
          onPress={() => openProfile(person.id)}
        >
          {avatar}
        </Pressable>
      ) : (
        avatar
      )}
      <View flex>
        <View row alignItems="center" gap={spacings.space6}>
          <MemberName name={person.name} category={person.category} />
          {afterName}
        </View>
        {children}
      </View>
      {button}
    </View>
  )
}

/**
 * Returns an array of six rows without a wrapper, so the parent's layout places them. The index
 * can serve as key because the rows never change order.
 */
export function PeopleShimmer() {
  return Array.from({length: 6}, (_, index) => (
    <View key={index} style={styles.row}>
      <Shimmer width={spacings.space40} height={spacings.space40} borderRadius={radius.round20} />
      <Shimmer width={spacings.space160} height={spacings.space16} />
    </View>
  ))
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
  },
})
