import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardBiller } from '@/features/bills/billerCodes'
import { limitForBP } from '@/features/bills/state'
import { CardBeneficiaryItem } from '../components/CardBeneficiaryItem'
import { PaymentForm } from '../components/PaymentForm'
import { CreditCardPaymentType } from '../types'

export default function OtherCardPaymentDetails({
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const { beneficiary, fromAccount } = route.params
  const { serviceTypeCode, id } = beneficiary
  const limits = useRead(limitForBP, { beneficiaryTypeCode: serviceTypeCode, beneficiaryId: id }).response
  const type =
    serviceTypeCode === CardBiller.CCP
      ? CreditCardPaymentType.WITHIN_OTHER_CARDS
      : CreditCardPaymentType.OTHER_BANK_CARDS
  return (
    <Page title={text('title')}>
      <CardBeneficiaryItem item={beneficiary} />
      <PaymentForm
        payee={{ type, cardForPayment: beneficiary }}
        fromAccount={fromAccount}
        max={limits?.currentAvailableCount === 0 ? 0 : limits?.currentAvailableAmount}
      />
    </Page>
  )
}
