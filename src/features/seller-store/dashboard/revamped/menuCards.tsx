import type {PropsWithChildren} from 'react'

import {openRoute} from '@/core/navigation/openRoute'
import {MenuSection} from '@/ui/menu/MenuSection'
import {MenuTile} from '@/ui/menu/MenuTile'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openProductsToRestock} from '../actions'
import type {storeDashboardDetail} from '../storeDashboardApi'
import {StoreWithdrawTile} from './StoreWithdrawTile'

export function ManageProductsCard({runningOut}: {runningOut?: number}) {
  return (
    <MenuSection title="Kelola Produk">
      <TileRow>
        <MenuTile
          title="Produk Saya"
          icon={images.iconPackageGreen}
          onPress={() => openRoute('Product')}
        />
        <MenuTile
          title="Tambah Produk"
          icon={images.iconProductAdd}
          onPress={() => openRoute('AddProduct')}
        />
        <MenuTile
          title="Akan habis"
          icon={images.iconTimeProduct}
          counter={runningOut}
          onPress={openProductsToRestock}
        />
      </TileRow>
    </MenuSection>
  )
}

export function StoreOthersCard({store}: {store?: storeDashboardDetail}) {
  return (
    <MenuSection title="Lainnya">
      <StoreWithdrawTile balance={store?.member_store_saldo} />
      <View size="small" />
      <TileRow>
        <MenuTile
          title="Riwayat Saldo"
          icon={images.iconHistory}
          onPress={() => openRoute('SellerBalanceHistory')}
        />
        <MenuTile
          title="Atur Toko"
          icon={images.iconSettingOn}
          onPress={() => openRoute('SellerSetting')}
        />
        <MenuTile
          title="Kunjungi Toko"
          icon={images.iconStore}
          onPress={() => openRoute('Store', {slug: store?.member_store_url ?? ''})}
        />
      </TileRow>
    </MenuSection>
  )
}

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

function TileRow({children}: PropsWithChildren) {
  return (
    <View row size="plain" gap={spacings.space8}>
      {children}
    </View>
  )
}
