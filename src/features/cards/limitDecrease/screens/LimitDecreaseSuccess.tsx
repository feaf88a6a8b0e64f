import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CARD_LIMIT_DECREASE_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Done } from '../../shared/Outcome'
import { aed } from '../../shared/card'

export default function LimitDecreaseSuccess({ route }: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.decreaseLimit')
  return (
    <Done title={text('sucessTitle')} action={{ label: text('doneBtn'), onPress: backToDashboard }}>
      <ReviewList
        rows={[
          { label: text('newCreditLimitLabel'), value: aed(route.params.decreaseLimitParams.newLimit), strong: true },
        ]}
      />
    </Done>
  )
}
