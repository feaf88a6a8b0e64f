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

/** Fewer entries than these don't fill a screen. */
const A_SCREENFUL = 12

const noEntries: Transaction[] = []

export type TransactionListProps = {
  productDetails: Partial<ProductDetails> & { accountNo?: string }
  productType: ProductKind
  /** The number under which the bank lists the entries; the product's own when left out. */
  apiIdentifier?: string
  productSubType?: string
  /** The bank is still being asked by what it lists the entries. */
  isAwaited?: boolean
  /** Stands above the list and scrolls with it. */
  renderHeader?: () => ReactNode
  /** Asks for a fresh list when it turns true, or into another number. */
  refreshList?: boolean | number
  /** Chips that narrow the list, such as those of a card. */
  filters?: TransactionFilter[]
  /** Adds something under an entry. */
  renderExtra?: (transaction: Transaction) => ReactElement | null
  /** Takes the place of the entries, for another tab of the same page. The last answer may tell more of the product. */
  children?: false | ((answer: TransactionsPage | null) => ReactNode)
}

/** A product's transactions, day by day. Further pages come while the customer scrolls. */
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
  // The letter shows first, and then the entries that it leaves.
  const period = { ...days, search: useDeferredValue(words) }

  const { transactionsInfo, hasMore, failed, retry, fetchAnew, fetchEarlier, fetchMore, setFilter } =
    useTransactionPages({
      period: { ...days, search: words },
      queryFor: (wanted) => daysQuery(productType, productDetails, apiIdentifier, wanted),
      isAwaited,
      refreshList,
    })
  const { loading, error, response, transactions, filterApplied } = transactionsInfo
  /** The last entries that stood here: they stay while the bank is asked anew. */
  const [before, setBefore] = useState(noEntries)
  if (transactions?.length && transactions !== before) setBefore(transactions)

  const lastAnswer = useLast(response)
  const isAnswered = transactions !== null
  const wordFor = (category?: string) => bankWord(t, category)
  const entries = error && !isAnswered ? noEntries : narrowed(transactions ?? before, period, wordFor)

  const { listeners, edges } = useScrollEdges()

  // A filter or a search may leave so little of a page that there is nothing to scroll.
  const isSparse = !children && isAnswered && entries.length < A_SCREENFUL && !loading
  const fill = useEffectEvent(fetchMore)
  useEffect(() => {
    if (isSparse) fill()
  }, [isSparse])

  const change = (changed: Partial<Days>) => {
    const chosen = { ...days, ...changed }
    chooseDays(chosen)
    fetchAnew(chosen)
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
    const [from, to] = [getFormattedDate(period.from), getFormattedDate(period.to)]
    const earlier = earlierStart(period.from, productDetails.creationDate)
    return (
      <>
        <NoTransactionsNotice
          errorMessage={t(`products.transactions.${period.search.trim() ? 'nothingFound' : 'none'}`, { from, to })}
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
        sections={children ? [] : byDay(entries)}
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
        onEndReached={() => !children && fetchMore()}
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
            {/* The newest entries stand at the top, and so does what is missing of them. */}
            {!children && failed === 'RENEWAL' && entries.length > 0 && <View style={styles.failure}>{failure}</View>}
          </>
        }
        empty={<View>{children ? children(lastAnswer) : renderEmpty()}</View>}
        footer={
          children || entries.length === 0 || !hasMore ? (
            <Spacer size="xl" />
          ) : (
            failure || (
              <ActivityIndicator aria-label={t('kit.loading')} color={theme.get('action')} style={styles.more} />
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
    // The days reach over the sides, so that nothing shows beside them when they stay at the top.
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
