import type { Holding } from '../../../src/features/wealth/investments/securities/holdings'
import { exchange } from '../../bank/currencies'
import type { Investment } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'

export const asFund =
  (now: number) =>
  ({ kind, name, currency, quantity, value }: Investment): Holding => ({
    fundID: name,
    currency,
    marketValueUSD: exchange(value, currency, 'USD'),
    asOnDate: dayOf(now - DAY),
    investmentAmount: Math.round((value * 0.96) / 100) * 100,
    currentNAV: cents(value / quantity),
    unitsAmountInvested: quantity,
    ...(kind === 'BONDS' && { coupon: '4.75%', maturityDate: `${/20\d\d/.exec(name)?.[0] ?? 2035}-06-15` }),
  })

export const asShare = ({ name, currency, quantity, value }: Investment): Holding => ({
  symbol: name,
  currency,
  lastPrice: cents(value / quantity),
  marketPrice: cents(value / quantity),
  aedValue: exchange(value, currency, 'AED'),
  valueInUSD: exchange(value, currency, 'USD'),
  quantity,
  availableQuantity: quantity,
})

export const holdingOf = (investment: Investment, now: number) =>
  ['EQUITIES', 'LOCAL_TRADING'].includes(investment.kind) ? asShare(investment) : asFund(now)(investment)
