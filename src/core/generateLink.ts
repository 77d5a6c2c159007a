import {shortLinks} from '@/platform/links/shortLinks'

/** The short link for a long web address. It rejects when the service fails: the caller falls back. */
export const generateLink = (link: string) => shortLinks.build(link)
