/*
 * Turns a list of menu entries into rows under a heading, with a default way to open them that a
 * caller may replace.
 */
import type {ComponentProps} from 'react'

import {MenuSection} from '@/ui/menu/MenuSection'

import {openMenuEntry, type MenuEntry} from '../menus'
import {MenuRow} from './MenuRow'

type Props = Pick<ComponentProps<typeof MenuSection>, 'title' | 'titleType'> & {
  entries: readonly MenuEntry[]
  onOpen?: (entry: MenuEntry) => void
}

/** Draws a menu of `menus.ts` under a title. */
export function EntryMenu({entries, onOpen = openMenuEntry, ...heading}: Props) {
  // Titles serve as keys, so they must differ within a menu. An entry's own isLastItem wins, even
  // when false.
  return (
    <MenuSection {...heading}>
      {entries.map(entry => (
        <MenuRow
          key={entry.title}
          title={entry.title}
          logo={entry.logo}
          toggle={entry.toggle}
          isLastItem={entry.isLastItem ?? entry === entries.at(-1)}
          onPress={() => onOpen(entry)}
        />
      ))}
    </MenuSection>
  )
}
