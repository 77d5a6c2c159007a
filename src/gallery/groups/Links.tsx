/*
 * Opens payment links from a button, once directly with an app's own scheme and once with a web
 * address after a pause.
 */
import {openPaymentLink} from '@/core/openURL'
import {delay} from '@/core/timing'
import {settings} from '@/platform/settings'
import {Button} from '@/ui/buttons/Button'

import {Specimen, Specimens} from '../Specimen'

/**
 * The pause stands for a request, so the link opens a second after the press.
 */
async function payOnTheWeb() {
  await delay(1_000)
  await openPaymentLink(`${settings.servicesHost}/ping`)
}

export function Links() {
  return (
    <Specimens>
      <Specimen title="An e-wallet that is not installed">
        <Button text="Bayar" onPress={() => void openPaymentLink('dompet://pay?id=1')} />
      </Specimen>
      <Specimen title="A web page, after a request">
        <Button text="Bayar di web" onPress={() => void payOnTheWeb()} />
      </Specimen>
    </Specimens>
  )
}
