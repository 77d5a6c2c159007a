/*
 * Shows either the list of component groups or the page of the chosen one, under a header that
 * offers the way back. A single state value decides between them, and the snackbar host beside the
 * screen serves the messages of all pages.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'

import {PressArea} from '@/ui/buttons/PressArea'
import {SnackbarHost} from '@/ui/feedback/SnackbarHost'
import {Screen} from '@/ui/layout/Screen'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {GROUPS} from './groups'

/**
 * Derived from the list, so a new entry there needs no change here.
 */
type Group = (typeof GROUPS)[number]

/** The page of `npm run gallery`, which shows developers each component in its states. */
export function Gallery() {
  // Undefined means that the list is showing. Going back unmounts the page, so its state starts
  // afresh at the next opening.
  const [group, setGroup] = useState<Group>()

  return (
    <SafeAreaProvider>
      <Screen>
        <View row alignItems="center" separatorDarkGrey>
          {group && (
            <PressArea
              aria-label="All groups"
              onPress={() => setGroup(undefined)}
              style={styles.back}
            >
              <Icon name="iconArrowWhite" size={spacings.space16} />
            </PressArea>
          )}
          <Text role="heading" type="fs20fw700White" style={styles.title}>
            {group?.title ?? 'Nuvexa kit'}
          </Text>
        </View>
        {group ? <group.Page /> : <GroupList onOpen={setGroup} />}
      </Screen>
      <SnackbarHost />
    </SafeAreaProvider>
  )
}

function GroupList({onOpen}: {onOpen: (group: Group) => void}) {
  return (
    <ScrollView>
      {GROUPS.map(group => (
        <PressArea key={group.title} onPress={() => onOpen(group)} style={styles.row}>
          <Text type="fs18fw600White">{group.title}</Text>
        </PressArea>
      ))}
    </ScrollView>
  )
}

/**
 * The negative margin cancels the right padding of the back button, so the title's own padding is
 * the gap between them. The two then overlap, and `zIndex` keeps the button on top for presses.
 */
const styles = StyleSheet.create({
  back: {padding: spacings.space16, marginRight: -spacings.space16, zIndex: 1},
  title: {padding: spacings.space16},
  row: {padding: spacings.space16, borderBottomWidth: 1, borderColor: colors.backgroundImage},
})
