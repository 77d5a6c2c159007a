/*
 * Draws the bar above a conversation: the back button, then either a spinner or the counterpart's
 * photo, name and presence. All of it comes from the `counterpart` prop; only the presence text is
 * worked out here.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {useNow} from '@/core/hooks/useNow'
import {goBack} from '@/core/navigation/openRoute'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {presenceText} from '../rules'
import type {Counterpart} from '../useCounterpart'

export function ChatHeader({counterpart}: {counterpart: Counterpart}) {
  const {isLoading, name, photo, presence} = counterpart
  // Computed inside `useNow`, so that the text can follow the clock while `presence` stays the
  // same.
  const lastSeen = useNow(() => presenceText(presence))

  // Once loaded without a name, only the back button remains. The ternary gives null for an empty
  // name; with `&&` the empty string would itself become a child of the View, and React Native
  // wants strings inside Text.
  return (
    <View row style={styles.bar}>
      <HeaderBackButton onPress={goBack} />
      {isLoading && <ActivityIndicator aria-label="Memuat" color={colors.white} />}
      {!isLoading && name ? (
        <>
          <StoreAvatar photo={photo} />
          <View flex>
            <Text role="heading" numberOfLines={1} type="fs16fw700White">
              {name}
            </Text>
            <Text
              numberOfLines={1}
              type={presence.online ? 'fs12fw500Primary' : 'fs12fw500DarkGrey'}
            >
              {lastSeen}
            </Text>
          </View>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    gap: spacings.space10,
    minHeight: spacings.space60,
    paddingHorizontal: spacings.space16,
    borderBottomWidth: 1,
    borderBottomColor: colors.backgroundImage,
  },
})
