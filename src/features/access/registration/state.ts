import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { CardAuthType } from '../shared/types'
import { encryptPassword } from './encryptPassword'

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

/** An answer that names nobody is none. */
const customerIn = ({ data }: { data?: CardAuthAnswer }) => (data?.identifier ? data : undefined)

export const userExists = defineRead<CardAuthRequest, CardAuthAnswer>(
  'CHECK_USER_EXIST',
  async ({ cardNumber, cvv = '', ...details }) =>
    cardNumber
      ? post(Endpoints.CHECK_USER_EXIST, { ...details, ...(await encryptNumbers({ cardNumber, cvv })) })
      : post(Endpoints.CHECK_USER_EXIST_ACC_CIF, details),
  { types: { request: 'CHECK_USER_EXIST' }, response: customerIn },
)
export const { clear: clearExistingUserDetails } = userExists

export const userExistsSkipCvv = defineRead<CardAuthRequest, CardAuthAnswer>(
  'CHECK_USER_EXIST_SKIP_CVV',
  (details) => post(Endpoints.CHECK_USER_EXIST_ACC_CIF_SKIPCVV, details),
  { types: { request: 'CHECK_USER_EXIST_SKIP_CVV' }, response: customerIn },
)

/** Which back end knows the user names that are taken. */
export const CheckUserType = { VOL: 'VOL', CASA: 'CASA' } as const
export type CheckUserType = keyof typeof CheckUserType

/** User names travel in Base64; those that the rules let through hold Latin characters only. */
const fetchIfUsernameAvailable = ({ username, checkUserType }: { username: string; checkUserType: CheckUserType }) =>
  checkUserType === CheckUserType.CASA
    ? post(Endpoints.CASA_CHECK_USERNAME_AVAILABLE, { userId: btoa(username) })
    : get(Endpoints.CHECK_USERNAME_AVAILABLE(btoa(username)))

export const userNameAvailability = defineRead<{ username: string; checkUserType: CheckUserType }, unknown>(
  'USERNAME_AVAILABLE',
  fetchIfUsernameAvailable,
  {
    types: { request: 'USERNAME_AVAILABLE' },
    client: ({ checkUserType }) => (checkUserType === CheckUserType.CASA ? ClientType.CASA : ClientType.VOL),
    throttle: 1000,
  },
)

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

export const userCreation = defineOrder<UserCreation, unknown>(
  'SIGNUP_USER_CREATION',
  async ({ password, ...user }) => {
    const { encPassword, challengeToken } = await encryptPassword(password)
    return post(Endpoints.USER_CREATION, { ...user, password: encPassword, challengeToken })
  },
  { types: { request: 'SIGNUP_USER_CREATION' }, whole: true, needsBody: true },
)

export const selectInfo = defineAction<Record<string, unknown>>('SELECT_SIGN_UP')
export const clearInfo = defineAction('SELECT_SIGN_UP_CLEAR')

/** `sentUsername` went to the bank, whose answer was lost. */
const journeyFields = ['identifier', 'referral', 'mobileNumber', 'username', 'sentUsername'] as const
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
