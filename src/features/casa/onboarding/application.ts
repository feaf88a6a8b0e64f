/*
 * Resets the state that an application leaves in the store, slice by slice, and then puts the
 * build's default brand back.
 */
import { buildConfig } from '@/core/config/buildConfig'
import { endApplication } from '@/core/network/tokens'
import { showBrand } from '@/core/state/appActions'
import { dispatch } from '@/core/state/store'
import { clearAppointmentDateTime } from './appointment/state'
import { clearContactInfo, otpEmail, otpGeneration } from './contact/state'
import { clearCustomerInfo } from './customerRecord'
import { clearEmploymentDetails } from './employment/state'
import { uploadImages } from './identity/state'
import { retailIn } from './product/productSelectionHelpers'
import { createAccount } from './state'
import { clearFatcaTaxInfo } from './tax/state'
import { clearSowDetails } from './wealth/state'

/** Whoever is at the first page applies anew: it shows nothing of an earlier applicant, and sends nothing as one. */
export function clearApplication() {
  endApplication()
  // These are action creators, called in the loop below. A new slice that holds applicant data
  // needs its clear action here, or its data outlives the reset.
  const clears = [
    ...[clearContactInfo, otpGeneration.reset, otpEmail.reset, clearEmploymentDetails, clearCustomerInfo],
    ...[uploadImages.clear, clearSowDetails, clearFatcaTaxInfo, createAccount.clear, clearAppointmentDateTime],
  ]
  for (const clear of clears) dispatch(clear())
  // The brand comes from the build's default segment, not from the applicant who was just cleared.
  dispatch(showBrand(retailIn(buildConfig.DEFAULT_USER_SEGMENT)))
}
