import type {PayoutAccount} from '@/features/seller-store/account/sellerStoreApi'
import {settings} from '@/platform/settings'
import {Spinner} from '@/ui/feedback/Spinner'
import {NextPageFailure} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'

import {DashedBox} from '../parts'

type Props = {account?: PayoutAccount; isLoading: boolean; onRetry: () => void}

/** Where the money goes. While that is not known, it is the reason why the button is grey. */
export function PayoutNotice({account, isLoading, onRetry}: Props) {
  if (!account) {
    return (
      <DashedBox>
        {isLoading ? <Spinner size="small" /> : <NextPageFailure onRetry={onRetry} />}
      </DashedBox>
    )
  }

  return (
    <DashedBox>
      <Text type="fs14fw500DarkGrey">
        {'Dana akan ditransfer ke '}
        <Text type="fs14fw700White">
          {`${account.rekening_bank} ${account.rekening_number} a/n ${account.rekening_nama}`}
        </Text>
        {', Jika Anda ingin\nmengubah no. rekening saat ini, silahkan hubungi '}
        <Text type="fs14fw700Primary">{settings.supportEmail}</Text>
      </Text>
    </DashedBox>
  )
}
