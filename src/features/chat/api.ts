import {apiClient} from '@/core/api/clients'
import {MP_CHAT_READ, MP_EVENT_UNREAD} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

type Entry = {id: string; type: string}

export const postChatRead = ({id, type}: Entry, token: string) =>
  send(apiClient, {path: MP_CHAT_READ, form: {id, type}, token})

export const getEventUnread = ({id, type}: Entry, token: string) =>
  send(apiClient, {path: MP_EVENT_UNREAD, query: {id, type}, token})
