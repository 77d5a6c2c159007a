/** The server sends amounts and counts as numbers or as numeric texts, and may leave them out. */
export type Amount = number | string | null | undefined

const groupInThrees = (digits: string) => digits.replace(/\B(?=(?:\d{3})+$)/g, '.')

/** 100000 gives "100.000". A text that is already grouped, or has no digits, stays as it is. */
export const thousandSeparator = (amount: Amount) =>
  String(amount ?? '').replace(/\d+/g, groupInThrees)

/** 15000 gives "Rp15.000". What is not a number gets no "Rp". */
export function toCurrency(amount: Amount) {
  const grouped = thousandSeparator(amount)
  return /\d/.test(grouped) ? `Rp${grouped}` : grouped
}

/** A number as text, or "-" until it has loaded, since "0" might be wrong. */
export const figureText = <Figure>(
  figure: Figure | null | undefined,
  write: (figure: Figure) => string = String,
) => (figure === null || figure === undefined ? '-' : write(figure))

export const toNumberOnly = (value: unknown) => String(value ?? '').replace(/\D/g, '')

/** The digits of an amount, without the cents of a pasted "Rp50.000,00" or "IDR 50,000.00". */
export function amountDigits(text: string) {
  // A dot begins the cents only after a comma: "1.50" may be "1.500" after a Backspace.
  const whole = text.replace(/,\d{1,2}\D*$/, '').replace(/(,.*)\.\d{1,2}\D*$/, '$1')
  return toNumberOnly(whole)
}

/** Undoes `thousandSeparator`. */
export const elimatePoint = (text: string | null | undefined) => (text ?? '').replaceAll('.', '')

/** Whether the value has only digits. The empty text counts too, so that a field can be cleared. */
export const isNumber = (value: unknown) => /^\d*$/.test(String(value))

export const toAddNumber = (...amounts: Amount[]) =>
  amounts.reduce<number>((sum, amount) => sum + Number(amount || 0), 0)
