import { isRightToLeft } from '@/core/i18n/texts'

export type Amount = number | string | null | undefined

/** Currencies that don't have two decimals. Gold and silver are weighed to the thousandth of an ounce. */
const decimalsByCurrency: Record<string, number> = {
  ...Object.fromEntries(['BHD', 'IQD', 'JOD', 'KWD', 'LYD', 'OMR', 'TND', 'XAU', 'XAG'].map((code) => [code, 3])),
  ...Object.fromEntries(
    [
      'BIF',
      'CLP',
      'DJF',
      'GNF',
      'ISK',
      'JPY',
      'KMF',
      'KRW',
      'PYG',
      'RWF',
      'UGX',
      'VND',
      'VUV',
      'XAF',
      'XOF',
      'XPF',
    ].map((code) => [code, 0]),
  ),
}

export const decimalsOf = (currency: string | undefined) => decimalsByCurrency[currency?.toUpperCase() ?? ''] ?? 2

type Decimal = { negative: boolean; whole: string; fraction: string }

/** Parses an amount digit by digit, because binary fractions would lose precision. */
function readDecimal(amount: Amount): Decimal | undefined {
  if (amount === null || amount === undefined || amount === '') return undefined
  let text = String(amount)
    .replace(/[,\u200e]/g, '')
    .trim()
  // Very small and very large numbers print with an exponent.
  if (/^[-+]?[\d.]+e[-+]\d+$/i.test(text)) text = Number(text).toFixed(20)
  const [, sign, whole = '', fraction = ''] = /^([-+]?)(\d*)(?:\.(\d*))?$/.exec(text) ?? []
  if (!whole && !fraction) return undefined
  return { negative: sign === '-', whole: whole.replace(/^0+(?=\d)/, '') || '0', fraction }
}

/** Rounds half away from zero, as amounts of money are. */
function round({ negative, whole, fraction }: Decimal, decimals: number): Decimal {
  if (fraction.length <= decimals) return { negative, whole, fraction: fraction.padEnd(decimals, '0') }
  const rounded = BigInt(whole + fraction.slice(0, decimals)) + (fraction.charAt(decimals) >= '5' ? 1n : 0n)
  const digits = rounded.toString().padStart(decimals + 1, '0')
  const point = digits.length - decimals
  return { negative: negative && rounded !== 0n, whole: digits.slice(0, point), fraction: digits.slice(point) }
}

const write = ({ negative, whole, fraction }: Decimal, separator = ',') =>
  `${negative ? '-' : ''}${whole.replace(/\B(?=(\d{3})+$)/g, separator)}${fraction ? `.${fraction}` : ''}`

const format = (amount: Amount, decimals: (fraction: string) => number) => {
  const decimal = readDecimal(amount)
  if (!decimal) return String(amount ?? '')
  const text = write(round(decimal, decimals(decimal.fraction)))
  // In right-to-left text a minus would move behind its number.
  return text.startsWith('-') && isRightToLeft() ? `\u200e${text}` : text
}

/** Two decimals, or three if the amount has them, as in some currencies. */
const moneyDecimals = (fraction: string) => (/^\d\d[1-9]$/.test(fraction) ? 3 : 2)

const isMetal = (currency: string) => /^XA[UG]$/i.test(currency)

/**
 * An amount with its currency's decimals: "1,234.50". Without a currency it has two, or three if the amount has them.
 */
export function formatCurrency(amount: Amount, currency: string | undefined) {
  const text = format(amount, currency ? () => decimalsOf(currency) : moneyDecimals)
  // "4.000" ounces would read as four thousand.
  return currency && isMetal(currency) ? text.replace(/(\.\d\d)0$/, '$1') : text
}

/** An amount with exactly that many decimals: "1,234.50". */
export const formatCurrencyWithFixedDecimal = (amount: Amount, decimals = 2) => format(amount, () => decimals)

/** Splits a formatted amount into its minus and the rest. */
export function splitSign(text: string): [sign: string, size: string] {
  const sign = /^\u200e?-/.exec(text)?.[0] ?? ''
  return [sign, text.slice(sign.length)]
}

/** An amount with its currency, without a line break: "AED 1,234.50", "-AED 45.00". Empty without an amount. */
export const getCurrencyFormattedString = (amount: Amount, currency = '') => {
  const text = formatCurrency(amount, currency)
  const [sign, size] = splitSign(text)
  return text && currency ? `${sign}${currency}\u00a0${size}` : text
}

export const aed = (amount: Amount) => getCurrencyFormattedString(amount, 'AED')

/** A number with grouped thousands and unchanged decimals: "12,345.5". */
export const formatNumber = (value: Amount) => format(value, (fraction) => fraction.length)

/** For points and other counts: whole numbers stay whole ("2,500"), others have at least two decimals ("2,500.50"). */
export const formattedNumber = (value: Amount) =>
  format(value, (fraction) => (/[1-9]/.test(fraction) ? moneyDecimals(fraction) : 0))

/** A number with that many decimals and without separators, as back ends expect it. */
export const customToFixed = (value: Amount, decimals = 2) => {
  const decimal = readDecimal(value)
  return decimal ? write(round(decimal, decimals), '') : ''
}

/** "XAG 1.00 = AED 111.443": a rate keeps all its decimals, otherwise the amounts wouldn't match it. */
export function rateText(one: string, rate: number, other: string) {
  const decimals = Math.max(2, readDecimal(rate)?.fraction.length ?? 0)
  return `${one}\u00a01.00 = ${other}\u00a0${formatCurrencyWithFixedDecimal(rate, decimals)}`
}

/** The exact sum: 0.1 and 0.2 make 0.3. Missing amounts count as 0. */
export function sumAmounts(amounts: readonly Amount[]): number {
  const decimals = amounts.map(readDecimal).filter((decimal) => decimal !== undefined)
  const places = Math.max(0, ...decimals.map(({ fraction }) => fraction.length))
  const total = decimals.reduce((sum, { negative, whole, fraction }) => {
    const units = BigInt(whole + fraction.padEnd(places, '0'))
    return negative ? sum - units : sum + units
  }, 0n)
  return Number(`${total}e-${places}`)
}

/** A short form of a large number: 1234 becomes "1.2K", 1500000 becomes "1.5M". */
export function intToString(value: number | null, precision = 0): string | null {
  if (value === null) return null
  if (value === 0) return '0'
  const decimals = Math.max(0, precision || 0)
  // Depends on the value rounded to two significant digits, so 999 already counts as a thousand.
  const exponent = Math.abs(value) < 100 ? 0 : Number(value.toExponential(1).split('e')[1])
  const step = Math.floor(Math.min(exponent, 14) / 3)
  const short = step === 0 ? value.toFixed(decimals) : (value / 1000 ** step).toFixed(1 + decimals)
  return `${value > 0 ? Number(short) : short}${['', 'K', 'M', 'B', 'T'][step]}`
}
