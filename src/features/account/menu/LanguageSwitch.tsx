/*
 * Lets the member choose between Indonesian and English. A choice goes to the phone's store, to
 * the shared language cell and to the translator, and both halves watch the cell to know which of
 * them is chosen. A remote switch decides whether English can be picked.
 */
import {StyleSheet} from 'react-native'

import {setLocale, useTranslator} from '@/core/i18n/translator'
import {aLanguage} from '@/core/member/cells'
import {useSwitch} from '@/core/remoteConfig/values'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {Pressable} from '@/ui/buttons/Pressable'
import {MenuSection} from '@/ui/menu/MenuSection'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Language = 'ID' | 'EN'

export function LanguageSwitch() {
  const translate = useTranslator()

  return (
    <MenuSection title={translate('label.language')}>
      <LanguageControl />
    </MenuSection>
  )
}

/** The two languages without a heading, for the burger menu, which draws its own. */
export function LanguageControl() {
  // With the switch off, English is shown as "EN (Soon)" and can't be pressed. Indonesian stays
  // open, so a member who has English can still leave it.
  const hasEnglish = useSwitch('CHANGE_LANGUAGE')

  return (
    <View row role="radiogroup" style={styles.control}>
      <Half language="ID" />
      <Half language="EN" isSoon={!hasEnglish} />
    </View>
  )
}

function Half({language, isSoon}: {language: Language; isSoon?: boolean}) {
  // Independent of isSoon, so a disabled English half is still marked when it is the current
  // language.
  const isChosen = useCellValue(aLanguage) === language

  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={isSoon}
      onPress={() => chooseLanguage(language)}
      style={[styles.half, isChosen && styles.chosen]}
    >
      <Icon name={`iconFlag${language}`} size={spacings.space16} />
      <Text type="fs14fw600White">{isSoon ? `${language} (Soon)` : language}</Text>
    </Pressable>
  )
}

/**
 * All three writes are needed: the store keeps the choice for the next start, the cell moves the
 * mark, and the locale changes the texts.
 */
function chooseLanguage(language: Language) {
  asyncStorage.set('LANGUAGE', language)
  writeCell(aLanguage, language)
  setLocale(language)
}

const styles = StyleSheet.create({
  control: {borderRadius: radius.round8, overflow: 'hidden'},
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
    minHeight: spacings.space40,
    backgroundColor: colors.backgroundCard,
  },
  chosen: {backgroundColor: colors.primary},
})
