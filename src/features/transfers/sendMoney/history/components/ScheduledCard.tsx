import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, LineSeparator, Loaded, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import '@/core/journey/texts'
import { getFormattedDate } from '@/core/utils/dates'
import { useRead } from '@/core/state/useRead'
import { frequencyText } from '../../../shared/choices'
import { Panel } from '../../components/Panel'
import { siTransactionListRequest } from '../state'
import type { Transaction } from '../types'
import { isPast, payeeNameOf, referenceOf } from '../rules'
import { TransactionRow } from './TransactionRow'

type Props = {
  transaction: Transaction
  /** Whether it is a standing instruction, which `schedule` doesn't always show. */
  isStanding: boolean
  /** After a change or a cancellation, the transfer is shown as it was before until the list has reloaded. */
  isReloading: boolean
  onOpen: (transaction: Transaction, isChild?: boolean) => void
  onModify: () => void
  handleTrxnCancel: () => void
}

/** Orders with these statuses can't be changed or cancelled any more. For the others, the bank decides. */
const CLOSED: (string | undefined)[] = ['CANCELLED', 'ENDED']
/** The same for single transfers, whose outcome is known then. */
const MADE: (string | undefined)[] = ['COMPLETED', 'HANDEDOFF', 'REJECTED', 'COMPL_REJECTED']

/** The next due day, or the period of a closed instruction. */
function daysOf({ schedule, transactionDateString: date }: Transaction, isOpen: boolean, t: Translate) {
  const [from, to] = [getFormattedDate(schedule?.startDate), getFormattedDate(schedule?.endDate)]
  if (isOpen) return date && t('sendMoney.nextOn', { date })
  return from && to && t('journey.period.fromTo', { from, to })
}

/** A scheduled transfer, or a standing instruction with the transfers that it has made. */
export function ScheduledCard({ transaction, isStanding, isReloading, onOpen, onModify, handleTrxnCancel }: Props) {
  const { t } = useTranslation()
  const { transactionReferenceNo: refNum, orderType, schedule, status, transactionDateString: date } = transaction
  const [isExpanded, setIsExpanded] = useState(false)
  const siTransactions = useRead(siTransactionListRequest, { refNum, orderType }, { skip: !isExpanded })
  const isOpen = !CLOSED.includes(status) && (isStanding || !MADE.includes(status))
  const action = (key: KeyIn<'sendMoney.moneyTransferDashboard'>, onPress: () => void, more?: object) => (
    <Button link about={payeeNameOf(transaction)} onPress={onPress} {...more}>
      {t(`sendMoney.moneyTransferDashboard.${key}`)}
    </Button>
  )
  return (
    <Panel>
      <TransactionRow
        transaction={transaction}
        isStanding={isStanding}
        lines={[isStanding ? frequencyText(schedule?.frequency, t) : date]}
        onPress={() => onOpen(transaction)}
      />
      <View style={styles.reference}>
        {isStanding && (
          <Text grey variant="paragraph5">
            {daysOf(transaction, isOpen, t)}
          </Text>
        )}
        {isPast(transaction, isStanding) && (
          <Text grey variant="paragraph5">
            {t('sendMoney.moneyTransferDashboard.seeSent')}
          </Text>
        )}
        <Text grey variant="paragraph5">
          {referenceOf(transaction)}
        </Text>
      </View>
      {(isOpen || isStanding) && <LineSeparator />}
      <View style={styles.actions}>
        {isStanding && action('payments', () => setIsExpanded(!isExpanded), { 'aria-expanded': isExpanded })}
        {isOpen && action('modify', onModify, { disabled: isReloading })}
        {isOpen && action('cancel', handleTrxnCancel, { disabled: isReloading })}
      </View>
      {isExpanded && (
        <Loaded state={siTransactions} isEmpty={() => false}>
          {(made) => (
            <>
              <LineSeparator />
              {made.map((one) => (
                <TransactionRow key={one.transactionReferenceNo} transaction={one} onPress={() => onOpen(one, true)} />
              ))}
              {!made.length && (
                <Text grey align="center" style={styles.none}>
                  {t('sendMoney.moneyTransferDashboard.noPayments')}
                </Text>
              )}
            </>
          )}
        </Loaded>
      )}
    </Panel>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  reference: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.md,
    paddingBottom: spacing.sm,
  },
  none: { paddingVertical: spacing.md },
})
