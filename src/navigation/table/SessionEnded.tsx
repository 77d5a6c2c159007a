import {useRoute} from '@react-navigation/native'
import {use} from 'react'
import {StyleSheet} from 'react-native'

import {useBackBehave} from '@/core/hooks/useBackBehave'
import {useTranslator} from '@/core/i18n/translator'
import {signInFirst} from '@/core/navigation/openRoute'
import {HOME_TAB} from '@/core/navigation/routeMap'
import type {RouteName} from '@/core/navigation/routes'
import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

import {RouteLookContext} from './routeTable'
import {StandInPage} from './StandInPage'

/** What a guest sees in place of a member's screen that was open when the session ended. */
export function SessionEnded() {
  // These describe the covered screen, not this message, so they tell `signInFirst` where to
  // continue.
  const {name, params} = useRoute()
  const look = use(RouteLookContext)
  const translate = useTranslator()
  const {close} = useCloseScreen()

  // Takes the back key from the hidden screen underneath.
  useBackBehave(() => {
    close()
    return true
  })

  // `TableStack` hides the native header of a members' route from a guest. Overriding `header`
  // makes `StandInPage` draw its own title and back arrow instead; the spread keeps the route's
  // title.
  return (
    <RouteLookContext value={{...look, header: 'none'}}>
      <StandInPage onBack={close}>
        <Empty
          picture="padlock3"
          title="Sesi kamu telah berakhir"
          text="Masuk kembali untuk melanjutkan dari sini."
        >
          <Button
            preset="button48activeBig"
            text={translate('login.button_login')}
            onPress={() => signInFirst({stack: HOME_TAB, screen: name as RouteName, params})}
            style={styles.button}
          />
        </Empty>
      </StandInPage>
    </RouteLookContext>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space160, marginTop: spacings.space8},
})
