/*
 * Passes a link to `shortLinks`; a failure is left to the caller.
 */
import {shortLinks} from '@/platform/links/shortLinks'

export const generateLink = (link: string) => shortLinks.build(link)
