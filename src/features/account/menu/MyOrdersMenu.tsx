import {StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {openHistory} from '@/features/orders/history/transactionListState'
import {menusTransaction} from '@/shared/order/orderStatuses'
import {Pressable} from '@/ui/buttons/Pressable'
import {MenuSection} from '@/ui/menu/MenuSection'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TransactionStatusDashboard} from './TransactionStatusDashboard'

const ALL_STATUSES = 0

export function MyOrdersMenu() {
  const translate = useTranslator()

  const seeAll = (
    <Pressable
      hitSlop={spacings.space12}
      onPress={() => openHistory(ALL_STATUSES)}
      style={styles.link}
    >
      <Text type="fs14fw500DarkGrey">Lihat Semua</Text>
      <View size="plain" style={styles.pointingRight}>
        <Icon name="iconChevronDown" size={spacings.space18} color={colors.darkGrey} />
      </View>
    </Pressable>
  )

  return (
    <MenuSection title="Pesanan Saya" titleRight={seeAll}>
      <View row size="plain">
        {menusTransaction(translate).map(shortcut => (
          <TransactionStatusDashboard key={shortcut.statusIndex} {...shortcut} />
        ))}
      </View>
    </MenuSection>
  )
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: spacings.space2},
  pointingRight: {transform: [{rotate: '-90deg'}]},
})
