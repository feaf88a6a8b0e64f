import { Loaded, Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { entriesOf } from '@/core/utils/records'
import type { CardDetails } from '@/features/products/shared/types'
import { fetchSupLimit } from '../../control/state'
import { CardItem } from '../../shared/CardItems'
import { PaymentForm } from '../components/PaymentForm'

export default function OwnAccountPaymentDetails({
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const { paymentParams, fromAccount, settlement } = route.params
  const card = paymentParams.cardForPayment
  const details = useRead(fetchSupLimit, { cardNumber: card.encryptedCardNumber ?? '' })
  /** Of two names for one amount the first stands. */
  const amountsOf = ({ totalPaymentDue, outstandingBalance, minimumPaymentDue }: CardDetails) =>
    entriesOf({
      settlement,
      outstandingBalance: settlement ? undefined : outstandingBalance,
      totalPaymentDue,
      minimumPaymentDue,
    })
      .map(([key, amount]) => ({ label: text(`ownAccountDetails.${key}`), amount: Number(amount) }))
      .filter(({ amount }, at, all) => amount > 0 && all.findIndex((one) => one.amount === amount) === at)
  return (
    <Page title={text('title')}>
      <CardItem item={card} />
      <Loaded state={details}>
        {(due) => <PaymentForm payee={paymentParams} fromAccount={fromAccount} offered={amountsOf(due)} />}
      </Loaded>
    </Page>
  )
}
