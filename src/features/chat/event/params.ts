/*
 * Turns a row of the event list into the route params of the event's page.
 */
import type {RouteParams} from '@/core/navigation/routes'

import type {MarketEvent} from '../api'

/**
 * The page gets `event_id`, by which it finds and counts the event; the row's own `id` serves to
 * mark it as read.
 */
export const eventParamsOf = (event: MarketEvent): RouteParams['EventDetail'] => ({
  id: event.event_id,
  title: event.event_title,
  description: event.event_description,
  bannerUrl: event.event_banner,
  eventUrl: event.event_url,
  banner_screen_name: event.banner_screen_name,
  banner_screen_value: event.banner_screen_value,
  banner_screen_detail: event.banner_screen_detail,
  banner_screen_additional: event.banner_screen_additional,
})
