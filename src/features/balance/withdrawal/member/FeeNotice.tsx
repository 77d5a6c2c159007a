/*
 * Tells the member that a withdrawal costs a fee and shows the full terms in a sheet when the link
 * in the sentence is pressed. The terms are fixed text with a list of example fees, so they need
 * no request and take no part in working out an amount.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {FormSheet} from '@/ui/modal/FormSheet'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DashedBox} from '../parts'

/** Only shown in the terms. The fees that are charged come with the list of banks. */
const FEES = [
  'Bank BCA : 3.500',
  'Bank BNI : 3.500',
  'Bank BRI : 3.500',
  'Bank BSM/BSI : 5.000',
  'Bank BTPN/Jenius : 5.000',
  'Bank CIMB Niaga : 5.000',
  'Bank Digibank/DBS : 5.000',
  'Bank Mandiri : 3.500',
  'Bank Permata : 5.000',
  'Dana : 4.000',
  'GoPay : 4.000',
  'OVO : 4.000',
  'ShopeePay : 4.000',
]

/** Says that a withdrawal costs a fee, and opens the terms. */
export function FeeNotice() {
  // Kept here because nothing outside the notice needs to know whether the sheet is open.
  const [areTermsShown, setTermsShown] = useState(false)

  // The link is nested in the sentence so that it wraps with it. Its leading space is inside a
  // string because JSX drops the line break and indentation before the element.
  return (
    <DashedBox>
      <Text type="fs14fw500DarkGrey">
        Penarikan akan dikenakan biaya sesuai dengan
        <Text role="link" type="fs14fw700Primary" onPress={() => setTermsShown(true)}>
          {' S&K'}
        </Text>
      </Text>
      <FormSheet
        title="Syarat & Ketentuan"
        heightPercent={95}
        visible={areTermsShown}
        onClose={() => setTermsShown(false)}
      >
        <Terms />
      </FormSheet>
    </DashedBox>
  )
}

/**
 * Scrolls by itself, as the terms may be taller than the sheet. Each fee line is also its React
 * key, so two equal lines must not be added to the list.
 */
function Terms() {
  return (
    <ScrollView contentContainerStyle={styles.terms}>
      <Text type="fs16fw400White">
        {'Admin akan segera melakukan **review penarikan saldo kamu. Maksimal pencairan '}
        <Text type="fs16fw700White">{'2x24 jam '}</Text>
        hari kerja
      </Text>
      <View gap={spacings.space4}>
        <Text type="fs16fw600White">*biaya transfer Bank/E-Wallet:</Text>
        {FEES.map(line => (
          <Text key={line} type="fs16fw500DarkGrey">
            {line}
          </Text>
        ))}
      </View>
      <Text type="fs16fw400White">
        **Saldo tidak dapat kamu tarik, sebelum adanya transaksi yang dilakukan menggunakan saldo Do
        Zevi. Nuvexa berhak menahan saldo Do Zevi, jika berdasarkan pertimbangan kami ditemukan
        adanya indikasi penipuan, penyalahgunaan dan/atau tindak pelanggaran hukum lainnya
      </Text>
    </ScrollView>
  )
}

const styles = StyleSheet.create({terms: {gap: spacings.space16, padding: spacings.space6}})
