/*
 * Lists the account settings in two sections and decides what a pressed entry opens. Remote
 * switches are read while a section renders and can hide single entries. The hub's state is read
 * only at the press, so the list itself doesn't depend on it.
 */
import {ScrollView} from 'react-native'

import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import {openDestination} from '@/core/navigation/openRoute'
import type {Destination, RouteName} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {EntryMenu} from '../menu/EntryMenu'
import {
  menusSettingAdvanced,
  menusSettingInformation,
  openMenuEntry,
  type MenuEntry,
} from '../menus'

/** Opens the hub's tab through the main tabs, which closes the screens above them. */
const HUB_TAB: Destination = {name: 'MainTabStack', params: {screen: 'DeDarUriza'}}

/** Until the member has finished the hub's onboarding, the hub opens instead of these screens. */
const HUB_EDITORS: readonly (RouteName | undefined)[] = ['EditProfile', 'SocialHubSetting']

/** The settings that members reach from the account and the profile. */
export function SettingMenu() {
  return (
    <Screen edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <SettingAccountSection />
        <SettingAdvancedSection />
      </ScrollView>
      <HelpCenterFab customBottom={spacings.space72} />
    </Screen>
  )
}

function SettingAccountSection() {
  // The keys are route names, matched against each entry's nav. An entry without a key here can't
  // be switched off.
  const entries = switchedOn(menusSettingInformation, {
    NotificationSetting: useSwitch('SETTING_NOTIFICATION'),
    BadgesSetting: useSwitch('SETTING_BADGES'),
  })
  return <EntryMenu title="Informasi Akun" entries={entries} onOpen={openSetting} />
}

function SettingAdvancedSection() {
  const entries = switchedOn(menusSettingAdvanced, {
    MarketplaceNftSetting: useSwitch('SETTING_NFT_MARKETPLACE'),
  })
  return <EntryMenu title="Advance" entries={entries} onOpen={openSetting} />
}

/**
 * Only an explicit false hides an entry. With {BadgesSetting: false}, that entry goes, while one
 * whose route has no switch gives undefined and stays, as does an entry without a route.
 */
const switchedOn = (entries: readonly MenuEntry[], switches: {[Name in RouteName]?: boolean}) =>
  entries.filter(({nav}) => !nav || switches[nav] !== false)

function openSetting(entry: MenuEntry) {
  // Reads the cell without subscribing, which is enough in a press handler and gives the value at
  // that moment.
  const isNewToHub = needsHubOnboarding(readCell(aMemberDashboardProfileTimelineByToken))
  // An entry without a route never matches the list, so it goes to openMenuEntry even before the
  // onboarding is finished.
  if (isNewToHub && HUB_EDITORS.includes(entry.nav)) openDestination(HUB_TAB)
  else openMenuEntry(entry)
}
