/** A YouTube video is not played in the app: the member is asked whether to open it outside. */
export const isYouTubeLink = (url: string) => /youtube|youtu\.be/i.test(url)

/** Only web addresses are opened: another member's link must not start a phone call or an app. */
export function webAddressOf(link: string) {
  if (/^https?:\/\/\S/i.test(link)) return link
  return /^www\./i.test(link) ? `https://${link}` : undefined
}
