/*
 * Shows the app's version label, with a spinner in its place until the label has loaded, and a
 * link to a guide. Remote configuration holds both the switch that shows the link and the address
 * that it opens.
 */
import {useState} from 'react'

import {getAppVersionLabel} from '@/core/getAppVersionLabel'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {openURL} from '@/core/openURL'
import {getValueRemoteConfig, useSwitch} from '@/core/remoteConfig/values'
import {TextLink} from '@/ui/buttons/TextLink'
import {Text} from '@/ui/Text'
import {Spinner} from '@/ui/feedback/Spinner'
import {View} from '@/ui/View'

export function AppVersionInfo() {
  const [version, setVersion] = useState('')
  const hasGuide = useSwitch('VERSION_GUIDE_STATUS')
  useMountEffect(() => getAppVersionLabel().then(setVersion))

  return (
    <View alignItems="center">
      {version ? <Text type="fs14fw500DarkGrey">{version}</Text> : <Spinner inline />}
      {hasGuide && (
        <TextLink type="fs14fw600White" text="Pelajari lebih lanjut" onPress={openGuide} />
      )}
    </View>
  )
}

function openGuide() {
  // The switch and the address are separate remote values, so the link can be visible without an
  // address. A press then does nothing.
  const address = getValueRemoteConfig('VERSION_GUIDE', 'string')
  if (address) void openURL(address)
}
