import { Page, useUserSegment } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { isIslamic } from '@/core/utils/segments'

export default function BEPPTnc() {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const hasProfit = isIslamic(useUserSegment().userSegments)
  return (
    <Page title={text('terms2')} isTextOnly>
      <TNCViewer
        isLoaderRequired
        tncType={hasProfit ? 'cards-balance-conversion-islamic' : 'cards-balance-conversion'}
      />
    </Page>
  )
}
