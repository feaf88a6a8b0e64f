import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState, FilterChips, Loaded, Page } from '@/core/components'
import type { ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { type DateInput, readDate } from '@/core/utils/dates'
import { DateRangePicker } from '@/features/products/loans/components/DateRangePicker'
import {
  getFilterDates,
  getFilterEmptyMessage,
  getFilters,
  getRequestsFilteredByDate,
} from '@/features/products/loans/requestFilters'
import { RequestList } from '../components/RequestList'
import { type CashRequest, fetchCCPendingReqsRequest } from '../state'

export default function AllRequestsScreen({ route }: ScreenProps<typeof ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN>) {
  const { accountNumber } = route.params
  const { t } = useTranslation()
  const filters = getFilters(t)
  const [filter, setFilter] = useState(filters[0])
  const [days, setDays] = useState<{ first: DateInput; last: DateInput }>()

  const list = (all: CashRequest[]) => {
    const inRange = days ? getRequestsFilteredByDate(all, days.first, readDate(days.last).endOf('day')) : all
    const shown = inRange.filter(({ status }) => status === filter?.status)
    if (shown.length === 0) return <EmptyState title={getFilterEmptyMessage(t, filter, Boolean(days))} />
    return <RequestList accountNumber={accountNumber} requests={shown} />
  }
  return (
    <Page title={t('global.cardlessCash')} intro={t('cardlessCash.lastDays', { accountNumber })}>
      <FilterChips filters={filters} onFilterSelected={setFilter} />
      <DateRangePicker {...getFilterDates()} updatedDates={(first, last) => setDays({ first, last })} />
      <Loaded state={useRead(fetchCCPendingReqsRequest, { accountNumber }, { hidesStale: true })} isEmpty={() => false}>
        {list}
      </Loaded>
    </Page>
  )
}
