/*
 * Shows the store which account its withdrawal is paid to and whom to contact to change it.
 * Without an account, the box holds a spinner or a retry instead, depending on whether a load is
 * running.
 */
import type {PayoutAccount} from '@/features/seller-store/account/sellerStoreApi'
import {settings} from '@/platform/settings'
import {Spinner} from '@/ui/feedback/Spinner'
import {NextPageFailure} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'

import {DashedBox} from '../parts'

/**
 * The caller also leaves the account out when the loaded one has no number, so a finished load can
 * still end in the retry.
 */
type Props = {account?: PayoutAccount; isLoading: boolean; onRetry: () => void}

/**
 * The account that the money goes to. No withdrawal works without it, so a failed load can be
 * retried here.
 */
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
