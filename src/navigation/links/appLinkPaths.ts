import type {Destination, RouteName} from '@/core/navigation/routes'
import {OWN_SCHEME} from '@/platform/links/linkKinds'

import {decodeLinkSegment} from './linkSegments'

export const getUriScheme = `${OWN_SCHEME}mp`
const PREFIXES = [getUriScheme, `${OWN_SCHEME}branch`]

/** `inside` is the route whose stack contains the screen. */
type Path = {name: RouteName; params?: string[]; inside?: RouteName}

/** The screens by the first segment of a link's path. The other segments are their `params`. */
const PATHS = new Map<string, Path>([
  ['maintabstack', {name: 'MainTabStack'}],
  ['notification', {name: 'Notification'}],
  ['cart', {name: 'Cart'}],
  ['productdetail', {name: 'ProductDetail', params: ['productid']}],
  ['chat', {name: 'Chat', params: ['receiver_type']}],
  ['chatdetail', {name: 'ChatDetail', params: ['receiverid', 'memberid', 'type', 'lastMessage']}],
  ['complaintchat', {name: 'ComplaintChat', params: ['transaction_id', 'name', 'code']}],
  ['comment', {name: 'Comment', params: ['timelineId', 'isRequest'], inside: 'TimelineNavigator'}],
  [
    'dashboardprofile',
    {name: 'DashboardProfile', params: ['memberId', 'isRequest'], inside: 'TimelineNavigator'},
  ],
])

/** The decoded parts of the link's path: the name of the screen, then its parameters. */
export function segmentsOf(url: string) {
  const [address = ''] = url.replace('://scan/', '').split(/[?#]/)
  const prefix = PREFIXES.find(known => address.startsWith(`${known}/`))
  if (!prefix) return []
  return address.slice(prefix.length).split('/').filter(Boolean).map(decodeLinkSegment)
}

export function matchPath([first = '', ...values]: string[]): Destination | undefined {
  const path = PATHS.get(first)
  if (!path || values.length !== (path.params?.length ?? 0)) return undefined

  const params = path.params && Object.fromEntries(path.params.map((key, at) => [key, values[at]]))
  if (path.inside) return {name: path.inside, params: {screen: path.name, params}}
  return {name: path.name, params}
}
