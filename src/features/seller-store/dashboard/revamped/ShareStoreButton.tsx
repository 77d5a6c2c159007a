import {CORE_MARKET} from '@/core/environment'
import {shareShortLink} from '@/core/share'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

import type {storeDashboardDetail} from '../storeDashboardApi'

export function ShareStoreButton({store}: {store?: storeDashboardDetail}) {
  const link = `${CORE_MARKET}/store/${store?.member_store_url ?? ''}`

  return (
    <Pressable
      aria-label="Bagikan toko"
      hitSlop={spacings.space12}
      onPress={() => shareShortLink(store?.member_store_name ?? '', link)}
    >
      <Icon name="iconShareWhite" size={spacings.space20} />
    </Pressable>
  )
}
