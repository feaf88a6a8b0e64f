import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CARD_BEPP_TRANSACTION_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'

export default function BEPPFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  return (
    <Failed
      title={text('failTitle')}
      text={text('failDesc')}
      secondary={{ label: text('failMainBtn'), onPress: backToDashboard }}
      action={{
        label: text('failSecondaryBtn'),
        onPress: () => navigation.popTo(ROUTE_CARD_BEPP_TRANSACTION_DETAILS),
      }}
    />
  )
}
