/*
 * Builds the menu cards below the sales section: managing products, the balance with the store's
 * settings, and the requestable features. Most tiles open a fixed route, while restocking goes
 * through a shared action and the visit to the store needs its slug. Values that come from the
 * server are passed in by the dashboard, so these cards neither load nor store anything.
 */
import type {PropsWithChildren} from 'react'

import {openRoute} from '@/core/navigation/openRoute'
import {MenuSection} from '@/ui/menu/MenuSection'
import {MenuTile} from '@/ui/menu/MenuTile'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {images, type ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openProductsToRestock} from '../actions'
import {StoreWithdrawTile} from './StoreWithdrawTile'

/**
 * `runningOut` goes unchanged to the counter of the tile "Akan habis", so it is undefined there
 * until the figures have loaded. That tile alone uses `openProductsToRestock` in place of a plain
 * route.
 */
export function ManageProductsCard({runningOut}: {runningOut?: number}) {
  return (
    <MenuSection title="Kelola Produk">
      <TileRow>
        <MenuTile
          title="Produk Saya"
          iconCustom={greenIcon('iconPackageGreen')}
          onPress={() => openRoute('Product')}
        />
        <MenuTile
          title="Tambah Produk"
          iconCustom={greenIcon('iconProductAdd')}
          onPress={() => openRoute('AddProduct')}
        />
        <MenuTile
          title="Akan habis"
          iconCustom={greenIcon('iconTimeProduct')}
          counter={runningOut}
          onPress={openProductsToRestock}
        />
      </TileRow>
    </MenuSection>
  )
}

/**
 * The balance is only handed on to `StoreWithdrawTile`, which formats it. "Kunjungi Toko" does
 * nothing while there is no slug, because the route `Store` is opened with the slug as its
 * parameter.
 */
export function StoreOthersCard({balance, slug}: {balance?: number; slug?: string}) {
  return (
    <MenuSection title="Lainnya">
      <StoreWithdrawTile balance={balance} />
      <View size="small" />
      <TileRow>
        <MenuTile
          title="Riwayat Saldo"
          iconCustom={greenIcon('iconHistory')}
          onPress={() => openRoute('SellerBalanceHistory')}
        />
        <MenuTile
          title="Atur Toko"
          iconCustom={greenIcon('iconSettingWhite')}
          onPress={() => openRoute('SellerSetting')}
        />
        <MenuTile
          title="Kunjungi Toko"
          iconCustom={greenIcon('iconStore')}
          onPress={() => slug && openRoute('Store', {slug})}
        />
      </TileRow>
    </MenuSection>
  )
}

/**
 * These tiles pass `icon` with a picture from `images`, not `iconCustom`, so they do not go
 * through `greenIcon` and its tint. The two routes carry the names of the screens `RequestInstant`
 * and `RequestKilat`.
 */
export function StoreFeaturesCard() {
  return (
    <MenuSection title="Fitur Toko">
      <TileRow>
        <MenuTile
          title="Instant"
          icon={images.iconInstant}
          onPress={() => openRoute('RequestInstant')}
        />
        <MenuTile
          title="Proses Kilat"
          icon={images.iconKilat}
          onPress={() => openRoute('RequestKilat')}
        />
      </TileRow>
    </MenuSection>
  )
}

/**
 * Being a `const`, this is set only when the module has run to this point. The components above
 * may use it because they call it while rendering, but a call at the top level above this line
 * would throw.
 */
const greenIcon = (name: ImageKey) => (
  <Icon name={name} size={spacings.space22} color={colors.primary} />
)

/**
 * Keeps the gap between tiles the same in each card.
 */
function TileRow({children}: PropsWithChildren) {
  return (
    <View row gap={spacings.space8}>
      {children}
    </View>
  )
}
