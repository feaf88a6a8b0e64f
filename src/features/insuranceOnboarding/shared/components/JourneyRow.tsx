import type { ReactNode } from 'react'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ListPage, ListRow } from '@/core/components'
import { DocumentIcon, PlusIcon, RefreshIcon, SearchIcon, WrenchIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import type { RequestState } from '@/core/state/requestState'
import { getFormattedDate, readDate } from '@/core/utils/dates'
import { MOTOR_JOURNEY_ID, THIRTY } from '../constants'

const { BUY_NEW, RETRIEVE_QUOTE, RENEW, CLAIMVIEW } = MOTOR_JOURNEY_ID
const icons = {
  [BUY_NEW]: <PlusIcon />,
  [RETRIEVE_QUOTE]: <SearchIcon />,
  [RENEW]: <RefreshIcon />,
  [CLAIMVIEW]: <WrenchIcon />,
}

/** One of the actions for a product. */
export function JourneyRow({ id, value, onPress }: { id: keyof typeof icons; value?: ReactNode; onPress: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.journeys')
  return (
    <ListRow icon={icons[id]} title={w(id)} text={w(`${id}Text`)} value={value} analyticsId={id} onPress={onPress} />
  )
}

type SavedProps<Quote> = {
  state: RequestState<Quote[]> & { retry: () => void }
  describe: (quote: Quote) => { title: string; reference: string; createdDate?: string }
  onChoose: (quote: Quote) => void
  onNew: () => void
}

/** The saved quotations that are still valid. */
export function SavedQuotes<Quote extends { quoteId: string }>({
  state,
  describe,
  onChoose,
  onNew,
}: SavedProps<Quote>) {
  const w = useTexts('codes.insuranceOnboarding.journeys')
  const { addEventParam } = useJourneyAnalytics()
  const row = (quote: Quote) => {
    const { title, reference, createdDate } = describe(quote)
    const date = getFormattedDate(readDate(createdDate).add(THIRTY, 'day'))
    const choose = () => {
      addEventParam('retrieveQuote', 'Yes')
      addEventParam('applicationId', quote.quoteId)
      onChoose(quote)
    }
    const text = date ? w('validUntil', { reference, date }) : reference
    return <ListRow icon={<DocumentIcon />} title={title} text={text} onPress={choose} />
  }
  return (
    <ListPage
      title={w('retrieveQuote')}
      state={state}
      row={row}
      empty={{ title: w('noQuotes'), text: w('retrieveQuoteText'), action: { label: w('buyNew'), onPress: onNew } }}
    />
  )
}
