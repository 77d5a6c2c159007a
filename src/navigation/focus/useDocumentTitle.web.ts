import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'

import appIdentity from '@/platform/appIdentity.json'

type Page = {title: string; depth: number}

/**
 * The screens in front: several, if one contains another navigator. The innermost gives the page
 * its title.
 */
const inFront = new Set<Page>()

function nameDocument() {
  const innermost = [...inFront].sort((one, other) => one.depth - other.depth).at(-1)
  document.title = innermost ? `${innermost.title} · ${appIdentity.name}` : appIdentity.name
}

/** Names the screen in the page's title, for screen readers and the browser's history. */
export function useDocumentTitle(title: string | undefined, isOnScreen: boolean) {
  const navigation = use(NavigationContext)

  useEffect(() => {
    if (!isOnScreen || !title) return
    let depth = 0
    for (let outer = navigation?.getParent(); outer; outer = outer.getParent()) depth += 1

    const page = {title, depth}
    inFront.add(page)
    nameDocument()
    return () => {
      inFront.delete(page)
      nameDocument()
    }
  }, [isOnScreen, navigation, title])
}
