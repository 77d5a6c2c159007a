import {encodeFields} from '@/core/api/requestParts'
import {CORE_ARENA} from '@/core/environment'
import {cell} from '@/core/state/cells'

export const TOURNAMENT = {link: 1, title: 'Turnamen', path: '/tournament'} as const
export const TEAMS = {link: 2, title: 'Tim', path: '/teams'} as const

export type ArenaPage = typeof TOURNAMENT | typeof TEAMS

/** The `link` of the arena page that is shown. */
export const aSwitchLinkArena = cell<ArenaPage['link']>('switchLinkArena', TOURNAMENT.link)

/** The URL contains the member's token: give it to the web page and to nothing else. */
export const arenaPageAddress = ({path}: ArenaPage, member: {token: string; email?: string}) =>
  `${CORE_ARENA}${path}?${encodeFields({_token: member.token, email: member.email})}`
