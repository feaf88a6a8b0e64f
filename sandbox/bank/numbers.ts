/** Numbers in the UAE's formats, and the seeded random generator for all generated data. */

/** in milliseconds */
export const DAY = 86_400_000

export type Random = ReturnType<typeof randomFrom>

/** The same seed produces the same numbers on every machine and in every run. */
export function randomFrom(seed: string) {
  let state = [...seed].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16_777_619), 2_166_136_261)
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296
  }
  const whole = (from: number, to: number) => from + Math.floor(next() * (to - from + 1))
  return {
    chance: (share: number) => next() < share,
    whole,
    amount: (from: number, to: number) => cents(from + next() * (to - from)),
    digits: (count: number) => Array.from({ length: count }, () => whole(0, 9)).join(''),
    pick: <One>(choices: readonly One[]) => choices[whole(0, choices.length - 1)] as One,
  }
}

/** An amount rounded to whole cents. */
export const cents = (amount: number) => Math.round((amount + Number.EPSILON) * 100) / 100

/** An amount as it is booked: metal is weighed to the thousandth of an ounce. */
export const bookable = (amount: number, currency: string) =>
  /^XA[UG]$/.test(currency) ? Math.round((amount + Number.EPSILON) * 1000) / 1000 : cents(amount)

const numberOf = (text: string) => BigInt(text.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55)))

/** An IBAN with its check digits, from the country code and the part after the check digits. */
export const withIbanCheck = (country: string, rest: string) =>
  `${country}${String(98n - (numberOf(`${rest}${country}00`) % 97n)).padStart(2, '0')}${rest}`

export const BANK_CODE = '970'

/** An IBAN of the UAE; `accountNumber` has up to 16 digits. */
export const ibanOf = (accountNumber: string, bankCode = BANK_CODE) =>
  withIbanCheck('AE', bankCode + accountNumber.padStart(16, '0'))

export function isIban(text: string) {
  const iban = text.replace(/\s/g, '').toUpperCase()
  return /^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(iban) && numberOf(iban.slice(4) + iban.slice(0, 4)) % 97n === 1n
}

/** Appends the check digit of card numbers and Emirates IDs. */
export function withCheckDigit(digits: string) {
  const sum = [...digits].reverse().reduce((total, digit, at) => {
    const value = Number(digit) * (at % 2 === 0 ? 2 : 1)
    return total + (value > 9 ? value - 9 : value)
  }, 0)
  return digits + ((10 - (sum % 10)) % 10)
}

/** An Emirates ID without dashes. */
export const emiratesIdOf = (birthYear: number, random: Random) => withCheckDigit(`784${birthYear}${random.digits(7)}`)
