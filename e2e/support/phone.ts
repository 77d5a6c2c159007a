/** The phone that the browser imitates, in journeys and in the bench. */
export const PHONE = {
  viewport: {width: 390, height: 844},
  locale: 'id-ID',
  timezoneId: 'Asia/Jakarta',
}
