/*
 * Shows the member where to send the money, in one of three forms: a button that opens a link, a
 * QR picture that can be enlarged, or a number to copy. `PaymentAccount` only picks the form from
 * `linkType`. The link button falls back on copying the link when it can't be opened, and the QR
 * code falls back on a retry when its picture fails.
 */
import {useState, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {openPaymentLink} from '@/core/openURL'
import {delay} from '@/core/timing'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'
import {ImageViewer} from '@/ui/viewer/ImageViewer'

import {ACCOUNT_COPIED} from '../texts'
import {Copyable} from './Copyable'

/** Gives the member time to read why the link did not open, before the next message appears. */
const COPY_LINK_AFTER_MS = 1000

/**
 * These defaults also give `words` its type, so a translation has to supply all four texts. The
 * failure text of the QR code is not among them.
 */
const WORDS = {
  pay: 'Bayar',
  noApp: 'Tidak bisa membuka aplikasi',
  linkCopied: 'Link tersalin!',
  enlarge: 'Klik QR untuk memperbesar',
}

type Props = {
  /** A link, the address of a QR picture or a number to transfer to, as `linkType` says. */
  accountNumber: string
  /**
   * "deeplink" and "qrcode" have their own form. Whatever else comes is treated as a number.
   */
  linkType: string
  /** By default, the number is shown in large type. */
  drawNumber?: (accountNumber: string) => ReactNode
  /** Indonesian, unless a screen passes its own translation. */
  words?: typeof WORDS
}

export function PaymentAccount(props: Props) {
  const {accountNumber, linkType, drawNumber = drawLargeNumber, words = WORDS} = props
  // Checked before the type, so that no button without a link and no picture without an address
  // can appear.
  if (!accountNumber) return null
  if (linkType === 'deeplink') return <LinkButton link={accountNumber} words={words} />
  if (linkType === 'qrcode') return <QrCode address={accountNumber} hint={words.enlarge} />
  return drawNumber(accountNumber)
}

function LinkButton({link, words}: {link: string; words: typeof WORDS}) {
  // Gives nothing back once the link has opened, and the link itself, after the pause, if it has
  // not.
  async function linkUnlessOpened() {
    if (await openPaymentLink(link, words.noApp)) return
    await delay(COPY_LINK_AFTER_MS)
    return link
  }
  // `copy` receives the promise and not a finished text, so it is called right at the press, while
  // the link is still being tried.
  const open = () => void copy(linkUnlessOpened(), words.linkCopied)

  return (
    <Button preset="button35activesuccess" text={words.pay} onPress={open} style={styles.button} />
  )
}

function QrCode({address, hint}: {address: string; hint: string}) {
  const [isEnlarged, setEnlarged] = useState(false)
  // A retry only clears this flag. The image was unmounted in the meantime, so it is mounted anew
  // and loads again.
  const [isBroken, setBroken] = useState(false)

  // Without the QR code, the member can't pay.
  if (isBroken) return <LoadFailure text="Kode QR gagal dimuat" onRetry={() => setBroken(false)} />

  return (
    <View alignItems="center" gap={spacings.space8}>
      <Pressable aria-label="Perbesar kode QR" onPress={() => setEnlarged(true)}>
        <Image
          source={{uri: address}}
          resizeMode="contain"
          style={styles.qr}
          onBroken={() => setBroken(true)}
        />
      </Pressable>
      <View row alignItems="center" gap={spacings.space6}>
        <Icon name="iconAlertCircleGrey" size={spacings.space14} />
        <Text type="fs12fw500DarkGrey">{hint}</Text>
      </View>
      <ImageViewer visible={isEnlarged} images={[address]} onClose={() => setEnlarged(false)} />
    </View>
  )
}

/**
 * The number is copied exactly as it is drawn, without added spaces or separators.
 */
const drawLargeNumber = (accountNumber: string) => (
  <Copyable value={accountNumber} message={ACCOUNT_COPIED}>
    <Text center type="fs26fw700White">
      {accountNumber}
    </Text>
  </Copyable>
)

const styles = StyleSheet.create({
  button: {width: display.halfScreenWidth, alignSelf: 'center'},
  qr: {width: spacings.space150, height: spacings.space150},
})
