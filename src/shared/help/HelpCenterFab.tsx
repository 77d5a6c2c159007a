import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {urlOpener} from '@/platform/links/urlOpener'
import {settings} from '@/platform/settings'
import {FAB, FABItem} from '@/ui/buttons/FAB'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

/** A floating button that unfolds the ways to get help. */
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

const openHelpCenter = () =>
  urlOpener.tryOpen(getValueRemoteConfig('HELP_CENTER_URL', 'string') || settings.websiteUrl)

const openEmail = () => urlOpener.tryOpen(`mailto:${settings.supportEmail}?subject=&body=`)

async function openWhatsApp() {
  const phone = settings.supportPhone
  if (await urlOpener.tryOpen(`whatsapp://send?text=hello&phone=${phone}`)) return
  await urlOpener.tryOpen(`https://api.whatsapp.com/send/?phone=${phone}&text=&app_absent=0`)
}
