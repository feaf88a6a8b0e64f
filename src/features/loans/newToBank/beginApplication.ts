import type { Dispatch } from 'redux'
import { setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { JourneyType } from '@/core/analytics/types'
import { endApplications } from '@/core/session/endApplications'
import { CUSTOMER_TYPE, JOURNEY_TYPE } from '../shared/loansEnums'
import { setCustomerType, setJourneyType } from '../shared/state'

export function beginApplication(dispatch: Dispatch) {
  endApplications()
  dispatch(setJourneyTypeValue(JourneyType.LOANS))
  dispatch(setCustomerType(CUSTOMER_TYPE.NTB))
  dispatch(setJourneyType(JOURNEY_TYPE.GENERIC))
}
