import { type ReactElement, type ReactNode, useDeferredValue, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Button, Text } from '@/core/components'
import { Edges, useScrollEdges } from '@/core/components/layouts/EdgedScroll'
import { LongSectionList } from '@/core/components/lists/LongSectionList'
import type { ProductKind } from '@/core/components/products/productTypes'
import { GUTTER } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { usePeriod } from '@/core/journey/usePeriod'
import { useLast } from '@/core/state/useLast'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { bankDay, getFormattedDate, readDate } from '@/core/utils/dates'
import '../../page/texts'
import '../../cards/texts'
import { bankWord } from '../../shared/bankWord'
import type { ProductDetails, Transaction, TransactionFilter, TransactionsPage } from '../../shared/types'
import { dayTitle } from '../dayTitle'
import { byDay, type Days, daysQuery, earlierStart, earliestDay, narrowed, usualPeriod } from '../transactionQuery'
import { useTransactionPages } from '../useTransactions'
import { NoTransactionsNotice } from './NoTransactionsNotice'
import { TransactionEntry } from './TransactionEntry'
import { TransactionFilterChips } from './TransactionFilterChips'
import { TransactionListSkeleton } from './TransactionListSkeleton'
import { TransactionLoadError } from './TransactionLoadError'
import { TransactionSearch } from './TransactionSearch'

/** Fewer transactions than this don't fill a screen. */
const A_SCREENFUL = 12

const noEntries: Transaction[] = []

export type TransactionListProps = {
  productDetails: Partial<ProductDetails> & { accountNo?: string }
  productType: ProductKind
  /** The number for the request. Defaults to the product's own. */
  apiIdentifier?: string
  productSubType?: string
  /** The fields for the request are still loading. */
  isAwaited?: boolean
  /** Rendered above the list, and scrolls with it. */
  renderHeader?: () => ReactNode
  /** Refreshes the list when it becomes true or another number. */
  refreshList?: boolean | number
  /** Chips that narrow the list, such as those of a card. */
  filters?: TransactionFilter[]
  /** Adds something under an entry. */
  renderExtra?: (transaction: Transaction) => ReactElement | null
  /** Replaces the transactions, for another tab of the same page. The last response may contain product data. */
  children?: false | ((answer: TransactionsPage | null) => ReactNode)
}

/** A product's transactions by day. Further pages load on scroll. */
export function TransactionHistoryList({
  productDetails,
  productType,
  apiIdentifier = '',
  isAwaited = false,
  renderHeader,
  refreshList = false,
  filters,
  renderExtra,
  children,
}: TransactionListProps) {
  const { t } = useTranslation()
  const styles = useStyles()
  const theme = useTheme()
  const [days, chooseDays, today] = usePeriod(usualPeriod)
  const [words, search] = useState('')
  // Deferred, so that typing stays smooth while the list is filtered.
  const searched = useDeferredValue(words)

  const { transactionsInfo, hasMore, failed, retry, reload, fetchEarlier, fetchMore, setFilter } = useTransactionPages({
    period: { ...days, search: words },
    queryFor: (wanted) => daysQuery(productType, productDetails, apiIdentifier, wanted),
    isAwaited,
    refreshList,
  })
  const { loading, error, response, transactions, filterApplied } = transactionsInfo
  /** The last transactions, shown until new ones have loaded. */
  const before = useLast(transactions?.length ? transactions : null) ?? noEntries

  const lastAnswer = useLast(response)
  const isAnswered = transactions !== null
  const wordFor = (category?: string) => bankWord(t, category)
  const entries =
    error && !isAnswered ? noEntries : narrowed(transactions ?? before, { ...days, search: searched }, wordFor)
  const sections = byDay(children ? noEntries : entries)

  const { listeners, edges } = useScrollEdges()

  // If a filter or a search leaves too few rows to scroll, the next page has to be loaded here. The same applies if it
  // leaves none of the last page: a phone's list reports its end only once for the same rows.
  const [countAtEnd, setCountAtEnd] = useState<number>()
  const isSparse =
    !children && isAnswered && (entries.length < A_SCREENFUL || entries.length === countAtEnd) && !loading
  const fill = useEffectEvent(fetchMore)
  useEffect(() => {
    if (isSparse) fill()
  }, [isSparse])

  const change = (changed: Partial<Days>) => {
    const chosen = { ...days, ...changed }
    chooseDays(chosen)
    reload(chosen)
  }
  const lookFurther = (from: string) => {
    chooseDays({ ...days, from })
    fetchEarlier({ from, to: bankDay(readDate(days.from).subtract(1, 'day')) })
  }

  const failureText = failed === 'RENEWAL' ? 'newestNotLoaded' : 'moreNotLoaded'
  const failure = failed && (
    <TransactionLoadError
      errorMessage={isAnswered ? t(`products.transactions.${failureText}`) : undefined}
      onSelect={retry}
    />
  )

  const renderEmpty = () => {
    if (failure) return <View style={styles.failure}>{failure}</View>
    if (!isAnswered || loading || hasMore) return <TransactionListSkeleton />
    const [from, to] = [getFormattedDate(days.from), getFormattedDate(days.to)]
    const earlier = earlierStart(days.from, productDetails.creationDate)
    const isNarrowed = Boolean(searched.trim() || filterApplied?.filterByValue)
    return (
      <>
        <NoTransactionsNotice
          errorMessage={t(`products.transactions.${isNarrowed ? 'nothingFound' : 'none'}`, { from, to })}
        />
        {earlier && (
          <Button transparent onPress={() => lookFurther(earlier)}>
            {t('products.transactions.lookFrom', { date: getFormattedDate(earlier) })}
          </Button>
        )}
      </>
    )
  }

  return (
    <Edges ref={edges} below={false} style={styles.list}>
      <LongSectionList
        onScroll={listeners.onScroll}
        style={styles.list}
        contentContainerStyle={styles.content}
        sections={sections}
        keyExtractor={({ transactionId }, index) => `${index} ${transactionId}`}
        renderItem={(entry) => (
          <TransactionEntry entry={entry} currency={productDetails.currency} renderExtra={renderExtra} />
        )}
        renderSectionHeader={({ key }) => (
          <View style={styles.day}>
            <Text variant="subtitle2Bold" role="heading">
              {dayTitle(t, key, today)}
            </Text>
          </View>
        )}
        onEndReached={() => {
          if (children) return
          setCountAtEnd(entries.length)
          fetchMore()
        }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        header={
          <>
            {renderHeader?.()}
            {!children && (
              <TransactionSearch
                words={words}
                onSearch={search}
                days={days}
                onChangeDays={change}
                earliest={earliestDay(productDetails.creationDate)}
                today={today}
              >
                {filters && (
                  <TransactionFilterChips filters={filters} selected={filterApplied} onFilterSelected={setFilter} />
                )}
              </TransactionSearch>
            )}
            {/* A refresh adds the newest transactions at the top, so its failure is shown there. */}
            {!children && failed === 'RENEWAL' && entries.length > 0 && <View style={styles.failure}>{failure}</View>}
          </>
        }
        empty={<View>{children ? children(lastAnswer) : renderEmpty()}</View>}
        footer={
          children || entries.length === 0 || !hasMore ? (
            <Spacer size="xl" />
          ) : (
            failure || (
              <ActivityIndicator
                animating={loading}
                aria-label={t('kit.loading')}
                color={theme.get('action')}
                style={styles.more}
              />
            )
          )
        }
      />
    </Edges>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    list: { flex: 1 },
    content: { flexGrow: 1, paddingHorizontal: GUTTER },
    // Headings cover the full width, so that no row shows beside a sticky one.
    day: {
      marginHorizontal: -GUTTER,
      paddingHorizontal: GUTTER,
      paddingTop: spacing.md,
      paddingBottom: spacing.sm,
      backgroundColor: theme.get('background'),
    },
    failure: { paddingTop: spacing.md, paddingBottom: spacing.sm },
    more: { paddingVertical: spacing.lg },
  }),
)
