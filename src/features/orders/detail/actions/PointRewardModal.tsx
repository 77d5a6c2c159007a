import {useTranslator} from '@/core/i18n/translator'
import {useCell} from '@/core/state/useCell'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {aPointReward} from '../transactionDetailState'

/**
 * Shows the points that a review has earned. They are credited already: the "claim" button only
 * closes the dialog.
 */
export function PointRewardModal() {
  const translate = useTranslator()
  const [points, setPoints] = useCell(aPointReward)
  const thanks = translate('transaction_detail.validation_review_point_received')
  const close = () => setPoints(null)

  return (
    <ModalConfirmation
      visible={points !== null}
      onRequestClose={close}
      image={images.pointReward}
      headerText={`${thanks} ${points} Di Vevir.`}
      negativeText={translate('button.claim')}
      negativePress={close}
    />
  )
}
