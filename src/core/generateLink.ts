import {shortLinks} from '@/platform/links/shortLinks'

/**
 * Returns the short link for a long URL. Rejects when the service fails, so callers need a
 * fallback.
 */
export const generateLink = (link: string) => shortLinks.build(link)
