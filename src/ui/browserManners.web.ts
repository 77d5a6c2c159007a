import type {KeyboardEvent, MouseEvent} from 'react'

export const keepClicks = {onClick: (event: MouseEvent) => event.stopPropagation()}

const SPACE_ROLES = new Set(['switch', 'checkbox', 'radio', 'tab'])

const clickOnSpace = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return
    event.preventDefault()
    if (!event.repeat) event.currentTarget.click()
  },
}

export const pressOnSpace = (role = '') => (SPACE_ROLES.has(role) ? clickOnSpace : undefined)

export const inert = {inert: true}

export const HAS_NATIVE_DRIVER = false

export const noFocusRing = {outlineStyle: 'none'}
