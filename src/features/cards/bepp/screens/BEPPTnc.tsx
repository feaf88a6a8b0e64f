import { Page, useUserSegment } from '@/core/components'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { isIslamic } from '@/core/utils/segments'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.bepp'

export default function BEPPTnc() {
  const text = useCardTexts(section)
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
