/*
 * Shows the settings as two titled lists, whose rows each push the screen named in their entry.
 * When the cell says that the member has just saved the profile, a spinner takes the place of both
 * lists for a second. The timer started here then resets the cell, which brings the lists back.
 */
import {Fragment, useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {pushDestination} from '@/core/navigation/openRoute'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aHasSavedProfile} from '@/shared/hub/ownProfile'
import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fetchAdvancedSettingFields, fetchSettingFields, type SettingField} from './settingFields'

const PAUSE_AFTER_SAVE_MS = 1000

export function SettingLists() {
  const isPausing = useCellValue(aHasSavedProfile)

  // Runs again only when the flag changes, so one pause starts one timer. The reset turns the flag
  // off, and that second run starts nothing.
  useEffect(() => {
    // This timer is not cancelled when the screen closes, since nothing else ends the pause.
    if (isPausing) setTimeout(() => resetCell(aHasSavedProfile), PAUSE_AFTER_SAVE_MS)
  }, [isPausing])

  // Stands below the hooks, so that they run in the same order on both paths. The lists are
  // unmounted during the pause.
  if (isPausing) {
    return (
      <Screen edges={['bottom']} backgroundColor={colors.backgroundProduct}>
        <Spinner />
      </Screen>
    )
  }
  return (
    <Screen edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <SettingList title="Informasi Akun" fields={fetchSettingFields()} />
        <SettingList title="Lanjutan" fields={fetchAdvancedSettingFields()} />
      </ScrollView>
    </Screen>
  )
}

/**
 * `screenName` is the key of a row, so a screen may appear only once within a list. The separator
 * follows `lastItem` and not the position in the array.
 */
function SettingList({title, fields}: {title: string; fields: readonly SettingField[]}) {
  return (
    <View style={styles.panel}>
      <Text role="heading" type="fs18fw600White" style={styles.row}>
        {title}
      </Text>
      {fields.map(({fieldName, screenName, lastItem}) => (
        <Fragment key={screenName}>
          <Pressable onPress={() => pushDestination({name: screenName})} style={styles.row}>
            <Text type="fs16fw500White">{fieldName}</Text>
          </Pressable>
          {!lastItem && <View separatorlightGrey />}
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {gap: spacings.space20},
  panel: {paddingHorizontal: '5%', backgroundColor: colors.backgroundProduct},
  row: {paddingVertical: spacings.space15},
})
