import { defineAction, requestFamily } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { CardAuthType } from '../types'

/** What the bank answers to the proof of a card or an account. */
export type CardAuthAnswer = {
  /** Names the customer in every later request of the journey. */
  identifier: string
  /** Where the one-time password goes. */
  mobileNumber?: string
  flow?: string
}

/** The typed details under the names that the bank gives them. */
export type CardAuthRequest = Record<string, string>

export const userExists = requestFamily<CardAuthRequest, CardAuthAnswer>('CHECK_USER_EXIST', {
  request: 'CHECK_USER_EXIST',
})
export const {
  request: checkUserExist,
  success: checkUserExistSuccess,
  failure: checkUserExistFailure,
  clear: checkUserExistClear,
} = userExists
export const clearExistingUserDetails = checkUserExistClear

export const userExistsSkipCvv = requestFamily<CardAuthRequest, CardAuthAnswer>('CHECK_USER_EXIST_SKIP_CVV', {
  request: 'CHECK_USER_EXIST_SKIP_CVV',
})
export const {
  request: checkUserExistSkipCvv,
  success: checkUserExistSkipCvvSuccess,
  failure: checkUserExistSkipCvvFailure,
  clear: checkUserExistSkipCvvClear,
} = userExistsSkipCvv

/** Which back end knows the user names that are taken. */
export const CheckUserType = { VOL: 'VOL', CASA: 'CASA' } as const
export type CheckUserType = keyof typeof CheckUserType

export const userNameAvailability = requestFamily<{ username: string; checkUserType: CheckUserType }, unknown>(
  'USERNAME_AVAILABLE',
  { request: 'USERNAME_AVAILABLE' },
)
export const {
  request: usernameAvailable,
  success: usernameAvailableSuccess,
  failure: usernameAvailableFailure,
  clear: usernameAvailableClear,
} = userNameAvailability

type UserCreation = {
  username: string
  password: string
  identifier: string
  referral: string
  tncVersion: string
  country: string
  userType: string
  flow: CardAuthType
}

export const userCreation = requestFamily<UserCreation, unknown>('SIGNUP_USER_CREATION', {
  request: 'SIGNUP_USER_CREATION',
})
export const {
  request: usercreationRequest,
  success: usercreationSuccess,
  failure: usercreationFailure,
  clear: usercreationClear,
} = userCreation

export const selectInfo = defineAction<Record<string, unknown>>('SELECT_SIGN_UP')
export const clearInfo = defineAction('SELECT_SIGN_UP_CLEAR')

const journeyFields = ['identifier', 'referral', 'mobileNumber', 'username'] as const
type JourneyField = (typeof journeyFields)[number]

/** What the steps of the journey have collected so far. */
export function useAuthCardJourney() {
  const journey = useAppSelector((state) => state.auth.authCardJourney.selectedItem)
  return Object.fromEntries(journeyFields.map((field) => [field, String(journey?.[field] ?? '')])) as Record<
    JourneyField,
    string
  >
}

export const useAuthCardJourneyUsername = () => ({ username: useAuthCardJourney().username })
