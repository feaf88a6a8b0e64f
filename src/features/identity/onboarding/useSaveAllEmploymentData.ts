import { useDispatch } from 'react-redux'
import { ROUTE_ONBOARDING_PRODUCTS_SELECTION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { setEmploymentDetails } from '@/features/casa/onboarding/employment/state'
import { repeatable } from '../shared/handleEFRError'
import { employmentRequestOf } from './onboardingEmploymentHelpers'
import { type EmploymentData, saveOnboardingAllEmploymentDetails } from './state'

export function useSaveAllEmploymentData() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { send, waiting } = useOrder(saveOnboardingAllEmploymentDetails, {
    ...repeatable,
    onSuccess: () => navigation.navigate(ROUTE_ONBOARDING_PRODUCTS_SELECTION),
  })
  const saveAllEmploymentData = (work: EmploymentData) => {
    dispatch(setEmploymentDetails(work))
    send(employmentRequestOf(work))
  }
  return { saveAllEmploymentData, waiting }
}
