/*
 * Heads the lines of one store in the cart, with a checkbox for the whole store and a link to its
 * page. The box and the link are separate touch targets, so ticking doesn't navigate. For an
 * unavailable store entry the box is left out, but the link still works.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {tickStore} from '../../editing/cartEdits'
import {REVAMPED_CART} from '../../state/designs'
import {isStoreTicked} from '../../state/rules'
import type {CartStoreRecord} from '../../state/types'
import {CartCheckboxRevamp} from '../CartCheckboxRevamp'

type Props = {store: CartStoreRecord; isUnavailable: boolean}

export function CartStoreHeader({store, isUnavailable}: Props) {
  // The checkbox state is derived from the store record on each render and not kept here, so it
  // follows edits made to single lines. Its new value is applied to the store through store_i,
  // while the link uses store_url as the slug.
  return (
    <View row style={[styles.header, isUnavailable && styles.withoutBox]}>
      {!isUnavailable && (
        <CartCheckboxRevamp
          label={`Pilih toko ${store.store_name}`}
          checked={isStoreTicked(store)}
          onChange={checked => tickStore(REVAMPED_CART, store.store_i, checked)}
        />
      )}
      <Pressable
        flex
        onPress={() => pushRoute('Store', {slug: store.store_url})}
        style={styles.store}
      >
        <StoreAvatar photo={store.store_photo} picture={images.iconStore} />
        <Text wrap type="fs16fw700White" numberOfLines={1}>
          {store.store_name}
        </Text>
      </Pressable>
    </View>
  )
}

/**
 * The left padding is added only without the checkbox, which otherwise fills that edge.
 */
const styles = StyleSheet.create({
  header: {
    height: spacings.space48,
    marginTop: spacings.space8,
    borderBottomWidth: spacings.space1,
    borderColor: colors.backgroundImage,
    backgroundColor: colors.backgroundProduct,
  },
  withoutBox: {paddingLeft: spacings.space16},
  store: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    paddingRight: spacings.space16,
  },
})
