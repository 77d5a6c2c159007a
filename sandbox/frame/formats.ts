const MINUTE_MS = 60_000
const WIB_OFFSET_MS = 7 * 60 * MINUTE_MS

/** A time as the server writes it: "2025-03-01 14:05:00", in WIB and without a zone. */
export const serverTime = (epochMs = Date.now()) =>
  new Date(epochMs + WIB_OFFSET_MS).toISOString().slice(0, 19).replace('T', ' ')

export const minutesAgo = (minutes: number) => serverTime(Date.now() - minutes * MINUTE_MS)

export const epochOf = (time: string) => Date.parse(`${time.replace(' ', 'T')}Z`) - WIB_OFFSET_MS

export const minutesAfter = (time: string, minutes: number) =>
  serverTime(epochOf(time) + minutes * MINUTE_MS)

/** "Maret 2025" */
export const monthOf = (epochMs: number) =>
  new Date(epochMs).toLocaleDateString('id-ID', {
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  })

/** Turns "2025-03-01" into "01-03-2025", and back. A time of day after it stays. */
export const flipDate = (time: string) => time.replace(/^(\d+)-(\d+)-(\d+)/, '$3-$2-$1')

export const flag = (isOn: boolean) => (isOn ? '1' : '0')

/** 1250000 becomes "1.250.000". */
export const withThousands = (amount: number) => String(amount).replace(/\B(?=(\d{3})+$)/g, '.')

export const rupiah = (amount: number) => `Rp ${withThousands(amount)}`

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`)
