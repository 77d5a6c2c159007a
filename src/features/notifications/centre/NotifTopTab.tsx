/*
 * Lays out the three tabs of the notification centre and keeps their unread counts in view. The
 * counts come from shared counters, which are fetched when the centre opens and again when the
 * hub's notification switch changes. `tab` builds the title, the spoken label and the visible
 * label of a tab from the same count.
 */
import {useEffect} from 'react'

import {useSwitch} from '@/core/remoteConfig/values'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter, useCounter} from '@/shared/notifications/counters'
import {CountBadge, labelWithCount} from '@/ui/feedback/CountBadge'
import {Screen} from '@/ui/layout/Screen'
import {Icon} from '@/ui/picture/Icon'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {Text} from '@/ui/Text'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {AnnouncementList} from '../lists/AnnouncementList'
import {HubNotificationList} from '../lists/HubNotificationList'
import {MarketNotificationTab} from './MarketNotificationTab'

/**
 * The revamped notification centre: the hub, the market and the announcements, each with its unread
 * count.
 */
export function NotifTopTab() {
  const hub = useCounter('counter_razur')
  const market = useCounter('counter_videdevo')
  const updates = useCounter('counter_update')

  const hubNotifies = useSwitch('RAZUR_NOTIFICATION')
  // `void` makes the effect return nothing, as React would take a returned value for a cleanup
  // function. The switch isn't read inside, it only triggers the new fetch.
  useEffect(() => void runTask(fetchCounter), [hubNotifies])

  // The switch is also the navigator's key, so a change builds the tabs anew. The market's title
  // depends on its count: with 3 unread it is "Market" beside the badge, with 0 the longer
  // "Marketplace". The update tab has icons only while something is unread.
  return (
    <Screen edges={['bottom']}>
      <TopTabNavigator key={String(hubNotifies)} backBehavior="none" tabWidth={spacings.space120}>
        <TopTabScreen
          name="Ra Zur"
          component={HubNotificationList}
          options={tab('Hub', hub, ['iconRaZurGreen', 'iconRaZurGrey'])}
        />
        <TopTabScreen
          name="Nu Market"
          component={MarketNotificationTab}
          options={tab(market > 0 ? 'Market' : 'Marketplace', market, [
            'iconViDedevoGreen',
            'iconViDedevoGrey',
          ])}
        />
        <TopTabScreen
          name="Re Zoru"
          component={AnnouncementList}
          options={tab('Update', updates, updates ? ['iconInfoGreen', 'iconInfoGrey'] : undefined)}
        />
      </TopTabNavigator>
    </Screen>
  )
}

/**
 * `icons` holds the picture for the focused tab first, then the one for the others. Without it the
 * label is text and badge alone. The accessibility label includes the count, so a screen reader
 * announces it together with the title.
 */
const tab = (title: string, count: number, icons?: [focused: ImageKey, other: ImageKey]) => ({
  title,
  tabBarAccessibilityLabel: labelWithCount(title, count),
  // A function, because colour and icon depend on whether the tab is focused.
  tabBarLabel: ({focused}: {focused: boolean}) => (
    <>
      {icons && <Icon name={focused ? icons[0] : icons[1]} size={spacings.space16} />}
      <Text numberOfLines={1} type={focused ? 'fs16fw600Primary' : 'fs16fw600DarkGrey'}>
        {title}
      </Text>
      <CountBadge inline count={count} />
    </>
  ),
})
