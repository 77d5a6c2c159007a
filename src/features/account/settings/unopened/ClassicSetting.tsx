/*
 * Stacks the page title, the profile card and the account menu in one scrolling column, and holds
 * no state of its own. The card shows the profile cell that the menu fills on mount if it is
 * empty.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {AccountMenu} from './AccountMenu'
import {ProfileHeaderCard} from './ProfileHeaderCard'

export function ClassicSetting() {
  return (
    <Screen edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Text center role="heading" type="fs20fw800White">
          Pengaturan
        </Text>
        <ProfileHeaderCard />
        <AccountMenu />
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({page: {gap: spacings.space12, paddingVertical: spacings.space12}})
