/*
 * Stacks the order shortcuts, the account entries, the product categories, the company links, the
 * app version and the language choice in one scrolling page. The entry lists come from the shared
 * menu definitions and are drawn by the same component. The account entries differ from the other
 * lists in how they open: some of them first leave this page.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {AppVersionInfo} from '@/auth/signin/AppVersionInfo'
import {useTranslator} from '@/core/i18n/translator'
import {afterMove, goBack} from '@/core/navigation/openRoute'
import {openHistory} from '@/features/orders/history/transactionListState'
import {menusTransaction} from '@/shared/order/orderStatuses'
import {TextLink} from '@/ui/buttons/TextLink'
import {Screen} from '@/ui/layout/Screen'
import {MenuSection} from '@/ui/menu/MenuSection'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AccountUserCard} from '../menu/AccountUserCard'
import {EntryMenu} from '../menu/EntryMenu'
import {LanguageControl} from '../menu/LanguageSwitch'
import {MenuTransactionItem} from '../menu/TransactionStatusDashboard'
import {
  menusAccount,
  menusCompany,
  menusOtherProducts,
  openMenuEntry,
  type MenuEntry,
} from '../menus'
import {BurgerCategoryMenu} from './BurgerCategoryMenu'

const HEADING = 'fs14fw600White'

// This menu is designed with a separator under its last visible row too.
const OTHER_PRODUCTS = menusOtherProducts.map(entry => ({...entry, isLastItem: undefined}))

/** All menus of the account on one page. */
export function BurgerMenu() {
  const translate = useTranslator()
  // The arrow calls `openHistory` without arguments. Passed directly, it would receive the press
  // event where other callers give a status index.
  const history = (
    <TextLink type="fs14fw600DarkGrey" text="Riwayat Pesanan" onPress={() => openHistory()} />
  )

  return (
    <Screen edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <AccountUserCard />
        <View size="normal" />
        <MenuSection title="Pesanan Saya" titleType={HEADING} titleRight={history}>
          <View row>
            {menusTransaction(translate).map(shortcut => (
              <MenuTransactionItem key={shortcut.statusIndex} {...shortcut} />
            ))}
          </View>
        </MenuSection>
        <BurgerAccountMenu />
        <BurgerCategoryMenu />
        <EntryMenu title="Produk Lainnya" titleType={HEADING} entries={OTHER_PRODUCTS} />
        <EntryMenu title="Perusahaan" titleType={HEADING} entries={menusCompany} />
        <View style={styles.version}>
          <AppVersionInfo />
        </View>
        <MenuSection title={translate('label.language')} titleType={HEADING}>
          <LanguageControl />
        </MenuSection>
      </ScrollView>
    </Screen>
  )
}

/**
 * Has its own `onOpen`, unlike the two other entry menus of this page, because some of its entries
 * need this page closed first.
 */
const BurgerAccountMenu = () => (
  <EntryMenu
    title="Informasi Akun"
    titleType="fs12fw600White"
    entries={menusAccount}
    onOpen={openAccountEntry}
  />
)

function openAccountEntry(entry: MenuEntry) {
  // Entries without `navProfile` open straight away, and this page stays beneath whatever they
  // open.
  if (!entry.navProfile) return openMenuEntry(entry)

  // The opening is handed to `afterMove` before `goBack` starts the move, so that the entry opens
  // from the page underneath and not from this one. Swapping the two lines could let the move
  // begin before anything waits for it.
  afterMove(() => openMenuEntry(entry))
  goBack()
}

const styles = StyleSheet.create({version: {marginBottom: spacings.space16}})
