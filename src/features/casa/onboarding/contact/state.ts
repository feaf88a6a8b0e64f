import type { UnknownAction } from 'redux'
import { ClientType } from '@/core/network/clientType'
import { defineAction } from '@/core/state/requestState'
import type { RootState } from '@/core/app/rootReducer'
import { defineOtp, type OtpVerdict } from '@/features/applicant/code/defineOtp'
import type { SavedApplication } from '../savedApplication'

const initial = { mobileNumber: '', email: '', promoCode: '', receiveOffers: false }
type ContactInfo = typeof initial

export const setContactInfoFieldValue = defineAction(
  'SET_CONTACT_INFO_FIELD_VALUE',
  (fieldName: string, value: string | boolean) => ({
    payload: { fieldName, value },
  }),
)
export const clearContactInfo = defineAction('CLEAR_CONTACT_INFO')

export function contactInfo(state = initial, action: UnknownAction): ContactInfo {
  if (setContactInfoFieldValue.match(action)) return { ...state, [action.payload.fieldName]: action.payload.value }
  return clearContactInfo.match(action) ? initial : state
}

export const contactInfoSelector = (state: RootState): ContactInfo => state.casa.onboarding.contactInfo

/** The codes by SMS and by email share a countdown. */
const shared = {
  client: ClientType.CASA,
  endsOn: ['SYSTEM_ERROR'],
  resetTimer: 'RESET_OTP_CASA_GENERATION_TIMER',
  updateTimer: 'UPDATE_OTP_CASA_GENERATION_TIMER',
}

export type SmsAnswer = { data?: OtpVerdict }

export const otpGeneration = defineOtp<SmsAnswer>({
  ...shared,
  generate: 'GENERATE_OTP_CASA',
  validate: 'VALIDATE_OTP_CASA',
  reset: 'RESET_OTP_CASA_DATA',
  verdictOf: (answer) => answer?.data,
})

/** The saved application is only sent after both the number and the email address are verified. */
export type EmailAnswer = OtpVerdict & { appRefId?: string; resumeCustomerDetailsDTO?: SavedApplication }

export const otpEmail = defineOtp<EmailAnswer>({
  ...shared,
  generate: 'GENERATE_EMAIL_OTP_CASA',
  validate: 'VALIDATE_EMAIL_OTP_CASA',
  reset: 'RESET_EMAIL_OTP_CASA_DATA',
})
