/*
 * Lays out the chat inboxes as top tabs, each with a dot for unread messages. A constant table
 * supplies the name, title and component of the tabs, and a remote switch decides whether the
 * store's tab is among them. On mount the counters behind the dots and the member's profile are
 * requested, while each inbox loads its own list.
 */
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {profileTask} from '@/core/member/tasks'
import type {ScreenProps} from '@/core/navigation/routes'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {labelWithDot, UnreadDot} from '@/shared/chat/UnreadDot'
import {aCounterNotification, fetchCounter} from '@/shared/notifications/counters'
import {Screen} from '@/ui/layout/Screen'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {Text} from '@/ui/Text'

import {ConversationInbox} from './ConversationInbox'
import {EventInbox} from './EventInbox'
import {showsDot} from './rules'

type Props = Pick<ScreenProps<'Chat' | 'ChatTopTab'>, 'route'>

/**
 * The inboxes for events, purchases and the member's store. Shown in the chat tab, and by the route
 * "Chat", which covers the tabs.
 */
export function ChatInboxScreen({route}: Props) {
  const {initialRouteName, isDashboard} = route.params ?? {}
  const counters = useCellValue(aCounterNotification)
  const canSell = useSwitch('SELLER_CONFIG')
  // Filtering comes before the initial tab is looked up. If the route asks for 'Store' while
  // selling is switched off, `find` gives undefined and the navigator starts on its first tab,
  // 'Event'.
  const tabs = canSell ? TABS : TABS.filter(({type}) => type !== 'store')

  // The route may have no params; `isDashboard` is then undefined and this passes true.
  useExitOnDoubleBack(!isDashboard)
  useMountEffect(() => {
    void runTask(fetchCounter)
    void runTask(profileTask)
  })

  return (
    <Screen edges={route.name === 'Chat' ? ['bottom'] : ['top']}>
      <TopTabNavigator
        initialRouteName={tabs.find(({name}) => name === initialRouteName)?.name}
        backBehavior="none"
        screenOptions={{swipeEnabled: false}}
      >
        {tabs.map(({name, title, type, component}) => {
          // Used twice: for the dot that is drawn and for the label that a screen reader speaks.
          const hasDot = showsDot(counters, type)
          return (
            <TopTabScreen
              key={name}
              name={name}
              component={component}
              options={{
                title,
                tabBarAccessibilityLabel: labelWithDot(title, hasDot),
                tabBarLabel: ({focused}) => (
                  <>
                    <Text type={focused ? 'fs16fw600White' : 'fs16fw600DarkGrey'}>{title}</Text>
                    <UnreadDot hide={!hasDot} />
                  </>
                ),
              }}
            />
          )
        })}
      </TopTabNavigator>
    </Screen>
  )
}

/**
 * Defined once at module level, because a component created during render would be a new type each
 * time and its tab would lose its state. `TABS` reads both as the module loads, so they must stand
 * above it.
 */
const MemberInbox = () => <ConversationInbox side="member" />
const StoreInbox = () => <ConversationInbox side="store" />

const TABS = [
  {name: 'Event', title: 'Event', type: 'event', component: EventInbox},
  {name: 'Member', title: 'Saya', type: 'member', component: MemberInbox},
  {name: 'Store', title: 'Toko Saya', type: 'store', component: StoreInbox},
] as const
