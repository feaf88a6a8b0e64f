import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from './combineReducers'
import { defineOrder, defineRead } from './defineRequest'
import { defineAction, getBasicReducer } from './requestState'

export type AccountSummary = {
  accountNumber: string
  accountDescription: string
  accountType: string
  currency: string
  availableBalance: number
  branch?: string
  productType?: string
}
export const accountSummary = defineRead<string, AccountSummary>(
  'FETCH_ACCOUNT_SUMMARY',
  (identifier) => get(fillPath(Endpoints.ACCOUNT_DETAIL_ENDPOINT, { accountNumber: identifier })),
  { types: { request: 'FETCH_ACCOUNT_SUMMARY', clear: 'CLEAR_FETCH_ACCOUNT_SUMMARY' } },
)
export const { clear: clearAccountSummary } = accountSummary

export const mobileNumber = defineRead<void, unknown>('MOBILE_NUMBER', () => get(Endpoints.GET_MOBILE_NUMBER), {
  types: { request: 'REQUEST_MOBILE_NUMBER' },
})

type OzaAccount = { name: string; accountNumber: string; iban: string; swiftCode: string }
export const ozaAccount = defineRead<void, OzaAccount>('FETCH_OZA_ACCOUNT', () => get(Endpoints.GET_OZA_ACCOUNT), {
  types: { request: 'FETCH_OZA_ACCOUNT', clear: 'CLEAR_FETCH_OZA_ACCOUNT' },
})

type IbanCheck = { accountNumber: string; serviceTypeCode?: string }
const ibanValidation = defineRead<IbanCheck, unknown>(
  'REQUEST_IBAN_VALIDATION',
  ({ accountNumber, serviceTypeCode = '' }) =>
    post(Endpoints.FETCH_IBAN_DETAILS_ENDPOINT, { accountNumber, serviceTypeCode }),
  { types: { request: 'REQUEST_IBAN_VALIDATION' } },
)

/** Whether to ask for feedback now, and about what. */
type FeedbackPrompt = { isFeedbackVisible: boolean; feedbackId?: string }
/** Counts the operations of a kind, to decide when to ask for feedback. `settingValues` is JSON. */
export type FeedbackSetting = { settingKey: string; settingValues: string }

const feedbackSettings = {
  request: defineAction('REQUEST_FEEDBACK_SETTINGS', (settingKey: string, feedbackId: string) => ({
    payload: { settingKey, feedbackId },
  })),
  success: defineAction<FeedbackPrompt>('FEEDBACK_SETTINGS_SUCCESS'),
  clear: defineAction('CLEAR_FEEDBACK_SETTINGS'),
}
/** Counts an operation of the kind `settingKey`, and asks for feedback if it is due. */
export const getFeedbackSettings = feedbackSettings.request
export const feedbackSettingsSuccess = feedbackSettings.success
export const clearFeedbackSettings = feedbackSettings.clear
/** Asks for feedback now. */
export const requestShowFeedback = (feedbackId: string) =>
  feedbackSettingsSuccess({ isFeedbackVisible: true, feedbackId })

/** Stores the new count. It runs in the background, so a failure isn't shown. */
export const updateFeedbackSettings = defineOrder<FeedbackSetting>(
  'UPDATE_FEEDBACK_SETTINGS',
  (setting) => post(Endpoints.UPDATE_USER_SETTING, setting),
  { types: { request: 'UPDATE_FEEDBACK_SETTINGS' }, whole: true, handleInlineError: true },
)

export type BankData = { bankCode?: string; bankName?: string; [field: string]: unknown }
export const setBankData = defineAction<BankData>('SET_SELECTED_BANK_DATA')
export const clearSelectedBank = defineAction('CLEAR_SELECTED_BANK')
/** Clears the flag that the dashboard's accounts and cards have loaded. */
export const clearAccCardsSuccess = defineAction('CLEAR_ACC_CARDS_SUCCESS')

type BankState = {
  selectedBankData: BankData | null
  cardSuccess?: boolean
  accountSuccess?: boolean
  commsPreferenceSaved?: boolean
}

const noBank = { selectedBankData: null, cardSuccess: false, accountSuccess: false, commsPreferenceSaved: false }

function bank(state: BankState = noBank, action: UnknownAction): BankState {
  if (setBankData.match(action)) return { ...state, selectedBankData: action.payload }
  if (clearSelectedBank.match(action)) return { selectedBankData: null }
  if (clearAccCardsSuccess.match(action)) return { ...state, cardSuccess: false, accountSuccess: false }
  if (action.type === 'PRODUCT_SUMMARY_ACC_LOAN_DEP_SUCCESS') return { ...state, accountSuccess: true }
  if (action.type === 'PRODUCT_SUMMARY_CARD_SUCCESS') return { ...state, cardSuccess: true }
  return state
}

const setSavedCommsPreference = defineAction('SET_SAVED_COMMS_PREFERENCE')
const clearSavedCommsPreference = defineAction('CLEAR_SAVED_COMMS_PREFERENCE')

const noPreference = { commsPreferenceSaved: false }

function updateCommPreference(state = noPreference, action: UnknownAction) {
  if (setSavedCommsPreference.match(action)) return { ...state, commsPreferenceSaved: true }
  if (clearSavedCommsPreference.match(action)) return { ...state, commsPreferenceSaved: false }
  return state
}

export const setSuspendedAutoShow = defineAction<boolean>('SET_SUSPENDED_AUTO_SHOW')
export const setSuspendedShowModal = defineAction<boolean>('SET_SUSPENDED_SHOW_MODAL')

function suspendedUser(state = { autoShow: false, showModal: false }, action: UnknownAction) {
  if (setSuspendedAutoShow.match(action)) return { ...state, autoShow: action.payload }
  if (setSuspendedShowModal.match(action)) return { ...state, showModal: action.payload }
  return state
}

/** State that several features share: an account's summary, the chosen bank, a few requests and flags. */
export const commonStateReducer = combineReducers({
  accountSummary: accountSummary.reducer,
  bank,
  mobileNumber: mobileNumber.reducer,
  ozaAccount: ozaAccount.reducer,
  ibanSummary: ibanValidation.reducer,
  feedbackSummary: getBasicReducer<FeedbackPrompt>(feedbackSettings),
  updateFeedbackSummary: updateFeedbackSettings.reducer,
  updateCommPreference,
  suspendedUser,
})
