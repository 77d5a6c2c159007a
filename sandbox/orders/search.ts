import {refuse} from '../frame/envelope.ts'
import {flipDate} from '../frame/formats.ts'
import type {Order} from './model.ts'

type Search = {search?: string; startdate?: string; enddate?: string}

/** Returns a filter for orders, by their code and day. An empty field lets all orders through. */
export function matching({search = '', startdate = '', enddate = ''}: Search) {
  const [firstDay, lastDay] = [dayIn('startdate', startdate), dayIn('enddate', enddate)]
  return ({code, createdAt}: Order) => {
    const day = createdAt.slice(0, 10)
    const isInRange = day >= firstDay && (!lastDay || day <= lastDay)
    return isInRange && code.includes(search.trim().toUpperCase())
  }
}

/** The day as "2025-03-01", a form that can be compared. */
function dayIn(field: string, text: string) {
  if (!/^(\d\d-\d\d-\d{4})?$/.test(text)) refuse(`Field "${field}" must be DD-MM-YYYY`, 400)
  return flipDate(text)
}
