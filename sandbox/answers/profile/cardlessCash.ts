import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  cashlessCardCreateRequest,
  cashlessCardLimitRequest,
  CashRequest,
} from '../../../src/features/services/cardlessCash/state'
import { answers, assumed, refuse, remember } from '../../answering'
import { dayOf } from '../../bank/limits'
import { checkLimit, limitOf } from '../../bank/limits'
import type { Account, Customer } from '../../bank/model'
import { DAY, randomFrom } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'

/** Cash without a card. The amount is debited immediately, and refunded if the code is deleted or expires. */

type Withdrawal = CashRequest & { account: Account; code: string; end?: (status: string) => void }

export const withdrawalsOf = remember((_customer: Customer): Withdrawal[] => [])

function availableLimit(customer: Customer, now: number) {
  const used = limitOf(customer, 'cardless-cash', now)
  if (used.dailyUsedCount >= used.maxCountDaily || used.monthlyUsedCount >= used.maxCountMonthly) return 0
  return Math.min(
    used.maxTrxAmount,
    used.maxAmountDaily - used.dailyUsedAmount,
    used.maxAmountMonthly - used.monthlyUsedAmount,
  )
}

answers.on(
  'GET',
  Endpoints.CARDLESS_CASH_LIMIT('type'),
  ['type'],
  ({ bank, customer }): ResponseOf<typeof cashlessCardLimitRequest> =>
    assumed({ availableLimit: availableLimit(customer, bank.clock()) }),
)

answers.on(
  'GET',
  Endpoints.CARDLESS_CASH_ALL_REQUESTS('accountNumber', 'noOfDays'),
  ['accountNumber', 'noOfDays'],
  ({ bank, customer, params }): CashRequest[] => {
    const since = bank.clock() - Number(params.noOfDays) * DAY
    const own = customer.account(params.accountNumber)
    return withdrawalsOf(customer)
      .filter(({ account, transactionDate }) => account === own && Date.parse(transactionDate!) >= since)
      .map(({ status, amount, currency, transactionDate, remitNo }) => ({
        status,
        amount,
        currency,
        transactionDate,
        remitNo,
      }))
  },
)

answers.on(
  'POST',
  Endpoints.CARDLESS_CASH_CREATE_REQUEST,
  [],
  ({ bank, customer, body, confirm }): ResponseOf<typeof cashlessCardCreateRequest> => {
    body.only('accountNo', 'amount', 'otp', 'challengeToken')
    const [account, amount, now] = [customer.account(body.text('accountNo')), body.number('amount'), bank.clock()]
    confirm({ amount, currency: account.currency })
    if (account.currency !== 'AED' || freezeOf(account).debits)
      refuse('TN-4102', 'No cash can be taken from this account.')
    if (amount % 100) refuse('TN-4001', 'ATMs pay out hundreds only.')
    if (amount > availableLimit(customer, now)) refuse('TN-5015', 'This is more than may be withdrawn.')
    const count = checkLimit(customer, 'cardless-cash', amount, now)
    const { reference: remitNo } = bank.pay(account, amount, 'Cardless cash')
    const uncount = count()

    const code = randomFrom(remitNo).digits(6)
    const withdrawal: Withdrawal = {
      account,
      code,
      amount,
      remitNo,
      currency: 'AED',
      status: 'ACTIVE',
      transactionDate: new Date(now).toISOString(),
    }
    const end = (status: string) => {
      withdrawal.status = status
      if (status !== 'REDEEMED') {
        account.post({ description: 'Cardless cash returned', amount })
        uncount()
      }
      cancelExpiry()
      withdrawCase()
    }
    const cancelExpiry = bank.at(Date.parse(`${dayOf(now)}T00:00:00+04:00`) + DAY, () => end('EXPIRED'))
    const withdrawCase = bank.backOffice.ask(`Cardless cash, AED ${amount}, code ${code}`, customer, {
      'Enter the code at an ATM': () => end('REDEEMED'),
    })
    withdrawalsOf(customer).unshift(Object.assign(withdrawal, { end }))
    return assumed({ referenceNumber: remitNo })
  },
)

answers.on('POST', Endpoints.CARDLESS_CASH_BLOCK_REQUEST, [], ({ customer, body }): void => {
  body.only('accountNumber', 'referenceNumber')
  const account = customer.account(body.text('accountNumber'))
  const withdrawal = withdrawalsOf(customer).find(
    (one) => one.account === account && one.remitNo === body.text('referenceNumber'),
  )
  if (withdrawal?.status !== 'ACTIVE') return refuse('INVALID_REQUEST', 'This request is not active.')
  withdrawal.end?.('BLOCKED')
})
