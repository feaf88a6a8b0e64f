import type { Dispatch } from 'redux'
import { setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { JourneyType } from '@/core/analytics/types'
import { endApplication } from '@/core/network/tokens'
import { CUSTOMER_TYPE, JOURNEY_TYPE } from '../shared/loansEnums'
import { clearPersonalLoanJourney, setCustomerType, setJourneyType } from '../shared/state'

export function beginApplication(dispatch: Dispatch) {
  endApplication()
  dispatch(clearPersonalLoanJourney())
  dispatch(setJourneyTypeValue(JourneyType.LOANS))
  dispatch(setCustomerType(CUSTOMER_TYPE.NTB))
  dispatch(setJourneyType(JOURNEY_TYPE.GENERIC))
}
