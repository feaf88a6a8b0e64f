import type { Customer } from '../../bank/model'
import { randomFrom } from '../../bank/numbers'

export const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10)

/** All transactions on the customer's accounts and cards in dirhams. */
export const bookings = ({ accounts, cards }: Customer) =>
  [...accounts, ...cards].filter(({ currency }) => currency === 'AED').flatMap(({ transactions }) => transactions)

export const couponCode = (word: string, seed: string) => `${word}-${randomFrom(seed).digits(6)}`
