import { useFeedback } from '@/core/feedback/useFeedback'
import { ROUTE_LOANS_GENERIC_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanExit } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { LoanResult } from '../components/LoanResult'
import { feedbackOfThisApp } from '../feedback'

export default function GenericSuccess({ route }: ScreenProps<typeof ROUTE_LOANS_GENERIC_SUCCESS>) {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
  const { showFeedback = false, ...texts } = route.params
  useFeedback(showFeedback && feedbackOfThisApp())
  return <LoanResult {...texts} action={{ label: lt('actions.close'), onPress: exit }} />
}
