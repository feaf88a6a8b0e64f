import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { CardAuthType } from '../shared/types'
import { encryptPassword } from './encryptPassword'

/** The response to a card or account check. */
export type CardAuthAnswer = {
  /** Identifies the customer in every later request of the journey. */
  identifier: string
  /** The one-time password is sent to it. */
  mobileNumber?: string
  flow?: string
}

/** The entered details by the bank's field names. */
export type CardAuthRequest = Record<string, string>

/** A response without an identifier is a failure. */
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

/** The back end that checks whether a user name is free. */
export const CheckUserType = { VOL: 'VOL', CASA: 'CASA' } as const
export type CheckUserType = keyof typeof CheckUserType

/** User names are sent in Base64. `btoa` is enough, as the rules allow Latin characters only. */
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

/** `sentUsername` was sent to the bank, but the response was lost. */
const journeyFields = ['identifier', 'referral', 'mobileNumber', 'username', 'sentUsername'] as const
type JourneyField = (typeof journeyFields)[number]

/** The data collected by the journey's steps. */
export function useAuthCardJourney() {
  const journey = useAppSelector((state) => state.auth.authCardJourney.selectedItem)
  return Object.fromEntries(journeyFields.map((field) => [field, String(journey?.[field] ?? '')])) as Record<
    JourneyField,
    string
  >
}

export const useAuthCardJourneyUsername = () => ({ username: useAuthCardJourney().username })
