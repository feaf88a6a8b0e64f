import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { accLoanDep } from '@/features/products/holdings/state'
import { depositDetails } from '@/features/products/state'
import { depositTypes } from '../shared/casaConstants'
import { lastOf, type Receipt, settled } from '../shared/state'
import type { Rollover } from './depositRules'

type DepositType = keyof typeof depositTypes

type RateQuestion = {
  depositAmount: number
  currencyType: string
  depositType: DepositType
  depositPeriodInDays: number
  dealCode: string
}
type Terms = {
  interestRate: string
  dealAmount: number
  periodInDays: number
  dealCurrency: string
  rolloverType: Rollover
  depositType: DepositType
  dealCode: string
}
type DepositForm = Terms & { tenureValue: string }
export type OpenedDeposit = Pick<Terms, 'dealAmount' | 'dealCurrency' | 'depositType'> & { accountNo?: string }
type Booking = Terms & {
  dealAccount: string
  dealBranch?: string
  liqudationAccount: string
  liqudationBranch?: string
}
export type Redemption = {
  dealReference: string
  amount: number
  redemptionMode: 'FULL' | 'PARTIAL'
  liqudationAccount: string
}
export type Amendment = { fdAccountNumber: string; payoutAccountNumber: string; rollOverType: string }

export const saveDepositDataAction = defineAction<DepositForm>('SAVE_DEPOSIT_DATA_ACTION')

/** In per cent a year, with two decimals. */
export const getInterestRate = defineRead<RateQuestion, string>(
  'GET_INTEREST_RATE',
  (body) => post(Endpoints.GET_INTEREST_RATE_ENDPOINT, body),
  {
    types: { request: 'GET_INTEREST_RATE' },
    throttle: 600,
    response: ({ status, data }: { status?: string; data?: unknown }) => {
      const rate = Number.parseFloat(String(data))
      if (status !== 'success' || Number.isNaN(rate)) throw new Error('No rate was quoted.')
      return rate.toFixed(2)
    },
  },
)

const change = { ...settled, refreshes: [accLoanDep, depositDetails] }
export const bookDeposit = defineOrder<Booking, Receipt & { accountNo?: string }>(
  'BOOK_DEPOSIT',
  (body) => post(Endpoints.BOOK_DEPOSIT_ENDPOINT, body),
  { types: { request: 'BOOK_DEPOSIT' }, ...change },
)
export const redeemDeposit = defineOrder<Redemption, Receipt>(
  'REDEEM_DEPOSIT',
  (body) => post(Endpoints.REDEEM_DEPOSIT_ENDPOINT, body),
  { types: { request: 'REDEEM_DEPOSIT' }, ...change },
)
export const amendDeposit = defineOrder<Amendment, Receipt>(
  'AMEND_DEPOSIT',
  (body) => post(Endpoints.AMEND_DEPOSIT_ENDPOINT, body),
  { types: { request: 'AMEND_DEPOSIT' }, ...change },
)

const blank: DepositForm = {
  interestRate: '',
  dealAmount: 0,
  periodInDays: 0,
  dealCurrency: 'AED',
  rolloverType: 'PR',
  depositType: 'FIXED',
  dealCode: '',
  tenureValue: '',
}

export const depositReducers = {
  saveDeposit: combineReducers({ holeSavingData: lastOf(saveDepositDataAction, blank) }),
  getInterestRate: getInterestRate.reducer,
  bookDeposit: bookDeposit.reducer,
  redeemDeposit: redeemDeposit.reducer,
  amendDeposit: amendDeposit.reducer,
}
