/*
 * Runs a tab navigator with three pages inside a navigation container of its own. Two tabs take
 * their label from a title, while the third draws its label with a count beside it. One page is a
 * text field with local state; the other is a long scrolling list that two tabs share.
 */
import {NavigationContainer, NavigationIndependentTree} from '@react-navigation/native'
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {CountBadge, labelWithCount} from '@/ui/feedback/CountBadge'
import {TextInput} from '@/ui/input/TextInput'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function TabRoutes() {
  // React Navigation throws an error for a container nested in another one, unless an independent
  // tree separates them. The page title is switched off so that a change of tab leaves the
  // browser's title alone.
  return (
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{enabled: false}}>
        <TopTabNavigator>
          <TopTabScreen name="Note" component={Note} options={{title: 'Catatan'}} />
          <TopTabScreen name="History" component={History} options={{title: 'Riwayat Transaksi'}} />
          <TopTabScreen
            name="Update"
            component={History}
            options={{
              tabBarAccessibilityLabel: labelWithCount('Update', 3),
              tabBarLabel: renderCounted,
            }}
          />
        </TopTabNavigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

/**
 * A label drawn here must also choose its own colour for the focused tab. The count 3 is repeated
 * in `labelWithCount('Update', 3)`, which screen readers get, so change both together.
 */
const renderCounted = ({focused, children}: {focused: boolean; children: string}) => (
  <>
    <Text type={focused ? 'fs16fw600Primary' : 'fs16fw600DarkGrey'}>{children}</Text>
    <CountBadge count={3} style={styles.badge} />
  </>
)

/** The field is at the bottom, as in a chat, to try how it moves up with a phone's keyboard. */
function Note() {
  const [note, setNote] = useState('')

  return (
    <View size="normal" flex justifyContent="space-between" style={styles.padded}>
      <Text type="fs16fw600DarkGrey">
        A page keeps its text and its place while another is shown.
      </Text>
      <TextInput placeholder="Tulis catatan" value={note} onChangeText={setNote} />
    </View>
  )
}

/**
 * Two tabs use this component, and each mounts its own copy with its own scroll position. The
 * index can be the key because the 40 rows never change their order.
 */
function History() {
  return (
    <ScrollView>
      {Array.from({length: 40}, (_, index) => (
        <View size="normal" key={index} separatorDarkGrey style={styles.padded}>
          <Text type="fs16fw600White">Transaksi {index + 1}</Text>
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  badge: {position: 'relative'},
  padded: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space12},
})
