import { useDispatch } from 'react-redux'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_WEALTH_CPRA_RENEWAL, ROUTE_WEALTH_ONBOARDING_CPRA } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { clearAllClientClassification } from './state'

/**
 * The functions that leave the classification: to the home page, and to the questionnaire if it belongs to an opening
 * or a renewal.
 */
export function useWaysOn() {
  const dispatch = useDispatch()
  const { isCpraRenewal, onboarding } = useAppSelector((state) => state.wealthOnboarding.client)
  const toQuestionnaire = () => finishJourney(isCpraRenewal ? ROUTE_WEALTH_CPRA_RENEWAL : ROUTE_WEALTH_ONBOARDING_CPRA)
  const toHome = () => {
    dispatch(clearAllClientClassification())
    backToDashboard()
  }
  return { toHome, toQuestionnaire: isCpraRenewal || onboarding ? toQuestionnaire : undefined }
}
