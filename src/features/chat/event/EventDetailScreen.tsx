/*
 * Shows one event and leads on to whatever it advertises. With a title in the route, the page is
 * drawn straight from the params; otherwise the paged event list is searched for the id, and the
 * row found is turned into the same params. Both ways end in the same body, whose banner and
 * button share one handler that counts the visit and then navigates.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {directNavigationBanner} from '@/core/navigation/directNavigationBanner'
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {openURL} from '@/core/openURL'
import {usePagedList} from '@/core/query/usePagedList'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {HtmlView} from '@/ui/html/HtmlView'
import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {fetchListEvent} from '../inboxState'
import {DoClickEvent} from './clickEvent'
import {eventParamsOf} from './params'

export function EventDetailScreen({route: {params}}: ScreenProps<'EventDetail'>) {
  return (
    <Screen edges={['bottom']}>
      {params.title === undefined ? (
        // After a reload in a browser, only the event's id is known.
        <EventFromInbox id={params.id} />
      ) : (
        <EventDetailBody event={params} />
      )}
    </Screen>
  )
}

/** The server can't send a single event, so this loads the list until the event is found. */
function EventFromInbox({id}: {id: string}) {
  const {rows, status, hasNextPage, nextPageFailed, fetchNextPage, reload} =
    usePagedList(fetchListEvent())
  const row = rows.find(event => event.event_id === id)
  // True only while another page could still help: the search ends once the row is found, no page
  // is left or a page has failed.
  const isMissing = !row && status === 'ready' && hasNextPage && !nextPageFailed

  const searchOn = useEffectEvent(fetchNextPage)
  // `isMissing` can stay true from one page to the next, so the row count is a dependency too.
  // Without it the search could stop after the second page.
  useEffect(() => {
    if (isMissing) searchOn()
  }, [isMissing, rows.length])

  if (row) return <EventDetailBody event={eventParamsOf(row)} />
  if (status === 'loading' || isMissing) return <Spinner />
  // After a failed page the retry goes on from there; if the whole list lacks the event, it starts
  // afresh.
  return <LoadFailure onRetry={nextPageFailed ? fetchNextPage : reload} />
}

function EventDetailBody({event}: {event: RouteParams['EventDetail']}) {
  const {id, title, description = '', bannerUrl, eventUrl} = event
  const click = DoClickEvent()

  // The count is not awaited, so a slow or failed request can't hold up the navigation. A named
  // app screen takes precedence over the URL, but without a URL neither the banner nor the button
  // can be pressed.
  function visit() {
    if (id) void click.execute(id)
    if (event.banner_screen_name) directNavigationBanner({item: event})
    else if (eventUrl) void openURL(eventUrl)
  }

  return (
    <>
      <Pressable aria-label="Buka event" disabled={!eventUrl} onPress={visit} style={styles.banner}>
        <Image
          source={bannerUrl ? {uri: bannerUrl} : images.illustrationDefaultAvatar}
          resizeMode="cover"
        />
      </Pressable>
      <Text role="heading" type="fs18fw700White" style={styles.title}>
        {title}
      </Text>
      <ScrollView contentContainerStyle={styles.description}>
        <HtmlView html={description} type="fs16fw400White" />
      </ScrollView>
      {eventUrl ? (
        <View style={styles.footer}>
          <Button preset="button48activesuccess" text="Kunjungi" onPress={visit} />
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  banner: {width: '100%', aspectRatio: 2, backgroundColor: colors.backgroundImage},
  title: {
    padding: spacings.space16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.textField,
  },
  description: {padding: spacings.space16, paddingBottom: spacings.space32},
  footer: {padding: spacings.space16},
})
