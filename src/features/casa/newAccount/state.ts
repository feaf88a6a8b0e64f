import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { Amount } from '@/core/utils/amounts'
import { defineOtp } from '@/features/applicant/code/defineOtp'
import { accLoanDep, cards } from '@/features/products/holdings/state'
import { lastOf, type Receipt, refusable, settled } from '../shared/state'

export type OpenedAccount = Receipt & {
  accountNo?: string
  ibanNumber?: string
  accountBalance?: Amount
  currency?: string
}
export type InCurrency = { accountCurrency: string }

const opening = { ...settled, needsData: true, refreshes: [accLoanDep] }
/** For a product that is opened with a first transfer from another account. */
const funding = { ...opening, movesMoney: true }
/** For a product that may include a debit card. */
const withCard = { ...opening, refreshes: [accLoanDep, cards] }

/** The customer has always accepted the key facts before one of these is sent. */
const withConsent = (url: string, body?: object | void) =>
  post(url, { ...(body as object | undefined), isKycReceived: true })

export const createTamsaSaverAccount = defineOrder<InCurrency, OpenedAccount>(
  'CREATE_TAMSA_SAVER_ACCOUNT',
  (body) => withConsent(Endpoints.TAMSA_SAVER_ENDPOINT, body),
  opening,
)
export const createTamsaSaverPlusAccount = defineOrder<InCurrency, OpenedAccount>(
  'CREATE_TAMSA_SAVER_PLUS_ACCOUNT',
  (body) => withConsent(Endpoints.TAMSA_SAVER_PLUS_ENDPOINT, body),
  opening,
)
export const createFcaAccount = defineOrder<InCurrency, OpenedAccount>(
  'CREATE_FCA_ACCOUNT',
  (body) => withConsent(Endpoints.CREATE_FCA_ACCOUNT_ENDPOINT, body),
  opening,
)
export const createBrioSaverAccount = defineOrder<{ amount: number; debitAccountNo: string }, OpenedAccount>(
  'CREATE_BRIO_SAVER_ACCOUNT',
  (body) => withConsent(Endpoints.CREATE_BRIO_SAVER_ACCOUNT_ENDPOINT, body),
  {
    ...funding,
    response: ({ data }: { data?: OpenedAccount }, { amount }) => data && { accountBalance: amount, ...data },
  },
)
export const createSolenBounsAccount = defineOrder<void, OpenedAccount>(
  'CREATE_SOLEN_BOUNS_ACCOUNT',
  () => post(Endpoints.SOLEN_BOUNS_ENDPOINT),
  opening,
)
export const createVantaMultiplierAccount = defineOrder<void, OpenedAccount>(
  'CREATE_VANTA_MULTIPLIER_ACCOUNT',
  () => withConsent(Endpoints.VANTA_MULTIPLIER_ENDPOINT),
  { ...opening, types: { clear: 'CREATE_VANTA_MULTIPLIER_SAVER_ACCOUNT_CLEAR' } },
)
export const createDriftCurrentAccount = defineOrder<void, OpenedAccount>(
  'CREATE_DRIFT_CURRENT_ACCOUNT',
  () => withConsent(Endpoints.DRIFT_CURRENT_ENDPOINT),
  opening,
)
export const createBasicSavingsAccount = defineOrder<{ debitCardOpted: boolean }, OpenedAccount>(
  'CREATE_BASIC_SAVINGS_ACCOUNT',
  (body) => withConsent(Endpoints.OPEN_BASIC_SAVINGS_ACCOUNT_ENDPOINT, body),
  withCard,
)
export const createGoldCrestInvestAccount = defineOrder<void, OpenedAccount>(
  'CREATE_GOLD_CREST_INVEST_ACCOUNT',
  () => post(Endpoints.CREATE_GOLD_CREST_INVEST_ACCOUNT_ENDPOINT),
  opening,
)

type Dream = { dreamName: string; dreamValue: string; dreamTitle: string }
type DreamAmount = { goalAmount: number; months: number; monthlySaving: number }
type WispOrder = DreamAmount & {
  dreamName: string
  dreamCategory: string
  debitAccountNo: string
  debitAccountBranch?: string
}

export const saveWispSaverData = defineAction<Dream>('NAME_YOUR_DREAM_DATA')
export const setDreamAmountData = defineAction<DreamAmount>('SET_DREAM_AMOUNT')
export const createWispSaverAccount = defineOrder<WispOrder, OpenedAccount>(
  'CREATE_WISP_SAVER_ACCOUNT',
  (body) => withConsent(Endpoints.CREATE_WISP_SAVER_ACCOUNT_ENDPOINT, body),
  funding,
)

export type KavoOrder = { debitCardOpted: boolean; kavoId: string; isNewKavoId: boolean }

export const kavoOtp = defineOtp({
  generate: 'CREATE_KAVO_SAVINGS_ACCOUNT_OTP_GENERATE',
  validate: 'CREATE_KAVO_SAVINGS_ACCOUNT_OTP_VALIDATION',
  reset: 'CREATE_KAVO_SAVINGS_ACCOUNT_OTP_RESET',
  resetTimer: 'CREATE_KAVO_SAVINGS_ACCOUNT_OTP_RESET_TIMER',
  updateTimer: 'CREATE_KAVO_SAVINGS_ACCOUNT_OTP_UPDATE_TIMER',
  client: ClientType.VOL,
  // This back end may leave out `otpValid` for a correct code.
  verdictOf: (verdict) => ({ otpValid: true, ...verdict }),
})
export const kavoCreateKavoAccount = defineOrder<KavoOrder, OpenedAccount>(
  'CREATE_KAVO_SAVINGS_ACCOUNT',
  (body) => post(Endpoints.KAVO_SAVER_ACCOUNT_CREATE, body),
  {
    ...refusable,
    refreshes: withCard.refreshes,
    types: {
      request: 'CREATE_KAVO_ACCOUNT_START',
      failure: 'CREATE_KAVO_SAVINGS_ACCOUNT_ERROR',
      clear: 'CREATE_KAVO_SAVING_ACCOUNT_CLEAR',
    },
  },
)

export const newAccountReducers = {
  casaProducts: combineReducers({ createGoldCrestInvestAccount: createGoldCrestInvestAccount.reducer }),
  casaOpenAccounts: combineReducers({
    createTamsaSaverAccount: createTamsaSaverAccount.reducer,
    createFcaAccount: createFcaAccount.reducer,
    createBrioSaverAccount: createBrioSaverAccount.reducer,
    createTamsaSaverPlusAccount: createTamsaSaverPlusAccount.reducer,
    createSolenBounsAccount: createSolenBounsAccount.reducer,
    createVantaMultiplierAccount: createVantaMultiplierAccount.reducer,
    createDriftCurrentAccount: createDriftCurrentAccount.reducer,
    saveWispSaverLanding: lastOf<Dream>(saveWispSaverData, { dreamName: '', dreamValue: '', dreamTitle: '' }),
    saveWispSaverAmount: lastOf<DreamAmount>(setDreamAmountData, { goalAmount: 0, months: 0, monthlySaving: 0 }),
    createWispSaverAccount: createWispSaverAccount.reducer,
  }),
  basicSavings: combineReducers({ createBasicSavingsAccount: createBasicSavingsAccount.reducer }),
  kavoSavings: combineReducers({ kavoOtp: kavoOtp.reducer, kavoCreateKavoAccount: kavoCreateKavoAccount.reducer }),
}
