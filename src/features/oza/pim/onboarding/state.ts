import type { UnknownAction } from 'redux'
import { useDispatch } from 'react-redux'
import type { Multipart } from '@/core/files/multipart'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { defineCredentials } from '@/features/applicant/credentials/defineCredentials'
import { kycExpiry } from '@/features/customerStatus/state'
import { ozaPimAccounts } from '@/features/products/holdings/state'
import type { AccountInfo } from '@/features/identity/onboarding/state'
import type { OcrResult } from '@/features/identity/shared/documents'
import {
  EFRInfoErrorCodes,
  EFROCRAPIErrorCodes,
  EtbChildOnboardingErrorCodes,
} from '@/features/identity/shared/errorCodes'
import type { AccountRequest, TaxRequest } from './rules'

export const pimEtbChildOnBoardingContactInfo = defineOrder<
  { mobileNumber: string; emailId: string },
  { appRefId?: string }
>('PIMETBCHILD_ON_BOARDING_CONTACT_INFO', (contact) => post(Endpoints.OZA_PIM_INITIATE, contact))

export const pimEtbChildOnBoardingEIDUpload = defineRead<Multipart, OcrResult>(
  'PIMETBCHILD_ON_BOARDING_EID_UPLOAD',
  (form) => post(Endpoints.OZA_PIM_SEND_OCR_ENDPOINT, form),
)

export const pimEtbChildOnBoardingEIDConfirm = defineOrder<{ appRefId: string; eidNumber: string }>(
  'PIMETBCHILD_ON_BOARDING_EID_CONFIRM',
  (body) => post(Endpoints.OZA_PIM_CONFIRM_OCR_ENDPOINT, body),
)

export const pimEtbChildOnBoardingTaxDetails = defineOrder<TaxRequest>('PIMETBCHILD_ON_BOARDING_TAX_DETAILS', (body) =>
  post(Endpoints.OZA_PIM_TAX_DETAILS_ENDPOINT, body),
)

const refusals = Object.values({ ...EFROCRAPIErrorCodes, ...EFRInfoErrorCodes, ...EtbChildOnboardingErrorCodes })

/** Sending the delivery details opens the account. */
export const pimEtbChildOnBoardingDeliveryDetails = defineOrder<AccountRequest, Partial<AccountInfo>>(
  'PIMETBCHILD_ON_BOARDING_DELIVERY_DETAILS',
  (body) => post(Endpoints.OZA_PIM_ACCOUNT_CREATE_ENDPOINT, body),
  { codes: refusals, refreshes: [ozaPimAccounts] },
)

export const pimEtbChildOnBoardingCreateCredential = defineCredentials('PIMETBCHILD_ON_BOARDING_CREATE_CREDENTIAL', {
  url: Endpoints.OZA_PIM_CREATE_CREDENTIALS_ENDPOINT,
  client: ClientType.VOL,
  succeeded: ({ data }) => data?.signup?.toLowerCase() === 'success',
})

/** Data about the child that later steps need. */
const newChild = {
  appRefId: '',
  mobileNumber: '',
  emailId: '',
  receiveOffers: false,
  /** Detects that the card of another child was photographed instead. */
  eidOcrEidNo: '',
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
  contactInfo: pimEtbChildOnBoardingContactInfo.reducer,
  uploadEID: pimEtbChildOnBoardingEIDUpload.reducer,
  confirmEID: pimEtbChildOnBoardingEIDConfirm.reducer,
  taxDetails: pimEtbChildOnBoardingTaxDetails.reducer,
  addressDetails: pimEtbChildOnBoardingDeliveryDetails.reducer,
  createCredentail: pimEtbChildOnBoardingCreateCredential.reducer,
  pimEtbChildInfo,
  // The parent's own details must be up to date. The home page sends the same request.
  pimKycCheck: kycExpiry.reducer,
})

export const pimEtbOnboardingReducer = (state: ReturnType<typeof parts> | undefined, action: UnknownAction) =>
  parts(clearAllEtbOnboardingData.match(action) ? undefined : state, action)

export function useChildOnboardingInfo() {
  const dispatch = useDispatch()
  const info = useAppSelector((state) => state.ozaPim.parent.pimEtbOnboarding.pimEtbChildInfo)
  const setChildInfoData: typeof setCustomerInfo = (field, value) => dispatch(setCustomerInfo(field, value))
  return { ...info, setChildInfoData }
}
