import {createContext, use, useSyncExternalStore} from 'react'

import {en, type TranslationKey, type Translations} from './en'
import {id} from './id'

export type Locale = 'id' | 'en'
export type Translate = (key: TranslationKey) => string

const translateFrom =
  (table: Translations): Translate =>
  key =>
    table[key] ?? en[key]

const translators: Record<Locale, Translate> = {id: translateFrom(id), en: translateFrom(en)}
const listeners = new Set<() => void>()
let locale: Locale = 'id'

export const getLocale = () => locale

export function setLocale(language: string) {
  locale = language.toLowerCase() === 'id' ? 'id' : 'en'
  listeners.forEach(listener => listener())
}

/**
 * For tasks and event handlers. Components need `useTranslator`, or the React Compiler would keep
 * their old texts after a change of language.
 */
export const translator: Translate = key => translators[locale](key)

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Sets the language of all components inside it. */
export const FixedLocale = createContext<Locale | undefined>(undefined)

export function useLocale() {
  const chosen = useSyncExternalStore(subscribe, getLocale)
  return use(FixedLocale) ?? chosen
}

/** `translator` for components. After a change of language, they draw their texts again. */
export const useTranslator = (): Translate => translators[useLocale()]
