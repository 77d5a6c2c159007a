/** The phone that the browser imitates, in the browser tests and in the bench. */
export const PHONE = {
  viewport: {width: 390, height: 844},
  locale: 'id-ID',
  timezoneId: 'Asia/Jakarta',
}
