import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListPage } from '@/core/components'
import { PeriodStrip } from '@/core/journey/PeriodSheet'
import { usePeriod } from '@/core/journey/usePeriod'
import { SearchField } from '@/core/lists/SearchField'
import { ROUTE_SWIFT_TRACKER_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { capitalizeFirstLetter } from '@/core/utils/texts'
import { TransferRow } from '../../tracking/components/TransferRow'
import { lastMonths, searchArray } from '../../tracking/lists'
import { requestGPITransactions } from '../state'

export default function SwiftTracker({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [period, setPeriod, today] = usePeriod((day) => lastMonths(4, day))
  const reach = lastMonths(4, today)
  const [term, setTerm] = useState('')
  const list = useRead(requestGPITransactions, { startDate: period.from, endDate: period.to })
  return (
    <ListPage
      title={t('swiftGPITracker.title')}
      state={list}
      items={searchArray(list.response ?? [], term, [
        'ultBeneficiary2',
        'transactionRefNo',
        'debitAmount',
        'debitAccountCcy',
      ])}
      empty={t('swiftGPITracker.noRecord')}
      row={(trackerDetail) => (
        <TransferRow
          name={capitalizeFirstLetter(trackerDetail.ultBeneficiary2 ?? '')}
          lines={[trackerDetail.transactionRefNo, getFormattedDate(trackerDetail.date)]}
          amount={trackerDetail.debitAmount}
          currency={trackerDetail.debitAccountCcy}
          withFlag
          onPress={() => navigation.navigate(ROUTE_SWIFT_TRACKER_DETAIL, { trackerDetail })}
        />
      )}
    >
      <SearchField label={t('swiftGPITracker.searchPlaceholder')} value={term} onChangeText={setTerm} />
      <PeriodStrip noMargin value={period} onChange={setPeriod} min={reach.from} max={reach.to} />
    </ListPage>
  )
}
