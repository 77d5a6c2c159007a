import {useEffect} from 'react'

import {sIsMember, sIsSignedIn} from '@/core/member/cells'
import {cell, derived, readCell, watchCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {appLinks} from '@/platform/links/appLinks'
import type {LinkSource} from '@/platform/links/contract'
import {marketingLinks} from '@/platform/links/marketingLinks'
import {shortLinks} from '@/platform/links/shortLinks'

import {linkHandlers, type LinkKind} from './linkHandlers'

// Every link and every tapped push is received here, and waits until the main tabs are shown.

const aWaitingLinks = cell<{kind: LinkKind; url: string}[]>('@app/waitingLinks', [])

/** Links wait while this is true, since a sign-in ends by replacing all screens. */
const sIsSigningIn = derived(get => get(sIsSignedIn) && !get(sIsMember))

const SOURCES: [LinkKind, LinkSource][] = [
  ['app', appLinks],
  ['shared', shortLinks],
  ['marketing', marketingLinks],
]

export function receiveLink(kind: LinkKind, url: string) {
  writeCell(aWaitingLinks, links => [...links, {kind, url}])
}

/** For the app's root: receives the link that started the app, and all that follow. */
export function useReceiveLinks() {
  useEffect(() => {
    const subscriptions = SOURCES.map(([kind, source]) => {
      void source.getLaunchLink().then(url => url && receiveLink(kind, url))
      return source.subscribe(url => receiveLink(kind, url))
    })
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  }, [])
}

/**
 * For the main tabs: opens the links that arrived before the tabs were ready, and each later one.
 */
export function useOpenLinks() {
  const isSigningIn = useCellValue(sIsSigningIn)

  useEffect(() => {
    if (isSigningIn) return
    let timer: ReturnType<typeof setTimeout> | undefined
    // Waits until the navigators around the tabs have mounted too, which happens after this effect.
    const openSoon = () => {
      clearTimeout(timer)
      timer = setTimeout(openWaitingLinks)
    }
    openSoon()
    const unwatch = watchCell(aWaitingLinks, openSoon)
    return () => {
      clearTimeout(timer)
      unwatch()
    }
  }, [isSigningIn])
}

function openWaitingLinks() {
  const links = readCell(aWaitingLinks)
  if (links.length === 0) return
  writeCell(aWaitingLinks, [])
  links.forEach(({kind, url}) => linkHandlers[kind](url))
}
