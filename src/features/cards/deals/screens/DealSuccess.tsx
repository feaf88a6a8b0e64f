import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ROUTE_CARD_BOOK_A_DEAL_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener } from '../../shared/Outcome'
import { useDealSummary } from '../useDealSummary'

export default function DealSuccess({ route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_SUCCESS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const { bookADealParams: deal, extraData } = route.params
  const summary = useDealSummary(deal)
  return (
    <ReceiptPage
      title={text('success.title')}
      text={text(`success.${deal.transferType}`)}
      reference={extraData.referenceNo}
      summary={{ ...summary, rows: summary.rows?.slice(0, 2) }}
      onDone={backToOpener}
      shareable
    />
  )
}
