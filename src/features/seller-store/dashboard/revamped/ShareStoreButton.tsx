/*
 * Shares the store's public link, built from `CORE_MARKET` and the store's slug.
 */
import {CORE_MARKET} from '@/core/environment'
import {shareShortLink} from '@/core/share'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

/**
 * Until the slug is known a press does nothing, which keeps a link ending in "undefined" from
 * being shared. A missing name is passed on as an empty one.
 */
export function ShareStoreButton({name = '', slug}: {name?: string; slug?: string}) {
  return (
    <Pressable
      aria-label="Bagikan toko"
      hitSlop={spacings.space12}
      onPress={() => slug && shareShortLink(name, `${CORE_MARKET}/store/${slug}`)}
    >
      <Icon name="iconShareWhite" size={spacings.space20} />
    </Pressable>
  )
}
