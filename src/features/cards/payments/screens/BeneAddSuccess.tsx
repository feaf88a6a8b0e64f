import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS,
  ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isPayable } from '@/features/bills/paymentRules'
import { hoursOf } from '@/features/beneficiaries/shared/cooling'
import { Done } from '../../shared/Outcome'
import { CardBeneficiaryItem } from '../components/CardBeneficiaryItem'

export default function BeneAddSuccess({ route }: ScreenProps<typeof ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments.otherBankBeneAddSuccess')
  const { beneParams } = route.params
  const hours = hoursOf(beneParams.activeAfterDuration)
  const moment = hours % 24 ? text('hours', { count: hours }) : text('days', { count: hours / 24 })
  const isReady = !hours && isPayable(beneParams)
  const canPay = isReady && Boolean(beneParams.accountNumber)
  return (
    <Done
      title={text('title')}
      text={hours ? text('desc', { moment }) : isReady && text('ready')}
      secondary={
        canPay
          ? {
              label: text('payNow'),
              onPress: () => finishJourney(ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS, { beneficiary: beneParams }),
            }
          : { label: text('viewAllCTA'), onPress: () => finishJourney(ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN) }
      }
      action={{ label: text('backToDashboardCTA'), onPress: backToDashboard }}
    >
      <CardBeneficiaryItem item={beneParams} />
    </Done>
  )
}
