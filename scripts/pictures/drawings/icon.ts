import phosphor from '@iconify-json/ph/icons.json' with {type: 'json'}
import {getIconData} from '@iconify/utils'
import type {Drawing} from './svg.ts'

export function icon(name: string, color: string): Drawing {
  const body = `<g color="${color}">${getIconData(phosphor, name)?.body}</g>`
  return {width: 256, height: 256, scale: 96 / 256, body}
}
