/*
 * Shows a customer whose account counts as opened its numbers and one button for going on. The
 * eligibility is narrowed to an opened one or a falsy value, and what `useKnownOrLanding` makes of
 * that is the standing the page draws from. The button comes from `useOnward`, which is given the
 * IPO flag saved with the selection.
 */
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { Reference } from '@/core/journey/ReceiptPage'
import { Trading } from '../components/illustrations'
import { isOpened } from '../firstStep'
import { useEligibility, useKnownOrLanding, useLocalEquities } from '../hooks'
import { useOnward } from '../useOnward'

export default function LocalEquitiesStartTradingScreen() {
  const text = useTexts('codes.wealthOnboarding.localEquities.startTrading')
  const header = useTexts('codes.wealthOnboarding.localEquities.appHeader')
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
        // A missing number leaves its row out, so the page shows between none and three
        // references.
        const number = standing[field]
        return number && <Reference key={field} reference={number} label={text(field)} />
      })}
    </Page>
  )
}
