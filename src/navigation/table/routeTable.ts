import type {RouteProp} from '@react-navigation/native'
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {createContext, type ComponentType} from 'react'

import type {TranslationKey} from '@/core/i18n/en'
import type {Translate} from '@/core/i18n/translator'
import type {RouteName, RouteParams, ScreenProps} from '@/core/navigation/routes'

export type RouteLook = {
  /** Without a title, a header shows the route's name. */
  title?: string
  titleKey?: TranslationKey
  /** "none": the screen draws its own header. */
  header?: 'none'
  /** While the code loads, shows a spinner without a header, as the screen itself does at first. */
  opensBare?: boolean
  transition?: 'slide_from_right' | 'slide_from_left'
}

export type RouteEntry<Name extends RouteName> = RouteLook & {
  /** A `lazyScreen(…)`, unless the screen is shown at the start of the app. */
  screen: ComponentType<ScreenProps<Name>> & {preload?: () => void}
  /** For options that have no field here, such as a header component made for this one route. */
  options?: (route: RouteProp<RouteParams, Name>) => NativeStackNavigationOptions
}

/** The routes of one stack. The stack opens on the first. */
export type RouteTable = {[Name in RouteName]?: RouteEntry<Name>}

export const namesOf = (table: RouteTable) => Object.keys(table) as RouteName[]

export const titleOf = ({title, titleKey}: RouteLook, translate: Translate) =>
  titleKey ? translate(titleKey) : title

/**
 * The current route's title and header, for a spinner or a message that takes the place of its
 * screen.
 */
export const RouteLookContext = createContext<RouteLook>({})
