import { combineReducers, type UnknownAction } from 'redux'
import { useDispatch } from 'react-redux'
import type { Multipart } from '@/core/files/multipart'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { defineCredentials } from '@/features/applicant/credentials/defineCredentials'
import type { KycStatus } from '@/features/dashboard/activation/state'
import { ozaPimAccounts } from '@/features/dashboard/summary/state'
import type { AccountInfo } from '@/features/identity/onboarding/state'
import type { OcrResult } from '@/features/identity/shared/documents'
import type { AccountRequest, TaxRequest } from './rules'

/** The parent's own details must be up to date. The home asks the same, and either answer serves both. */
export const pimKycExpiry = defineRead<void, KycStatus>('PIM_KYC_EXPIRY', () => get(Endpoints.KYC_EXPIRY_STATUS), {
  needsData: true,
  types: { success: 'KYC_EXPIRY_SUCCESS', failure: 'KYC_EXPIRY_FAILURE' },
})

export const contactInfo = defineOrder<{ mobileNumber: string; emailId: string }, { appRefId?: string }>(
  'PIMETBCHILD_ON_BOARDING_CONTACT_INFO',
  (contact) => post(Endpoints.OZA_PIM_INITIATE, contact),
)

export const uploadEID = defineRead<Multipart, OcrResult>('PIMETBCHILD_ON_BOARDING_EID_UPLOAD', (form) =>
  post(Endpoints.OZA_PIM_SEND_OCR_ENDPOINT, form),
)

export const confirmEID = defineOrder<{ appRefId: string; eidNumber: string }>(
  'PIMETBCHILD_ON_BOARDING_EID_CONFIRM',
  (body) => post(Endpoints.OZA_PIM_CONFIRM_OCR_ENDPOINT, body),
)

export const taxDetails = defineOrder<TaxRequest>('PIMETBCHILD_ON_BOARDING_TAX_DETAILS', (body) =>
  post(Endpoints.OZA_PIM_TAX_DETAILS_ENDPOINT, body),
)

/** The delivery details open the account. */
export const deliveryDetails = defineOrder<AccountRequest, Partial<AccountInfo>>(
  'PIMETBCHILD_ON_BOARDING_DELIVERY_DETAILS',
  (body) => post(Endpoints.OZA_PIM_ACCOUNT_CREATE_ENDPOINT, body),
  { refreshes: [ozaPimAccounts] },
)

export const createCredential = defineCredentials('PIMETBCHILD_ON_BOARDING_CREATE_CREDENTIAL', {
  url: Endpoints.OZA_PIM_CREATE_CREDENTIALS_ENDPOINT,
  client: ClientType.VOL,
  succeeded: ({ data }) => data?.signup?.toLowerCase() === 'success',
})

/** What a step has learnt of the child and a later one needs. */
const newChild = {
  appRefId: '',
  receiveOffers: false,
  eidOcrNameFront: '',
  eidOcrNationalityCode: '',
  livenessCheckDone: false,
  accountInfo: undefined as Partial<AccountInfo> | undefined,
}
type ChildInfo = typeof newChild

const setField = defineAction<{ field: keyof ChildInfo; value: unknown }>('SET_PIM_CHILD_INFO_ONBOARDING_DATA')
export const setCustomerInfo = <Field extends keyof ChildInfo>(field: Field, value: ChildInfo[Field]) =>
  setField({ field, value })
export const clearAllEtbOnboardingData = defineAction('CLEAR_ALL_PIM_CHILD_ONBOARDING_DATA')

const pimEtbChildInfo = (state = newChild, action: UnknownAction): ChildInfo =>
  setField.match(action) ? { ...state, [action.payload.field]: action.payload.value } : state

const parts = combineReducers({
  contactInfo: contactInfo.reducer,
  uploadEID: uploadEID.reducer,
  confirmEID: confirmEID.reducer,
  taxDetails: taxDetails.reducer,
  addressDetails: deliveryDetails.reducer,
  createCredentail: createCredential.reducer,
  pimEtbChildInfo,
  pimKycCheck: pimKycExpiry.reducer,
})

export const pimEtbOnboardingReducer = (state: ReturnType<typeof parts> | undefined, action: UnknownAction) =>
  parts(clearAllEtbOnboardingData.match(action) ? undefined : state, action)

export function useChildOnboardingInfo() {
  const dispatch = useDispatch()
  const info = useAppSelector((state) => state.ozaPim.parent.pimEtbOnboarding.pimEtbChildInfo)
  const setChildInfoData: typeof setCustomerInfo = (field, value) => dispatch(setCustomerInfo(field, value))
  return { ...info, setChildInfoData }
}
