/*
 * Asks the personal questions of the risk profile, posts the answers and goes on to the customer
 * review. `QuestionnaireStep` gets the read and the category and hands the finished answers back
 * through `onNext`; the order here sends them, and its `waiting` flag goes back down into the
 * step.
 */
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { QuestionnaireStep } from '../components/QuestionnaireStep'
import { useAskToRepeat } from '../hooks'
import { QUESTIONARY_TYPE } from '../localEquitiesConstants'
import { onboardingPostAnswers, onboardingQuestions } from '../state'

export default function SecuritiesRiskProfileScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.riskProfile')
  // Going on hangs on `onSuccess`, so the review is not reached before the answers are accepted.
  const { send, waiting } = useOrder(onboardingPostAnswers, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN),
    onLost: useAskToRepeat(),
  })
  return (
    <QuestionnaireStep
      title={text('title')}
      intro={text('intro')}
      progress={0.625}
      read={onboardingQuestions}
      category={QUESTIONARY_TYPE.PERSONAL}
      waiting={waiting}
      onNext={(data) => send({ data })}
    />
  )
}
