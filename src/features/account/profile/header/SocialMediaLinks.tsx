/*
 * Shows an icon link for each social address that a member has given and opens it on a press. With
 * no address at all it renders nothing.
 */
import {withWebScheme} from '@/core/format/url'
import type {HubMemberProfile} from '@/core/member/types'
import {openURL} from '@/core/openURL'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * The order here is the order on screen. `as const` keeps the field names literal, so they can
 * index the profile's links.
 */
const NETWORKS = [
  {field: 'website', name: 'Website', icon: 'iconSocmedWebsite'},
  {field: 'instagram', name: 'Instagram', icon: 'iconSocmedInstagram'},
  {field: 'telegram', name: 'Telegram', icon: 'iconSocmedTelegram'},
  {field: 'facebook', name: 'Facebook', icon: 'iconSocmedFacebook'},
] as const

export function SocialMediaLinks({links}: {links: HubMemberProfile['social_media']}) {
  // Filters and joins in one pass: an empty website and a filled Instagram address give a single
  // entry, with its address attached.
  const given = NETWORKS.flatMap(network => {
    const address = links?.[network.field]
    return address ? {...network, address} : []
  })
  if (given.length === 0) return null

  return (
    <View row width="55%" alignSelf="center" justifyContent="space-evenly">
      {given.map(({name, icon, address}) => (
        <Pressable
          key={name}
          role="link"
          aria-label={name}
          hitSlop={spacings.space10}
          onPress={() => openURL(withWebScheme(address, 'https'))}
        >
          <Icon name={icon} size={spacings.space22} />
        </Pressable>
      ))}
    </View>
  )
}
