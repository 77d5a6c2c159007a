/*
 * Draws the buttons of the sign-in form. The e-mail and Google buttons hold no sign-in state of
 * their own: the form tells them when to be disabled or show progress, and learns of a press
 * through `onPress`. The wallet button takes no props, as it has nothing to report.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

/**
 * `disabled` and `loading` are separate because a button is also blocked while the other way of
 * signing in runs, and then it must not show progress itself.
 */
type Props = {disabled: boolean; loading: boolean; onPress: () => void}

export function SignInButton(props: Props) {
  const translate = useTranslator()
  return <Button text={translate('login.button_login')} {...props} />
}

export function GoogleSigninButton({disabled, loading, onPress}: Props) {
  // While loading, the spinner replaces both the icon and the text, so `aria-label` keeps the
  // button's name for a screen reader and `aria-busy` says that it is working.
  return (
    <Pressable
      aria-label="Akun Google"
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      {loading ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <>
          <Icon name="iconGoogle" size={spacings.space20} />
          <Text type="fs16fw700White">Akun Google</Text>
        </>
      )}
    </Pressable>
  )
}

/** Always disabled: it announces a way to sign in that doesn't exist yet. */
export function ConnectWalletButton() {
  return (
    <Pressable disabled style={[styles.button, styles.wallet]}>
      <Icon name="iconWallet" size={spacings.space20} />
      <Text type="fs16fw700DarkGrey">Connect Wallet</Text>
      <Image source={images.iconSoon} style={styles.soon} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    height: spacings.space48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space10,
    borderRadius: radius.round12,
    borderWidth: 1,
    borderColor: colors.shades4,
  },
  wallet: {
    borderColor: colors.connectWalletBorder,
    backgroundColor: colors.connectWalletBackground,
  },
  soon: {width: spacings.space40, height: spacings.space18},
})
