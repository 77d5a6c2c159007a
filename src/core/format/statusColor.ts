/*
 * Picks the theme colour for a status code, which has to be a text; an unknown or absent code gets
 * the waiting colour.
 */
import {colors} from '@/ui/theme/colors'

export function statusColor(statusCode: string | null | undefined) {
  switch (statusCode) {
    case '2':
    case '3':
      return colors.statusProced
    case '4':
      return colors.statusSuccess
    case '5':
      return colors.statusCanceled
    case '6':
      return colors.statusExpired
    default:
      return colors.statusWaiting
  }
}
