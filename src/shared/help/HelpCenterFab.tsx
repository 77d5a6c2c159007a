import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {urlOpener} from '@/platform/links/urlOpener'
import {settings} from '@/platform/settings'
import {FAB, FABItem} from '@/ui/buttons/FAB'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

/** The floating way to the help centre and to the support's e-mail and WhatsApp. */
export function HelpCenterFab({customBottom}: {customBottom?: number}) {
  const size = spacings.space20

  return (
    <FAB
      label="Bantuan"
      icon={images.iconPobboHelpCenter}
      size={spacings.space45}
      childSize={spacings.space45}
      customBottom={customBottom}
    >
      <FABItem
        label="Pusat Bantuan"
        icon={images.iconHelpCircleGreen}
        size={size}
        onPress={openHelpCenter}
      />
      <FABItem label="Email" icon={images.iconEmail} size={size} onPress={openEmail} />
      <FABItem label="WhatsApp" icon={images.iconWhatsapp} size={size} onPress={openWhatsApp} />
    </FAB>
  )
}

const tryToOpen = (url: string) => urlOpener.open(url).catch(() => {})

const openHelpCenter = () =>
  tryToOpen(getValueRemoteConfig('HELP_CENTER_URL', 'string') || settings.websiteUrl)

const openEmail = () => tryToOpen(`mailto:${settings.supportEmail}?subject=&body=`)

function openWhatsApp() {
  const phone = settings.supportPhone
  urlOpener
    .open(`whatsapp://send?text=hello&phone=${phone}`)
    .catch(() => tryToOpen(`https://api.whatsapp.com/send/?phone=${phone}&text=&app_absent=0`))
}
