/*
 * Shows the terms and conditions in a scrolling sheet. Their text is put together once, when the
 * module loads, with the site names taken from the settings. The sheet keeps no state: its caller
 * decides when it is visible and is told through `onClose` when to hide it.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {settings} from '@/platform/settings'
import {FormSheet} from '@/ui/modal/FormSheet'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

const withoutScheme = (address: string) => address.replace(/^\w+:\/\//, '')

/**
 * The domains that the terms mention. The sandbox, a server for trying out the app, has none, so
 * the app's name takes their place.
 */
const SITES = settings.webHost.startsWith(`${settings.apiHost}/`)
  ? 'Nuvexa'
  : `${withoutScheme(settings.webHost)} dan ${withoutScheme(settings.marketHost)}`

/**
 * `SITES` is the app's name if the web host is a path below the API host, and otherwise both hosts
 * joined by "dan". The slash in that test matters: without it, a host that merely begins with the
 * same characters would match too.
 */
const TERMS = [
  `Selamat datang di ${SITES}.`,
  'Mohon baca Syarat & Ketentuan ini dengan saksama.',
  'Syarat & Ketentuan ini mengatur akses Anda ke platform Nuvexa dan penggunaan seluruh layanannya.',
  'Dengan mengakses platform atau menggunakan layanan kami, Anda dianggap telah menerima Syarat & Ketentuan ini.',
  'Jika Anda tidak menyetujuinya, mohon berhenti menggunakan platform.',
  'Layanan kami hanya tersedia bagi pemilik akun.',
  'Akses tanpa izin ke area yang dilindungi dilarang dan merupakan pelanggaran hukum Republik Indonesia.',
  'Pengguna yang berusia di bawah 18 tahun wajib memperoleh persetujuan orang tua atau wali, yang sekaligus bertanggung jawab atas tindakan pengguna, biaya yang timbul, dan kepatuhan pengguna pada Syarat & Ketentuan ini.',
  'Tanpa persetujuan tersebut, Anda harus berhenti menggunakan platform.',
].join(' ')

export function TermsSheet({visible, onClose}: {visible: boolean; onClose: () => void}) {
  return (
    <FormSheet title="Syarat & Ketentuan" heightPercent={95} visible={visible} onClose={onClose}>
      <ScrollView>
        <Text type="fs16fw500White" style={styles.terms}>
          {TERMS}
        </Text>
      </ScrollView>
    </FormSheet>
  )
}

const styles = StyleSheet.create({terms: {padding: spacings.space6, lineHeight: spacings.space24}})
