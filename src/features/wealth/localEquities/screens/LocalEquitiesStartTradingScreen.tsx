import { Page } from '@/core/components'
import { Reference } from '@/core/journey/ReceiptPage'
import { Trading } from '../components/illustrations'
import { isOpened } from '../firstStep'
import { useEligibility, useEquitiesTexts, useKnownOrLanding, useLocalEquities } from '../hooks'
import '../texts'
import { useOnward } from '../useOnward'

export default function LocalEquitiesStartTradingScreen() {
  const text = useEquitiesTexts('startTrading')
  const header = useEquitiesTexts('appHeader')
  const eligibility = useEligibility()
  const standing = useKnownOrLanding(eligibility && isOpened(eligibility) && eligibility)
  const onward = useOnward(useLocalEquities().userSelectedData.selectedItem?.isForIpo)
  if (!standing) return null
  return (
    <Page
      title={header('localEquities')}
      picture={<Trading width={180} />}
      heading={text('title')}
      intro={text('text')}
      action={onward}
    >
      {(['tradingAccountNumber', 'dfmNin', 'adxNin'] as const).map((field) => {
        const number = standing[field]
        return number && <Reference key={field} reference={number} label={text(field)} />
      })}
    </Page>
  )
}
