import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead, listIn } from '@/core/state/defineRequest'

export type AlertCurrency = { code: string; description?: string }
/** The bank's buying and selling price of one unit, in dirhams. */
export type ExchangeRate = AlertCurrency & { buyRate?: number; sellRate?: number }
type UserSetting = { settingValues?: string | string[] }
type UserSettingUpdate = { settingKey: 'FX_RATE'; delete: boolean; settingValues: string }

const codesOf = ({ settingValues = [] }: UserSetting = {}) =>
  (typeof settingValues === 'string' ? settingValues.split(',') : settingValues).filter(Boolean)

/** The bank stores the list as a whole, so it can only be changed after it has been fetched. */
export const settingWith = (codes: string[], code: string): UserSettingUpdate => ({
  settingKey: 'FX_RATE',
  delete: false,
  settingValues: [...codes, code].join(','),
})
export const settingWithout = (codes: string[], code: string): UserSettingUpdate => ({
  settingKey: 'FX_RATE',
  delete: true,
  settingValues: codes.filter((one) => one !== code).join(','),
})

export const requestAllCurrencies = defineRead<void, AlertCurrency[]>('ALL_CURRENCIES', () =>
  get(Endpoints.GET_ALL_CURRENCIES),
)

/** The codes of the currencies that the customer follows. */
export const requestUserSetting = defineRead<void, string[]>('USER_SETTING', () => get(Endpoints.GET_USER_SETTING), {
  response: (body?: { data?: UserSetting }) => codesOf(body?.data),
})

export const requestUserSettingUpdate = defineOrder<UserSettingUpdate>(
  'UPDATE_SETTING',
  (update) => post(Endpoints.UPDATE_USER_SETTING, update),
  { refreshes: [requestUserSetting] },
)

/** The rates of all currencies against one. */
export const requestGetExchangeList = defineRead<string, ExchangeRate[]>(
  'GET_EXCHANGE_LIST',
  (currency) => get(Endpoints.GET_EXCHANGE_LIST(currency)),
  { response: listIn },
)

export const forexAlertReducer = combineReducers({
  currencies: requestAllCurrencies.reducer,
  userSetting: requestUserSetting.reducer,
  updateResponse: requestUserSettingUpdate.reducer,
  exchangeResponse: requestGetExchangeList.reducer,
})
