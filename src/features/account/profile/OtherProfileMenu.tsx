/*
 * Builds the menu that leads from a profile to the same member's pages elsewhere in the app. Two
 * rows depend on remote switches. The targets are worked out when a row is pressed, from the cells
 * as they stand then, so the menu needn't redraw when those cells change.
 */
import {aProfileData, sMemberId} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {MenuSection} from '@/ui/menu/MenuSection'
import {images} from '@/ui/theme/images'

import {MenuRow} from '../menu/MenuRow'
import type {MenuEntry} from '../menus'
import {isOwnProfile, ownsStore} from './rules'

/** Links a member's profile to their pages in other parts of the app. */
export function OtherProfileMenu({memberId}: {memberId: string}) {
  const hasNft = useFixedSwitch('MENU_NFT')
  const hasLaunchpad = useFixedSwitch('MENU_LAUNCHPAD')

  const entries: MenuEntry[] = [
    {
      title: 'Marketplace',
      logo: images.iconViDedevoGrey,
      toggle: true,
      onPress: () => openMarketplace(memberId),
    },
    {
      title: 'Rovado Zuv',
      logo: images.iconRaZurGrey,
      toggle: true,
      onPress: () => openHub(memberId),
    },
    {title: 'NFT', logo: images.iconNFT, toggle: hasNft, onPress: () => openNft(memberId)},
    {title: 'Nu Launchpad', logo: images.logoNuLaunchpad, toggle: hasLaunchpad},
  ]
  // Hidden rows go first, so that `at(-1)` finds the last row really drawn and leaves out its
  // separator. With both switches off, that is "Rovado Zuv".
  const shown = entries.filter(entry => entry.toggle)

  return (
    <MenuSection title="Profil Lainnya">
      {shown.map(entry => (
        <MenuRow key={entry.title} {...entry} isLastItem={entry === shown.at(-1)} />
      ))}
    </MenuSection>
  )
}

function openMarketplace(memberId: string) {
  const member = readCell(afMemberDashboardProfileTimeline(memberId))

  // The member's own profile has to be tested first, or an owner of a store would be sent to its
  // public page and not to the dashboard. A member who passes neither test gets `StoreDashboard`
  // with the id.
  if (isOwnProfile(memberId, readCell(sMemberId))) pushRoute('MarketDashboard')
  else if (ownsStore(member)) pushRoute('Store', {slug: member?.store_slug ?? ''})
  else pushRoute('StoreDashboard', {memberId})
}

function openHub(memberId: string) {
  // This asks about the signed-in member, not the one whose profile is open: whoever still needs
  // the onboarding goes there first.
  if (needsHubOnboarding(readCell(aProfileData))) openRoute('DeDarUriza')
  else pushRoute('SocialHub', {memberId})
}

function openNft(memberId: string) {
  // An empty id opens the member's own dashboard. Otherwise the id travels in the route, where
  // `useTypeSection` reads it to offer the types for another member's page.
  if (memberId) pushRoute('OthersNFT', {memberId})
  else pushRoute('NFTDashboard')
}
