import {useNavigation} from '@react-navigation/native'

import {openRoute} from '@/core/navigation/openRoute'
import {DoBuyNow} from '@/features/cart/buyNow/buyNowState'
import {Button} from '@/ui/buttons/Button'

import type {ProductDetailRecord} from '../productDetailApi'
import {useAsMember} from '../useAsMember'

type Props = {product: ProductDetailRecord; isSoldOut: boolean}

export function BuyNowButton({product, isSoldOut}: Props) {
  const navigation = useNavigation()
  const asMember = useAsMember()
  const purchase = DoBuyNow()

  async function buy() {
    // A second press while the checkout slides in would create the order again.
    if (!navigation.isFocused()) return
    const isOrdered = await purchase.execute({id: product.variation_id, dataDetail: product})
    // A shopper who has left this page meanwhile is not pulled into the checkout.
    if (isOrdered && navigation.isFocused()) openRoute('CheckoutBuyNow')
  }

  return (
    <Button
      flex
      preset="button40activesuccess"
      text={isSoldOut ? 'Stok Habis' : 'Beli Langsung'}
      disabled={isSoldOut}
      loading={purchase.loading}
      onPress={() => asMember(buy)}
    />
  )
}
