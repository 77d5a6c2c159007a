import {isURLValid} from '@/core/format/url'

export const LINK_NAMES = ['website', 'instagram', 'telegram', 'facebook'] as const
export type LinkName = (typeof LINK_NAMES)[number]

/** The `social_media` of a store or a member. A link that was emptied is null. */
export type SocialLinks = Partial<Record<LinkName, string | null>>

/** The links that are not empty, in the order in which they are shown and sent. */
export const filledLinks = (links: SocialLinks | undefined) =>
  LINK_NAMES.flatMap(name => (links?.[name] ? [[name, links[name]] as const] : []))

/** The links as the fields that the server expects in a form. */
export const linkFields = (links: SocialLinks | undefined) =>
  Object.fromEntries(filledLinks(links).map(([name, link]) => [`sosmed[${name}]`, link]))

/** Why the links can't be saved, or undefined. */
export function linksProblem(links: SocialLinks | undefined) {
  if (links?.website && !isURLValid(links.website)) return 'Link website tidak valid'
  if (filledLinks(links).length === 0) return 'Masukkan minimal 1 social media'
}
