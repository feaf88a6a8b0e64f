import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ROUTE_CARD_BOOK_A_DEAL_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardTexts } from '../../shared/hooks'
import { backToOpener } from '../../shared/Outcome'
import '../texts'
import { useDealSummary } from '../useDealSummary'

const section = 'creditCards.maintainence.bookDeal'

export default function DealSuccess({ route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_SUCCESS>) {
  const text = useCardTexts(section)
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
