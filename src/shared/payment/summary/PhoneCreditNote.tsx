/*
 * A sentence that ends in a pressable link, returned as a fragment with a bare string.
 */
import {openURL} from '@/core/openURL'
import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {Text} from '@/ui/Text'

const NOTE =
  'Nominal ini adalah akumulasi biaya admin payment gateway dan pembulatan nominal pulsa terdekat dengan nilai cart total. Info selengkapnya '

function openGuide() {
  // Read at each press, so a value that arrives after rendering still counts. Without one, the
  // press does nothing.
  const guide = getValueRemoteConfig('REDISION_GUIDE', 'string')
  if (guide) void openURL(guide)
}

/** Explains the admin fee of phone credit. Put it inside a `Text`. */
export function PhoneCreditNote() {
  return (
    <>
      {NOTE}
      <Text role="link" type="fs14fw700Primary" onPress={openGuide}>
        Baca disini
      </Text>
    </>
  )
}
