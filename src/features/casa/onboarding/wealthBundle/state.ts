import type { RootState } from '@/core/app/rootReducer'
import { buildConfig } from '@/core/config/buildConfig'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import type { BundleProduct } from './products'

type ClientNTB = { isNTBWealthJourney?: boolean; casaAccountCreated?: boolean }
/** The result for each product. `withheld`: the bank has accepted the request, but opened nothing yet. */
export type Completed = Partial<Record<BundleProduct, 'done' | 'withheld' | 'refused'>>

export const setWealthNTBClient = defineAction<ClientNTB>('WEALTH_NTB_CLIENT')
export const selectWealthProducts = defineAction<{ activeProducts: BundleProduct[] }>('WEALTH_BUNDLE_PRODUCT_SELECT')
export const selectCompletedWealthProducts = defineAction<Completed>('WEALTH_BUNDLE_COMPLETED_PRODUCT_SELECT')
/** Clears everything except the chosen products, which are still needed after the account is opened. */
export const clearAllDataRequest = defineAction('WEALTH_CLEAR_ALL_DATA_REQUEST')

/** An applicant has no session at the gateway, so this is sent to the onboarding service. */
export const postAsNewcomer = (url: string, data: object) => ({
  ...post(url, data),
  baseURL: buildConfig.API_ONBOARDING_URL,
})

const optionsOf = (name: string) => ({
  client: ClientType.CASA,
  types: { failure: `${name}_ERROR`, clear: clearAllDataRequest },
})

type SetUp = { data: { casaAccNo?: string; [field: string]: unknown } }
export type SetUpResult = { accountCreated?: boolean }

const defineSetUp = (name: string, url: string) =>
  defineOrder<SetUp, SetUpResult>(name, ({ data }) => postAsNewcomer(url, data), optionsOf(name))

export const tamsaSaverNTB = defineSetUp('WEALTH_GET_TAMSA_SAVER', Endpoints.TAMSA_SAVER_ACCOUNT_CREATE)
export const globalStockNTB = defineSetUp('WEALTH_GET_GLOBAL_STOCK', Endpoints.GLOBAL_STOCK_ACCOUNT_CREATE)
export const investmentAccount = defineSetUp('WEALTH_GET_INVESTMENT_ACCOUNT', Endpoints.INVESTMENT_NTB_ACC_CREATE)

export const eligibilityCheck = defineRead<{ data: { userSelectedProducts: BundleProduct[] } }, { eligible?: boolean }>(
  'WEALTH_GET_ELIGIBILITY_CHECK',
  ({ data }) => postAsNewcomer(Endpoints.ELIGIBILITY_CHECK, data),
  { ...optionsOf('WEALTH_GET_ELIGIBILITY_CHECK'), needsData: false },
)

type IslamicProducts = {
  data: { casaAccNo?: string; userSelectedProducts: BundleProduct[] }
  headers: { channelId: string; Segment: string }
}

export const islamicProduct = defineOrder<IslamicProducts>(
  'WEALTH_ISLAMIC_PRODUCT_UPDATE',
  ({ data, headers }) => ({ ...postAsNewcomer(Endpoints.NTB_UPDATE_ISLAMIC_PRODUCT, data), headers }),
  optionsOf('WEALTH_ISLAMIC_PRODUCT_UPDATE'),
)

export const wealthBundleReducer = combineReducers({
  wealthClientNTB: getBasicSelectReducer<ClientNTB>({ select: setWealthNTBClient, clear: clearAllDataRequest }),
  selectedProducts: getBasicSelectReducer<{ activeProducts: BundleProduct[] }>({ select: selectWealthProducts }),
  completedProducts: getBasicSelectReducer<Completed>({
    select: selectCompletedWealthProducts,
    clear: clearAllDataRequest,
  }),
  tamsaSaverNTB: tamsaSaverNTB.reducer,
  globalStockNTB: globalStockNTB.reducer,
  investmentAccount: investmentAccount.reducer,
  eligibilityCheck: eligibilityCheck.reducer,
  islamicProduct: islamicProduct.reducer,
})

/** Whether an applicant is in the start-investing journey. */
export const isNTBWealthJourneySelector = ({ wealthBundle }: RootState) =>
  wealthBundle.wealthClientNTB.selectedItem?.isNTBWealthJourney ?? false

const NONE: BundleProduct[] = []
export const activeProductsSelector = ({ wealthBundle }: RootState) =>
  wealthBundle.selectedProducts.selectedItem?.activeProducts ?? NONE
