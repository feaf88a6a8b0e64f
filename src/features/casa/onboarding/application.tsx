import { useEffect } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import { buildConfig } from '@/core/config/buildConfig'
import { isLetIn } from '@/core/navigation/navigationService'
import { clearCasaToken } from '@/core/network/tokens'
import { isNTBWealthJourneySelector } from './wealthBundle/state'
import { clearAppointmentDateTime } from './appointment/state'
import { clearContactInfo, otpEmail, otpGeneration } from './contact/state'
import { clearCustomerInfo } from './customerRecord'
import { clearEmploymentDetails } from './employment/state'
import { uploadImages } from './identity/state'
import { retailIn } from './product/productSelectionHelpers'
import { createAccount } from './state'
import { clearFatcaTaxInfo } from './tax/state'
import { clearSowDetails } from './wealth/state'
import type { Screen } from '@/core/navigation/screens'
import { dispatch, readState } from '@/core/state/store'
import { selectTheme } from '@/core/state/appActions'

/** Forgets the applicant, so that whoever holds the phone next finds neither their data nor their theme. */
export function clearApplication() {
  const clears = [
    ...[clearContactInfo, otpGeneration.reset, otpEmail.reset, clearEmploymentDetails, clearCustomerInfo],
    ...[uploadImages.clear, clearSowDetails, clearFatcaTaxInfo, createAccount.clear, clearAppointmentDateTime],
  ]
  for (const clear of clears) dispatch(clear())
  clearCasaToken()
  dispatch(selectTheme(retailIn(buildConfig.DEFAULT_USER_SEGMENT)))
}

let openSteps = 0

/** Forgets the applicant once nothing needs them any more. */
export function endApplication() {
  if (openSteps > 0 || isLetIn()) return
  // The wealth bundle goes on with the account that has just been opened for it.
  const state = readState()
  if (state.casa?.onboarding.moreInfo.accountCreated.accountNo && isNTBWealthJourneySelector(state as RootState)) return
  clearApplication()
}

const counted = (Step: Screen) =>
  function StepOfApplication(props: object) {
    useEffect(() => {
      openSteps += 1
      return () => {
        openSteps -= 1
        // Where screens are replaced, the new ones have been counted by then.
        setTimeout(endApplication)
      }
    }, [])
    return <Step {...props} />
  }

/** The application lives as long as one of these screens is open, by whichever way the last one is left. */
export const withinApplication = <Screens extends Record<string, Screen>>(screens: Screens) =>
  Object.fromEntries(Object.entries(screens).map(([route, Step]) => [route, counted(Step)])) as Screens
