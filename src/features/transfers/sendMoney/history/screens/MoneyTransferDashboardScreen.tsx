import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterChips, ListPage } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'
import { PeriodStrip } from '@/core/journey/PeriodSheet'
import type { Period } from '@/core/journey/calendars'
import { usePeriod } from '@/core/journey/usePeriod'
import { SearchField } from '@/core/lists/SearchField'
import { type NAVIGATOR_MONEY_TRANSFER_DASHBOARD, NAVIGATOR_MONEY_TRANSFER_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { inDays } from '@/core/utils/dates'
import { entriesOf } from '@/core/utils/records'
import { type OrderType, PAY_LATER, PAY_NOW, STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { ScheduledCard } from '../components/ScheduledCard'
import { TransactionRow } from '../components/TransactionRow'
import { CancelDialog, ModifyDialog } from '../components/dialogs'
import { queryInTransactionDetails, referenceOf } from '../rules'
import { MONEY_TRANSFER_ENDPOINTS, transactionListRequest } from '../state'
import type { Transaction } from '../types'

const { PROCESSED_TRANSACTIONS, PAYLATER_TRANSACTIONS, SI_TRANSATIONS } = MONEY_TRANSFER_ENDPOINTS

/** The list of each kind of order. */
const TRANSACTION_TYPES = {
  [PAY_NOW]: { dataFilterKey: PROCESSED_TRANSACTIONS, label: 'allProcessedTransactionsLabel' },
  [PAY_LATER]: { dataFilterKey: PAYLATER_TRANSACTIONS, label: 'payLaterLabel' },
  [STANDING_INSTRUCTION]: { dataFilterKey: SI_TRANSATIONS, label: 'standingInstructionsLabel' },
} as const

const getTransactionFilters = (t: Translate) =>
  entriesOf(TRANSACTION_TYPES).map(([type, { label }], key) => ({
    key,
    type,
    text: t(`sendMoney.moneyTransferDashboard.${label}`),
  }))

/**
 * Past days for processed transfers, mostly future days for planned ones. `today` is the day in the UAE, which may be a
 * day ahead of the phone.
 */
const usualPeriod = (type: OrderType, today: string): Period =>
  type === PAY_NOW ? { from: inDays(-90, today), to: today } : { from: inDays(-30, today), to: inDays(366, today) }

export default function MoneyTransferDashboardScreen({
  navigation,
  route,
}: ScreenProps<typeof NAVIGATOR_MONEY_TRANSFER_DASHBOARD>) {
  const { t } = useTranslation()
  const filters = getTransactionFilters(t)
  const { orderType: first = PAY_NOW } = route.params
  const [type, setType] = useState<OrderType>(first)
  const [period, choosePeriod, today] = usePeriod((day) => usualPeriod(type, day))
  const [searchInput, setSearchInput] = useState('')
  const [dialog, setDialog] = useState<{ Dialog: typeof CancelDialog; transaction: Transaction }>()
  const list = useRead(transactionListRequest, {
    transactionType: TRANSACTION_TYPES[type].dataFilterKey,
    fromDate: `${period.from} 00:00`,
    toDate: `${period.to} 23:59`,
  })

  const handleNavToDetails = ({ transactionReferenceNo, orderType }: Transaction, isChild = false) =>
    navigation.navigate(NAVIGATOR_MONEY_TRANSFER_DETAILS, {
      transactionReferenceNo,
      orderType,
      isProcessed: isChild || type === PAY_NOW,
    })

  const row = (transaction: Transaction) =>
    type === PAY_NOW ? (
      <TransactionRow
        transaction={transaction}
        lines={[transaction.transactionDateString, referenceOf(transaction)]}
        onPress={() => handleNavToDetails(transaction)}
      />
    ) : (
      <ScheduledCard
        key={transaction.transactionReferenceNo}
        transaction={transaction}
        isStanding={type === STANDING_INSTRUCTION}
        // `ListPage` renders the old rows once more when the new ones have loaded.
        isReloading={list.loading || !list.response?.includes(transaction)}
        onOpen={handleNavToDetails}
        onModify={() => setDialog({ Dialog: ModifyDialog, transaction })}
        handleTrxnCancel={() => setDialog({ Dialog: CancelDialog, transaction })}
      />
    )

  return (
    <>
      <ListPage
        title={t('sendMoney.trackManage')}
        state={list}
        items={list.response?.filter((one) => queryInTransactionDetails(one, searchInput))}
        cards={type !== PAY_NOW}
        row={row}
        empty={t(searchInput ? 'common.noResults' : 'sendMoney.moneyTransferDashboard.none')}
      >
        <FilterChips
          filters={filters}
          initialValueProps={filters.find((one) => one.type === first)}
          onFilterSelected={(one) => {
            if (one.type === type) return
            setType(one.type)
            choosePeriod(undefined)
          }}
        />
        <PeriodStrip noMargin value={period} max={inDays(730, today)} onChange={choosePeriod} />
        <SearchField
          label={t('sendMoney.moneyTransferDashboard.searchLabel')}
          value={searchInput}
          onChangeText={setSearchInput}
        />
      </ListPage>
      {dialog && <dialog.Dialog transaction={dialog.transaction} type={type} onDismiss={() => setDialog(undefined)} />}
    </>
  )
}
