import {StyleSheet} from 'react-native'

import {settings} from '@/platform/settings'
import {FormField} from '@/ui/form/FormField'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {PayoutAccount} from '../../account/sellerStoreApi'

/** Shows the account that the store's money is paid to. Only support can change it. */
export function PayoutInfo({account}: {account: PayoutAccount | undefined}) {
  return (
    <View gap={spacings.space8}>
      <Text role="heading" type="fs16fw600White">
        Info Rekening
      </Text>
      <View style={styles.notice}>
        <Text type="fs14fw500DarkGrey">
          Untuk mengubah info rekening, silahkan hubungi{' '}
          <Text type="fs14fw600Primary">{settings.supportEmail}</Text>
        </Text>
      </View>
      <PayoutField label="Nama Bank" value={account?.rekening_bank} />
      <PayoutField label="Nomor Rekening" value={account?.rekening_number} />
      <PayoutField label="Nama Nasabah" value={account?.rekening_nama} />
    </View>
  )
}

function PayoutField({label, value}: {label: string; value?: string}) {
  return <FormField disabled label={label} value={value || '-'} inputStyle={styles.value} />
}

const styles = StyleSheet.create({
  // Lighter than the text of other disabled fields, because this one is there to be read.
  value: {color: colors.grey},
  notice: {
    padding: spacings.space12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.round7,
    borderColor: colors.darkGrey,
  },
})
