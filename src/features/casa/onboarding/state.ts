import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import type { NetworkRequest } from '@/core/network/makeNetworkCall'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import { defineCredentials } from '@/features/applicant/credentials/defineCredentials'
import { bookAppointmentInfo, bookingSlots } from './appointment/state'
import { contactInfo } from './contact/state'
import { type AccountCreated, moreInfo } from './customerRecord'
import type { CreateAccountBody } from './delivery/createAccountBody'
import { employmentInfo, salaryCheck } from './employment/state'
import { refusalCodes } from './errors/tellings'
import { fatcaTaxInfo } from './tax/state'
import { sowDetails } from './wealth/state'

/** A step of the application: its endpoint, and the fields of the request body. */
export type SaveEnvelope = { url: string; method?: NetworkRequest['method']; [field: string]: unknown }

export const commonSave = defineOrder<SaveEnvelope, unknown>(
  'CASA_CMN_SAVE_DATA',
  ({ url, method = 'POST', ...data }) => ({ url, method, data }),
  {
    client: ClientType.CASA,
    types: { clear: 'CASA_CMN_CLEAR_DATA' },
    succeeded: ({ status, data }: { status?: string; data?: unknown }) => status === 'success' || data === true,
  },
)

export const createAccount = defineOrder<CreateAccountBody, AccountCreated>(
  'CASA_CREATE_ACCOUNT',
  (body) => post(Endpoints.CASA_CREATE_ACCOUNT, body),
  {
    client: ClientType.CASA,
    types: { clear: 'CASA_CLEAR_CREATE_ACCOUNT_DATA' },
    needsStatus: true,
    codes: refusalCodes,
  },
)

export const createUsernamePassword = defineCredentials('CASA_CREATE_USERNAME_PASSWORD', {
  url: Endpoints.CASA_CREATE_SIGN_IN,
  client: ClientType.CASA,
  types: { clear: 'CASA_CLEAR_CREATE_USERNAME_PASSWORD' },
  succeeded: ({ data }) => data?.signup === 'Success',
})

export const casaOnboardingReducer = combineReducers({
  createUsernamePassword: createUsernamePassword.reducer,
  createAccount: createAccount.reducer,
  bookingSlots: bookingSlots.reducer,
  commonSaveData: commonSave.reducer,
  contactInfo,
  employmentInfo,
  salaryCheck: salaryCheck.reducer,
  moreInfo,
  fatcaTaxInfo,
  bookAppointmentInfo,
  sowDetails,
})
