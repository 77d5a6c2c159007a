/*
 * Lays out the account tab as one scrolling column of user card, menus, language switch, logout
 * and app version. The sections take no data from here. The page merely sees to it that a missing
 * profile is requested, and the card then reads it from the shared cell.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {AppVersionInfo} from '@/auth/signin/AppVersionInfo'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {requestMissingProfile} from '@/core/member/tasks'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {Header} from '@/shared/header/Header'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AccountUserCard} from '../menu/AccountUserCard'
import {LanguageSwitch} from '../menu/LanguageSwitch'
import {MyOrdersMenu} from '../menu/MyOrdersMenu'
import {CompanyMenu, InformationMenu, OtherProductsMenu} from './accountMenus'
import {LogoutButton} from './LogoutButton'

/** The tab "Akun". Guests have to sign in before it opens. */
export function Account() {
  useExitOnDoubleBack()
  // Requested on mount and again on return, so a profile that failed to load the first time gets
  // another chance without a restart.
  useMountEffect(requestMissingProfile)
  useOnReturn(requestMissingProfile)

  // The help button stands outside the scroll view, so it stays in place while the content moves.
  return (
    <Screen edges={['top']}>
      <Header headerText="Akun" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AccountUserCard />
        <View size="normal" />
        <MyOrdersMenu />
        <InformationMenu />
        <OtherProductsMenu />
        <CompanyMenu />
        <LanguageSwitch />
        <LogoutButton />
        <View size="normal" />
        <AppVersionInfo />
      </ScrollView>
      <HelpCenterFab />
    </Screen>
  )
}

const styles = StyleSheet.create({content: {paddingBottom: spacings.space40}})
