import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openProfile} from '../hubRoutes'
import {MemberAvatar, MemberName} from '../memberParts'
import type {MemberSearchResult} from './memberSearchApi'
import {rememberSearchedMember} from './memberSearchState'

type Props = {
  item: MemberSearchResult
  /** Called instead of opening the member's profile. */
  onSelect?: () => void
}

export function ProfileSearchItem({item, onSelect}: Props) {
  function open() {
    rememberSearchedMember(item)
    openProfile(item.member_id)
  }

  return (
    <Pressable testID="profileSearchItemTI" onPress={onSelect ?? open} style={styles.row}>
      <MemberAvatar photo={item.member_photo} />
      <View flex>
        <MemberName name={item.member_name} category={item.member_category} />
        <Text type="fs14fw400DarkGrey" numberOfLines={1}>
          {item.member_username ?? '-'}
        </Text>
      </View>
    </Pressable>
  )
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
