/*
 * Shows the web address that goes with a username, and a spinner beside it while the name is being
 * checked. The username is set off in its own style, so the member sees which part of the address
 * changes.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {CORE_WEB} from '@/core/environment'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Only the scheme at the start is cut off: a site on `host` gives "host/profile/".
 */
const PROFILE_PAGES = `${CORE_WEB.replace(/^https?:\/\//, '')}/profile/`

type Props = {label: string; username: string; isChecking: boolean}

/** Shown under a username field: the URL that the member's profile has with this username. */
export function ProfileAddress({label, username, isChecking}: Props) {
  return (
    <View row style={styles.line}>
      <Text type="fs12fw500DarkGrey" style={styles.address}>
        {`${label}  ${PROFILE_PAGES}`}
        <Text type="fs12fw600White">{username}</Text>
      </Text>
      {isChecking && <ActivityIndicator aria-label="Memeriksa username" color={colors.white} />}
    </View>
  )
}

/**
 * The minimum height also applies without the spinner, which keeps the line steadier when it comes
 * and goes.
 */
const styles = StyleSheet.create({
  line: {alignItems: 'center', gap: spacings.space8, minHeight: spacings.space24},
  address: {flex: 1},
})
