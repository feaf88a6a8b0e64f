import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_SUCCESS } from '@/core/navigation/routeNames'
import { useSession } from '@/core/session/useSession'
import { useConsents } from '../../shared/consents'
import { debitCardImage } from '../../shared/debitCards'
import { useSegment } from '../../shared/segment'
import { RenderTAndC } from '../../shared/termsLinks'
import { DebitCardChoice } from '../components/DebitCardChoice'
import { createBasicSavingsAccount } from '../state'
import { useOpening } from '../useOpening'

export default function BasicSavingsDebitCard() {
  const landing = useTexts('codes.casa.products.basicSavingsAccount.screen1')
  const text = useTexts('codes.casa.products.basicSavingsAccount.screen2')
  const picture = debitCardImage(useSegment().segment)
  const { fullName } = useSession().sessionInfo
  const { addEventParams } = useJourneyAnalytics()
  const [isWanted, setIsWanted] = useKept<boolean>(CUSTOMER, 'isWanted')
  const { isGiven, boxes } = useConsents({ terms: RenderTAndC, keyFacts: 'KEY_FACTS_BASIC_SAVINGS_URL' })
  const { send, waiting } = useOpening(createBasicSavingsAccount, ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_SUCCESS)
  const choose = (choice: boolean) => {
    addEventParams([{ key: ExtraEventParams.BASIC_SAVINGS_DEBIT_CARD, value: choice ? 'Yes' : 'No' }])
    setIsWanted(choice)
  }
  return (
    <Page
      title={landing('heading')}
      heading={text('title')}
      footer={boxes}
      action={{
        label: text('nextButton'),
        onPress: () => send({ debitCardOpted: Boolean(isWanted) }),
        disabled: !isGiven || isWanted === undefined,
        loading: waiting,
      }}
    >
      <DebitCardChoice text={text} value={isWanted} onChange={choose} picture={picture} holder={fullName} />
    </Page>
  )
}
