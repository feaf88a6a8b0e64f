import type { BillerService } from '../../../src/features/bills/types'
import { refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { randomFrom } from '../../bank/numbers'

/** The billers with their rules, and their customers' accounts. */

const anyAmount = { partialPayment: true, overPayment: true, minAmount: 1, maxAmount: 10_000 }
const wholeBill = { ...anyAmount, partialPayment: false, overPayment: false }
const topUp = (multipleOf: number | undefined, minAmount: number, maxAmount: number) => ({
  partialPayment: false,
  overPayment: true,
  multipleOf,
  minAmount,
  maxAmount,
})

const of =
  (group: string, category: string) =>
  (
    serviceGroup: string,
    serviceTypeCode: string,
    serviceType: string,
    rules: Partial<BillerService>,
  ): BillerService => ({
    group,
    category,
    serviceGroup,
    serviceTypeCode,
    serviceType,
    ...rules,
  })
const telecom = of('telecom', 'Telecom')
const utility = of('utility', 'Utility Services')
const card = of('credit-card', 'Card Payments')

export const services = [
  utility('DEWA', 'DEWA', 'DEWA', anyAmount),
  utility('SEWA', 'SEWA', 'SEWA', { ...anyAmount, overPayment: false }),
  utility('FEWA', 'FEWA', 'FEWA', wholeBill),
  utility('AADC/ADDC', 'ADC', 'AADC/ADDC', { ...anyAmount, subTypes: ['AADC', 'ADDC'] }),
  telecom('Etisalat', 'ETMP', 'Etisalat postpaid', { ...anyAmount, subTypes: ['ETMPGSM', 'ETMPDEL', 'ETMPELIFE'] }),
  telecom('Etisalat', 'ETWR', 'Etisalat Wasel Recharge', topUp(5, 10, 1000)),
  telecom('Etisalat', 'ETAS', 'Etisalat Al Shamil', anyAmount),
  telecom('Etisalat', 'ETEV', 'Etisalat E-Vision', wholeBill),
  telecom('Etisalat', 'ETYR', 'Etisalat Yearly Renewal', topUp(50, 50, 500)),
  telecom('Du', 'DUMP', 'Du postpaid', { ...anyAmount, subTypes: ['DUMPGSM', 'DUMPLND'] }),
  telecom('Du', 'DUPG', 'Du pay as you go', topUp(undefined, 10, 1000)),
  of('rta', 'RTA')('Salik', 'SALIK', 'Salik', topUp(50, 50, 5000)),
  of('wallet', 'Wallets')('Noqodi', 'NOQD', 'Noqodi', { ...anyAmount, minAmount: 10 }),
  card('Card Payment Velmora Bank', 'CCP', 'Velmora credit card', anyAmount),
  card('Card Payment Other Bank', 'PMTO', 'Credit card of another bank', anyAmount),
]

/** A subtype has the rules of its parent entry. */
export const serviceFor = (code: string) =>
  services.find(({ serviceTypeCode, subTypes }) => serviceTypeCode === code || subTypes?.includes(code))

/** The billers without cards, which are paid differently. */
export const billers = services.filter(({ group }) => group !== 'credit-card')

/** The codes that an account can have: subtypes instead of their parent entries. */
export const BILLER_CODES = billers.flatMap(({ serviceTypeCode, subTypes }) => subTypes ?? serviceTypeCode)

export const TOLL = 'SALIK'
export const TOLL_PIN = '4826'

/** Prepaid accounts have a balance; all others receive bills. */
const PREPAID = ['ETWR', 'ETYR', 'DUPG', 'NOQD', TOLL]
export const sendsBills = (code: string) => BILLER_CODES.includes(code) && !PREPAID.includes(code)

/** The toll's account is the only prepaid one that reports its balance. */
export const tellsAmount = (code: string) => sendsBills(code) || code === TOLL

/** The biller's charge on top of the amount. */
export const chargeFor = (code: string, amount: number) => (code === 'SEWA' && amount >= 50 ? 10 : 0)

export type Consumer = {
  code: string
  number: string
  service: BillerService
  /** The amount due on a postpaid account, or the balance of a prepaid one. */
  amount: number
}

const consumers = remember((_bank: Bank) => new Map<string, Consumer>())

/** The initial amount, which depends on the last digits of the account number. */
function firstAmount(code: string, number: string) {
  const { amount } = randomFrom(`${code} ${number}`)
  if (number.endsWith('00')) return 0
  if (!sendsBills(code)) return amount(5, 90)
  return number.endsWith('11') ? -amount(10, 60) : amount(120, 780)
}

export function consumerOf(bank: Bank, code: string, number: string): Consumer {
  const service = (BILLER_CODES.includes(code) && serviceFor(code)) || refuse('INVALID_REQUEST', 'No such biller.')
  if (!/^[A-Za-z0-9]{6,20}$/.test(number) || number.endsWith('99')) refuse('BP-4001', 'The biller has no such account.')
  const key = `${code} ${number}`
  const consumer = consumers(bank).get(key) ?? { code, number, service, amount: firstAmount(code, number) }
  consumers(bank).set(key, consumer)
  return consumer
}
