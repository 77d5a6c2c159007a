import {shortLinks} from '@/platform/links/shortLinks'

/** The short link for a long URL. Rejects when the service fails. */
export const generateLink = (link: string) => shortLinks.build(link)
