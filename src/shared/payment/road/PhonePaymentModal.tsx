/*
 * Collects a phone number and then asks the member to approve the payment in the other app. The
 * parent owns both the visibility and `loading`: the button only passes the number to `fetchSnap`,
 * and the switch from the form to the countdown follows when `loading` becomes true.
 */
import {useState} from 'react'

import {Button} from '@/ui/buttons/Button'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Spinner} from '@/ui/feedback/Spinner'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isOvo} from '../rules'

/**
 * Only the length is checked here: "08123456" keeps the button locked, and "081234567" unlocks it.
 */
const MIN_NUMBER_LENGTH = 9
/** A minute. The countdown rounds down, and the extra half second makes it begin at 60. */
const APPROVAL_MS = 60_500

const OWNER_DECLARATION =
  '*Dengan memilih "lanjutkan", menegaskan Anda adalah pemilik akun ponsel dan menyetujui proses pembelian'

type Props = {
  modalPhone: boolean
  /**
   * Called here with false only, when the sheet asks to be closed.
   */
  setModalPhone: (isShown: boolean) => void
  /** While true, the sheet can't be closed, and asks the member to approve the payment. */
  loading: boolean
  /**
   * Also decides on the wording: `isOvo` looks at this name to choose between an OVO number and a
   * phone number.
   */
  paymentMethodName: string
  fetchSnap: (phone: string) => void
}

/** Asks for the phone number to charge when the member pays with OVO or phone credit. */
export function PhonePaymentModal(props: Props) {
  const {modalPhone, setModalPhone, loading, paymentMethodName: name, fetchSnap} = props
  // Kept here and not in the form, so the number is still filled in if the form comes back after a
  // failed payment.
  const [phone, setPhone] = useState('')

  return (
    <ModalView
      visible={modalPhone}
      label={`Pembayaran ${name}`}
      disabledBack={loading}
      onRequestClose={() => setModalPhone(false)}
    >
      {loading ? (
        <Waiting name={name} />
      ) : (
        <View gap={spacings.space16} paddingHorizontal={spacings.space6}>
          <Text center role="heading" type="fs18fw700White">
            {`Masukkan nomor ${isOvo(name) ? name : 'Ponsel'} kamu`}
          </Text>
          <TextInput
            borderActive
            placeholder="08XXXXXXXXXX"
            value={phone}
            onChangeText={setPhone}
          />
          <Button
            preset="button35"
            text="Lanjutkan"
            disabled={phone.length < MIN_NUMBER_LENGTH}
            onPress={() => fetchSnap(phone)}
          />
          <Text center type="fs12fw500DarkGrey">
            {isOvo(name)
              ? `*Setelah klik lanjutkan, segera buka aplikasi ${name} kamu`
              : OWNER_DECLARATION}
          </Text>
        </View>
      )}
    </ModalView>
  )
}

/**
 * Mounted when `loading` becomes true, so the minute starts with the payment request. Nothing
 * happens here when it runs out; the view stays until `loading` ends.
 */
function Waiting({name}: {name: string}) {
  // Kept in state, because the countdown redraws this component and a newly calculated end would
  // keep moving away.
  const [endTime] = useState(() => Date.now() + APPROVAL_MS)
  const seconds = useCountdown(endTime)

  return (
    <View gap={spacings.space8} marginBottom={spacings.space32}>
      <Spinner color={colors.primary} />
      <Text center role="heading" type="fs18fw700White">
        {`Silakan periksa aplikasi ${name} kamu`}
      </Text>
      <Text center type="fs14fw500DarkGrey">
        Selesaikan pembayaran dalam <Text type="fs14fw700Primary">{seconds}</Text> detik.
      </Text>
    </View>
  )
}
