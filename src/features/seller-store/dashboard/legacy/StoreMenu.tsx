/*
 * Lists the legacy dashboard's menu as full-width rows, with spacers that divide them into groups.
 * Each row opens a page by its route, except for the withdrawal, whose handler comes from the
 * page.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {myStoreStyles} from './myStoreStyles'

/**
 * The withdrawal is passed in because a seller without a PIN must create one first, and the page
 * holds that state. Pushing the route from here would skip this step. The two request rows show
 * regardless of the labels that the store has, unlike the banners higher up on the page.
 */
export function StoreMenu({onWithdraw}: {onWithdraw: () => void}) {
  return (
    <>
      <View size="normal" />
      <StoreMenuRow
        text="Complain"
        img={images.iconDangerTriangleWhite}
        onPress={() => pushRoute('SellerModerationList')}
      />
      <View size="normal" />
      <StoreMenuRow text="Withdrawal" img={images.iconWalletOpen} onPress={onWithdraw} />
      <StoreMenuRow
        text="Riwayat Saldo"
        img={images.iconWallet}
        onPress={() => pushRoute('SellerBalanceHistory')}
      />
      <StoreMenuRow
        text="Pengaturan"
        img={images.iconSettingWhite}
        onPress={() => pushRoute('SellerSetting')}
      />
      <View size="normal" />
      <StoreMenuRow
        text="Request Feature Instant"
        img={images.iconChatWhite}
        onPress={() => pushRoute('RequestInstant')}
      />
      <StoreMenuRow
        text="Request Feature Proses Kilat"
        img={images.iconChatWhite}
        onPress={() => pushRoute('RequestKilat')}
      />
    </>
  )
}

type RowProps = {text: string; img: ImageSource; onPress: () => void}

/**
 * The `Pressable` is the row itself, so its padding and the gap beside the icon react to a press
 * as well.
 */
function StoreMenuRow({text, img, onPress}: RowProps) {
  return (
    <Pressable onPress={onPress} style={styles.row}>
      <Image source={img} style={myStoreStyles.icon} />
      <Text wrap type="fs16fw400White">
        {text}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space36,
    height: spacings.space54,
    paddingHorizontal: spacings.space25,
    backgroundColor: colors.backgroundProduct,
  },
})
