import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Button, EmptyState, Section } from '@/core/components'
import { PeriodStrip } from '@/core/journey/PeriodSheet'
import { usePeriod } from '@/core/journey/usePeriod'
import { Pills } from '@/core/journey/Pills'
import { useRead } from '@/core/state/useRead'
import { formatTimeToAmPm, inDays } from '@/core/utils/dates'
import '@/features/products/page/texts'
import { TransactionListSkeleton } from '@/features/products/transactions/components/TransactionListSkeleton'
import { TransactionLoadError } from '@/features/products/transactions/components/TransactionLoadError'
import { TransactionRow } from '@/features/products/transactions/components/TransactionRow'
import { dayTitle } from '@/features/products/transactions/dayTitle'
import { signedAmount } from '@/features/products/transactions/transactionQuery'
import { getVevoWalletTransactions } from '../../sdk/requests'
import type { HistoryQuery, HistorySection, WalletTransaction } from '../../sdk/types'
import { CURRENCY } from '../../sdk/vevoEnums'
import { dayOf, getCombinedTransactionsData, cameIn } from '../history'

const filters = ['ALL', 'ADDED', 'PAID', 'RECEIVED'] as const
type VevoTransactionFilter = (typeof filters)[number]

const PAGE_SIZE = 20

/** Restarts with the first page for each new `version` of the balance. Doesn't fetch while it is 0. */
export function VevoTransactionList({ version }: { version: number }) {
  const { t } = useTranslation()
  const [period, setPeriod, today] = usePeriod((day) => ({ from: inDays(-30, day), to: day }))
  const [filter, setFilter] = useState<VevoTransactionFilter>('ALL')
  const query = {
    fromDate: period.from,
    toDate: period.to,
    transactionType: filter === 'ALL' ? 'NO_FILTER' : filter,
  } as const
  return (
    <>
      <PeriodStrip noMargin value={period} onChange={setPeriod} max={today} />
      <Pills
        label={t('vevo.history.filter')}
        options={filters}
        textOf={(one) => t(`vevo.history.filters.${one}`)}
        isChosen={(one) => one === filter}
        onChoose={setFilter}
      />
      {version ? <Pages key={JSON.stringify([query, version])} {...query} /> : <TransactionListSkeleton />}
    </>
  )
}

function Pages(query: Pick<HistoryQuery, 'fromDate' | 'toDate' | 'transactionType'>) {
  const { t } = useTranslation()
  const [pageNumber, setPageNumber] = useState(1)
  const [sections, setSections] = useState<HistorySection[]>([])
  const { response, loading, error, retry } = useRead(
    getVevoWalletTransactions,
    { ...query, fetchMode: 'BASE_FILTER', pageNumber, pageSize: PAGE_SIZE },
    {
      onSuccess: (page) => setSections((before) => getCombinedTransactionsData([...before, ...(page.sections ?? [])])),
    },
  )
  if (!sections.length && loading) return <TransactionListSkeleton />
  if (!sections.length && !error)
    return <EmptyState title={t('vevo.history.empty')} text={t('vevo.history.emptyText')} />
  return (
    <>
      {sections.map((section) => (
        <Section key={dayOf(section)} title={section.date && dayTitle(t, dayOf(section))}>
          <View>
            {section.data.map((entry) => (
              <Entry key={entry.transactionId} {...entry} />
            ))}
          </View>
        </Section>
      ))}
      {!!error && (
        <TransactionLoadError
          errorMessage={sections.length ? t('products.transactions.moreNotLoaded') : undefined}
          onSelect={retry}
        />
      )}
      {!error && !response?.endOfPage && (
        <Button transparent loading={loading} onPress={() => setPageNumber(pageNumber + 1)}>
          {t('vevo.history.more')}
        </Button>
      )}
    </>
  )
}

function Entry(entry: WalletTransaction) {
  const { t } = useTranslation()
  const { type, amount, counterparty, date, remarks } = entry
  const time = date?.split(' ')[1]
  const kind = t(`vevo.history.types.${type}`, { defaultValue: '' })
  // For these, the kind of transaction says more than the account number.
  const isFunding = type === 'ADDED' || type === 'WITHDRAWN'
  return (
    <TransactionRow
      description={isFunding ? kind : counterparty}
      balance={signedAmount({ tranType: cameIn(entry) ? 'C' : 'D', amount }, CURRENCY)}
      isCredit={cameIn(entry)}
      detail={[isFunding ? `\u2066${counterparty}\u2069` : kind, time && formatTimeToAmPm(time)]
        .filter(Boolean)
        .join(' · ')}
      extraDetail={remarks}
    />
  )
}
