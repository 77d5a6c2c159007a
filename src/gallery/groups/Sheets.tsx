/*
 * Shows a button for each name in a list, and opens the matching sheet, dialog or date filter when
 * it is pressed. One state value holds the name of the open overlay, so no two are asked to show
 * at once. The overlays are all rendered from the start; each derives its visibility by comparing
 * its own name with that value, and closing it clears the value.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {WishlistAddedDialog} from '@/features/product/detail/sections/WishlistAddedDialog'
import {Button} from '@/ui/buttons/Button'
import {ModalFilterDate} from '@/ui/date/ModalFilterDate'
import {FormSheet} from '@/ui/modal/FormSheet'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {Specimen, Specimens} from '../Specimen'

/**
 * `as const` turns the names into a union of literals, so a misspelled name in `showing` or in a
 * comparison with `shown` fails to compile. Each name is also a button's text and key, so it must
 * be unique. A name added here gets a button at once, but opens nothing until an overlay compares
 * with it.
 */
const NAMES = [
  'Sheet',
  'Long sheet',
  'Centred sheet',
  'Locked sheet',
  'Form sheet',
  'Question',
  'Busy question',
  'Notice',
  'Kept product',
  'Date range',
] as const
/**
 * The space at the end keeps the sentences apart when `Terms` repeats them.
 */
const TERMS = 'Pesanan diproses penjual paling lambat 1 x 24 jam setelah pembayaran diterima. '

export function Sheets() {
  // Undefined means that nothing is open.
  const [shown, setShown] = useState<(typeof NAMES)[number]>()
  const close = () => setShown(undefined)
  // With `shown` at 'Notice', `showing('Notice')` gives `visible: true` and `showing('Sheet')`
  // gives false. FormSheet and ModalFilterDate have other names for these two props, so they are
  // passed there by hand.
  const showing = (name: typeof shown) => ({visible: shown === name, onRequestClose: close})
  // Both questions spread this after `showing`. Either answer only closes the dialog, and nothing
  // is deleted.
  const question = {
    headerText: 'Hapus produk ini?',
    textDesc: 'Produk yang sudah dihapus tidak dapat dikembalikan ke etalase tokomu.',
    negativeText: 'Batal',
    negativePress: close,
    positiveText: 'Ya, Hapus Produk Sekarang',
    positivePress: close,
  }

  return (
    <Specimens>
      <Specimen title="Open one">
        {NAMES.map(name => (
          <Button
            key={name}
            preset="button40darkGreyBorder"
            text={name}
            onPress={() => setShown(name)}
          />
        ))}
      </Specimen>
      <ModalView {...showing('Sheet')} headerText="Ketentuan" separator animationType="slide">
        <Terms times={2} />
        <Button text="Salin" onPress={() => showSnackbar('Berhasil disalin')} />
      </ModalView>
      <ModalView {...showing('Long sheet')} headerText={TERMS}>
        <ScrollView>
          <Terms times={60} />
        </ScrollView>
      </ModalView>
      <ModalView {...showing('Centred sheet')} headerText="Ketentuan" isCenter>
        <Terms times={2} />
      </ModalView>
      <ModalView {...showing('Locked sheet')} headerText="Ketentuan" disabledBack>
        <Terms times={2} />
        <Button text="Mengerti" onPress={close} />
      </ModalView>
      <FormSheet
        title="Ketentuan"
        heightPercent={50}
        visible={shown === 'Form sheet'}
        onClose={close}
      >
        <Terms times={2} />
      </FormSheet>
      <WishlistAddedDialog {...showing('Kept product')} />
      <ModalConfirmation {...showing('Question')} {...question} image={images.pobmonOops} />
      <ModalConfirmation
        {...showing('Busy question')}
        {...question}
        redHeader
        isReverse
        isBottom
        positiveLoading
      />
      <ModalConfirmation
        {...showing('Notice')}
        headerText="Gagal mengubah PIN"
        textDesc={
          <>
            Butuh bantuan?{' '}
            <Text underline type="fs14fw700Primary" onPress={() => showSnackbar('Tautan ditekan')}>
              Hubungi kami
            </Text>
          </>
        }
        negativeText="OK"
        negativePress={close}
      />
      <ModalFilterDate
        modalVisible={shown === 'Date range'}
        setModalVisible={close}
        onApply={(start, end) => showSnackbar(start ? `${start} – ${end}` : 'Semua tanggal')}
      />
    </Specimens>
  )
}

/**
 * The length of the body is set by `times`: 2 gives a short text, and 60 gives the long one that
 * its sheet wraps in a ScrollView.
 */
function Terms({times}: {times: number}) {
  return (
    <Text
      type="fs16fw500White"
      paddingHorizontal={spacings.space6}
      paddingVertical={spacings.space16}
    >
      {TERMS.repeat(times)}
    </Text>
  )
}
