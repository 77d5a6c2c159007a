/*
 * Sends the requests of the notification centre: pages of notices and announcements, and the
 * marking of one or all as read. Each call gets the member's token from its caller. The paged ones
 * also name the shape of their rows, which decides the type that the caller gets back.
 */
import type {Shape} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {
  MP_ANNOUNCMENT,
  STORE_NOTIFICATION,
  STORE_NOTIFICATION_READ,
  STORE_NOTIFICATION_READ_ALL,
  STORE_NOTIFICATION_READ_ALL_UPDATE,
} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'

import {
  announcementShape,
  notificationShapes,
  type NotificationRows,
  type NotificationType,
} from './types'

const PAGE_SIZE = 15

type Member = {token: string}
type Page = Member & {page?: number; limit?: number}

/**
 * `statusNotification` chooses both the server's filter and the shape of the rows, so the two stay
 * in step. Without it the rows are read as "nu-market". The cast is needed because TypeScript
 * can't tie the looked-up shape to `Type`. An empty `status` counts as "All", just like a missing
 * one.
 */
export const fetchNotifications = <Type extends NotificationType>({
  token,
  page = 1,
  limit = PAGE_SIZE,
  status,
  statusNotification,
}: Page & {status?: string; statusNotification?: Type}) =>
  sendPaged(apiClient, {
    path: STORE_NOTIFICATION,
    query: {page, limit, type: status || 'All', type_notification: statusNotification},
    token,
    rows: notificationShapes[statusNotification ?? 'nu-market'] as Shape<NotificationRows[Type]>,
  })

export const fetchAnnouncments = ({token, page = 1, limit = PAGE_SIZE}: Page) =>
  sendPaged(apiClient, {path: MP_ANNOUNCMENT, query: {page, limit}, token, rows: announcementShape})

/**
 * `type` is a kind of notification here, whereas the `type` in the query of `fetchNotifications`
 * is filled from `status`.
 */
export const readAllNotification = ({token, type}: Member & {type?: NotificationType}) =>
  send(apiClient, {path: STORE_NOTIFICATION_READ_ALL, query: {type}, token})

export const readAllUpdate = ({token}: Member) =>
  send(apiClient, {path: STORE_NOTIFICATION_READ_ALL_UPDATE, token})

export const readOneNotification = ({token, id}: Member & {id: string}) =>
  send(apiClient, {path: STORE_NOTIFICATION_READ, query: {id}, token})
