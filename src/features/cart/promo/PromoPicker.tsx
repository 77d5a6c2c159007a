/*
 * Shows the applied promo, or an invitation to use one, and mounts `PromoSheet` while it is open.
 * The caller holds the promo and supplies the requests.
 */
import {useState} from 'react'

import {SelectButton} from '@/shared/payment/methods/SelectButton'
import {images} from '@/ui/theme/images'

import {discountText, PromoSheet, type PromoControl} from './PromoSheet'

/** The promo's row above a pay bar, and the sheet that it opens. */
export function PromoPicker({promo: heldPromo, onApply, onRemove}: PromoControl) {
  const [isOpen, setIsOpen] = useState(false)
  // A promo with an empty code counts as none. The `??` in the title would otherwise let the empty
  // string through.
  const promo = heldPromo?.voucher_code ? heldPromo : null

  return (
    <>
      <SelectButton
        icon={images.iconDiscountNoOutline}
        title={promo?.voucher_code ?? 'Makin hemat dengan promo'}
        secondTitle={promo ? discountText(promo) : undefined}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <PromoSheet
          promo={promo}
          onApply={onApply}
          onRemove={onRemove}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  )
}
