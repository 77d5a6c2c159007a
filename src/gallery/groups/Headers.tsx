/*
 * Lines up the headers, page headers, avatars and menu tiles in their variants, including long
 * titles that test how text is cut or wrapped. Buttons answer with a snackbar in place of
 * navigation. The notification counters come from a shared cell, which is filled with sample
 * numbers on mount and reset on unmount.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {showSnackbar} from '@/core/snackbar'
import {resetCell, writeCell} from '@/core/state/cells'
import {Header} from '@/shared/header/Header'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {aCounterNotification} from '@/shared/notifications/counters'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {MenuLink} from '@/ui/menu/MenuLink'
import {MenuSection} from '@/ui/menu/MenuSection'
import {MenuTile} from '@/ui/menu/MenuTile'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {PageHeader} from '@/ui/navigation/PageHeader'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * The counters cover none, one digit and three digits, so a badge can be judged at each width. The
 * titles double as React keys and as the snackbar text, so they must differ from one another.
 */
const TILES = [
  {title: 'Keranjang', icon: images.iconBuyWhite, counter: 0},
  {title: 'Notifikasi', icon: images.iconNotificationWhite, counter: 7},
  {title: 'Pesanan yang Dikomplain', icon: images.iconDocument, counter: 100},
]

/** Links to other screens do nothing here, because the gallery has no screens. */
export function Headers() {
  // Feeds just the header that has a back arrow and a search box; the other headers get no search
  // value from here.
  const [search, setSearch] = useState('')

  // The cell lives outside this component, so without the reset on leaving, the sample counts
  // would stay in it for whatever reads it next. The cart count is a string while the other two
  // are numbers, which exercises both forms.
  useMountEffect(() => {
    writeCell(aCounterNotification, {counter_wishlist: 3, counter_cart: '24', counter_razur: 150})
    return () => resetCell(aCounterNotification)
  })

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Header disabled />
        <Header
          haveArrowBack
          value={search}
          onChangeText={setSearch}
          onSubmit={() => showSnackbar(search)}
        />
        <Header haveArrowBack headerText="Legenda Pendekar Nusantara Bangkit Kembali Edisi Dua" />
        <Header notShowSearch isProfile />
        <Header haveArrowBack headerText="Pengaturan" CustonIconList={NoIcons} />
        <PageHeader title="Pendaftaran" onBack={() => showSnackbar('Kembali')} />
        <PageHeader title="Legenda Pendekar Nusantara Bangkit Kembali Edisi Dua" />
        <View size="normal" row alignItems="center" paddingHorizontal={spacings.space16}>
          <HeaderBackButton onPress={() => showSnackbar('Kembali')} />
          <View row alignItems="center" gap={spacings.space12}>
            <StoreAvatar />
            <StoreAvatar photo="0" />
            <StoreAvatar isReview={false} />
          </View>
        </View>
        <MenuSection
          title="Transaksi"
          titleRight={<MenuLink text="Lihat Semua" onPress={() => showSnackbar('Lihat Semua')} />}
        >
          <View row gap={spacings.space8}>
            {TILES.map(tile => (
              <MenuTile key={tile.title} {...tile} onPress={() => showSnackbar(tile.title)} />
            ))}
          </View>
        </MenuSection>
      </ScrollView>
      <HelpCenterFab />
    </>
  )
}

/**
 * Takes the place of the header's icons with nothing. Declaring it below its use works because
 * `Headers` reads it while rendering, after the module has run. At module level it also stays the
 * same function between renders, which an inline arrow would not.
 */
const NoIcons = () => null
