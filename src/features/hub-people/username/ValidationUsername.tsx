/*
 * Explains a refused username, and offers another try when the check itself failed. It draws on
 * the result of `useUsernameCheck` and shows nothing while a check runs.
 */
import {StyleSheet} from 'react-native'

import {TextLink} from '@/ui/buttons/TextLink'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {likelyRefusal} from './rules'
import type {UsernameCheck} from './useUsernameCheck'

/** Why the username was refused. */
export function ValidationUsername({username, check}: {username: string; check: UsernameCheck}) {
  if (!check.isRefused) return null

  // The check's own message comes first. An empty one counts as missing, and then "ab", with two
  // characters, gets the text about the minimum of three.
  return (
    <View row alignItems="center" gap={spacings.space8}>
      <Text aria-live="polite" type="fs12fw600Red" style={styles.message}>
        {check.message || likelyRefusal(username)}
      </Text>
      {check.retry && <TextLink text="Coba Lagi" type="fs14fw600Primary" onPress={check.retry} />}
    </View>
  )
}

const styles = StyleSheet.create({message: {flex: 1}})
