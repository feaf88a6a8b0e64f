import { InfoMessageRow, Loaded, Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { entriesOf } from '@/core/utils/records'
import { isReplacedCard } from '@/features/products/cards/isReplacedCard'
import type { CardDetails } from '@/features/products/shared/types'
import { cardCancellationInquiry } from '../../cancellation/state'
import { fetchSupLimit } from '../../control/state'
import { CardItem } from '../../shared/CardItems'
import { PaymentForm } from '../components/PaymentForm'

export default function OwnAccountPaymentDetails({
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const { paymentParams, fromAccount, settlement } = route.params
  const card = paymentParams.cardForPayment
  const cardNumber = card.encryptedCardNumber ?? ''
  const details = useRead(fetchSupLimit, { cardNumber })
  // Autopay may have reduced the amount since the previous page.
  const closing = useRead(cardCancellationInquiry, { cardNumber }, { skip: settlement === undefined })
  const toSettle = closing.response?.outstandingBalance ?? settlement
  /** If two of the amounts are equal, only the first one is offered. */
  const amountsOf = ({ totalPaymentDue, outstandingBalance, minimumPaymentDue }: CardDetails) =>
    entriesOf({
      settlement: toSettle,
      outstandingBalance: toSettle ? undefined : outstandingBalance,
      totalPaymentDue,
      minimumPaymentDue,
    })
      .map(([key, amount]) => ({ label: text(`ownAccountDetails.${key}`), amount: Number(amount) }))
      // The bank may still return a minimum payment after everything has been paid.
      .filter(({ amount }) => amount > 0 && (toSettle || !(amount > Number(outstandingBalance))))
      .filter(({ amount }, at, all) => all.findIndex((one) => one.amount === amount) === at)
  return (
    <Page title={text('title')}>
      <CardItem item={card} />
      <Loaded state={closing.loading ? { loading: true } : details}>
        {(due) =>
          isReplacedCard(due) ? (
            <InfoMessageRow infoMessage={text('ownAccountDetails.replaced')} />
          ) : (
            <PaymentForm
              payee={paymentParams}
              fromAccount={fromAccount}
              offered={amountsOf(due)}
              owed={toSettle || due.outstandingBalance}
              isSettling={Boolean(toSettle)}
            />
          )
        }
      </Loaded>
    </Page>
  )
}
