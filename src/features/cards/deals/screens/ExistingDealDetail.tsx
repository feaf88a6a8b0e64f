import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_CARD_EXISTING_DEAL_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { maskNumber } from '@/core/utils/masks'
import { aed } from '../../shared/card'
import { dealName } from '../dealName'

export default function ExistingDealDetail({ route }: ScreenProps<typeof ROUTE_CARD_EXISTING_DEAL_DETAIL>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.instantCash')
  const deal = route.params.dealData
  return (
    <Page title={text('title')} heading={text('details', { type: dealName(text, deal) })}>
      <ReviewList
        rows={[
          { label: text('dealTypeLabel'), value: dealName(text, deal), note: maskNumber(deal.cardNo) },
          { label: text('dealAmountLabel'), value: aed(deal.purchaseAmt) },
          { label: text('amountRepaidLabel'), value: aed(deal.repymtTotal) },
          { label: text('outstandingLabel'), value: aed(deal.outstandingAmt), strong: true },
          {
            label: text('repaymentPeriodLabel'),
            value: deal.dealTerm && text('repaymentPeriodValue', { tenure: deal.dealTerm }),
          },
          { label: text('monthlyInstalmentLabel'), value: aed(deal.amountRepaid) },
          { label: text('expiryDateLabel'), value: deal.dealExpiryDate },
          { label: text('bookingDateLabel'), value: deal.dealEffectiveDate },
        ]}
      />
    </Page>
  )
}
