import { CashIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { NAVIGATOR_CARD_PAYMENT, ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { CreditCardPaymentType } from '../../payments/types'
import { backToOpener, Done } from '../../shared/Outcome'
import { aed } from '../../shared/card'
import { CardIllustration } from '../../shared/pictures'

export default function OutstandingBalance({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  const { card, outstandingBalance } = route.params
  const mayPay = ![ActionKeys.BILLPAYMENTS_CARDPAYMENTS_VIEW, ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW].some(
    useEntitlement().isActionRestricted,
  )
  const back = { label: text('backBtnText'), onPress: backToOpener }
  const pay = () =>
    navigation.navigate(NAVIGATOR_CARD_PAYMENT, {
      paymentParams: { type: CreditCardPaymentType.WITHIN_OWN_CARDS, cardForPayment: card },
      settlement: outstandingBalance,
    })
  return (
    <Done
      picture={<CardIllustration sign={<CashIcon />} />}
      title={text('outstandingBalance.heading')}
      text={text('outstandingBalance.subHeading', { amount: aed(outstandingBalance) })}
      onBack={backToOpener}
      secondary={mayPay ? back : undefined}
      action={mayPay ? { label: text('outstandingBalance.primaryBtnText'), onPress: pay } : back}
    />
  )
}
