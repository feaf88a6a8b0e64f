import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_CARD_BEPP_BOOKING_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate, readDate } from '@/core/utils/dates'
import { calculateDealAmount } from '@/features/products/instalments/dealAmounts'
import { fetchSupLimit } from '../../control/state'
import { aed } from '../../shared/card'
import '../../plans/texts'

export default function BEPPSuccess({ route }: ScreenProps<typeof ROUTE_CARD_BEPP_BOOKING_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const { beppAmount, repaymentItem, creditCard } = route.params.beppParams
  const details = useRead(fetchSupLimit, { cardNumber: creditCard.encryptedCardNumber ?? '' })
  const billed = details.response?.lastBillingDate
  const undated = details.loading ? '…' : text('successStatement3')
  const rows = [
    {
      label: text('monthlyInstalmentLabel'),
      value: aed(calculateDealAmount(beppAmount, repaymentItem).EMI),
      strong: true,
    },
    {
      label: text('firstInstalment'),
      value: billed ? getFormattedDate(readDate(billed).add(1, 'month')) : undated,
    },
  ]
  return (
    <ReceiptPage
      title={text('successTitle')}
      text={text('successDesc')}
      reference={route.params.referenceNo}
      summary={{ amount: beppAmount, currency: 'AED', rows }}
      doneLabel={text('failMainBtn')}
      onDone={backToDashboard}
    />
  )
}
