import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { SelectField, Sheet, Spacer, Text } from '@/core/components'
import { CalendarIcon, CheckIcon, DeleteIcon, WarningIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { useOutcome } from '@/core/navigation/leaving'
import { findReason } from '@/core/state/findReason'
import { useOrder } from '@/core/state/useOrder'
import { useToday } from '@/core/state/useToday'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { type OrderType, PAY_LATER } from '../../../shared/vocabulary'
import { frequencyOptions, periodText, PlSiCalanders, scheduleRows } from '../../components/schedule'
import { hasDays } from '../../hasDays'
import type { PaymentSchedule } from '../../types'
import { isRefused, payeeNameOf, scheduleToChange } from '../rules'
import { cancelTransactionRequest, modifyTransactionRequest, siTransactionListRequest } from '../state'
import type { Transaction } from '../types'

type Props = { transaction: Transaction; type: OrderType; onDismiss: () => void }

function useChangeOutcome(
  { transactionReferenceNo: refNum, orderType }: Transaction,
  type: OrderType,
  onDismiss: () => void,
) {
  const { t } = useTranslation()
  const [outcome, setOutcome] = useState<'success' | 'error' | 'lost' | 'sent' | 'notSent'>()
  useOutcome(Boolean(outcome))
  const text = useTexts('sendMoney.moneyTransferDashboard')
  const dispatch = useDispatch()
  /** After a refusal, finds out whether the transfer was sent. It can't be changed once its day has come. */
  const checkIfSent = async () => {
    const made = type === PAY_LATER && (await findReason(dispatch, siTransactionListRequest, { refNum, orderType }))
    const transfer = made ? made[0] : undefined
    setOutcome(transfer ? (isRefused(transfer) ? 'notSent' : 'sent') : 'error')
  }
  return {
    hasFailed: outcome === 'error',
    handlers: {
      onSuccess: () => setOutcome('success'),
      onError: checkIfSent,
      onLost: () => setOutcome('lost'),
    },
    /**
     * The sheet with the outcome, once there is nothing more to retry. It keeps the content of the question, and the space
     * of its second button, so that nothing moves.
     */
    outcomeSheet: (done: KeyIn<'sendMoney.moneyTransferDashboard'>, desc: string, rows?: ReactNode) => {
      if (!outcome || outcome === 'error') return undefined
      const sheet = {
        success: { icon: <CheckIcon />, title: text(done), text: desc, children: rows },
        lost: { title: t('app.lost.heading'), text: text('lost'), children: rows },
        sent: { title: text('sentHeading'), text: text('sentDesc') },
        notSent: { title: text('notSentHeading'), text: text('notSentDesc') },
      }[outcome]
      return (
        <Sheet
          icon={<WarningIcon />}
          {...sheet}
          footer={<Spacer size="xxxl" />}
          action={{ label: text('ok'), onPress: onDismiss }}
          onDismiss={onDismiss}
        />
      )
    },
  }
}

export function CancelDialog({ transaction, type, onDismiss }: Props) {
  const { t } = useTranslation()
  const text = useTexts('sendMoney.moneyTransferDashboard')
  const { hasFailed, handlers, outcomeSheet } = useChangeOutcome(transaction, type, onDismiss)
  const { send, waiting } = useOrder(cancelTransactionRequest, handlers)
  const isPayLater = type === PAY_LATER
  const question = isPayLater ? 'cancelDialog' : 'deleteSIDialog'
  const amount = getCurrencyFormattedString(transaction.amount, transaction.transactionCurrency)
  const desc = text(`${question}Desc`, { amount, name: payeeNameOf(transaction) })
  return (
    outcomeSheet(isPayLater ? 'deleteConfirmation' : 'deleteSIDialogConfirmation', desc) || (
      <Sheet
        icon={hasFailed ? <WarningIcon /> : <DeleteIcon />}
        title={text(hasFailed ? 'deleteFailureHeading' : `${question}Heading`)}
        text={hasFailed ? text('deleteFailureDesc') : desc}
        secondary={{ label: t('common.back'), onPress: onDismiss }}
        action={{ label: text('continueToDel'), onPress: () => send({ transaction, type }), loading: waiting }}
        onDismiss={onDismiss}
      />
    )
  )
}

type ConfirmationProps = Omit<Props, 'type'> & { schedule: PaymentSchedule; onBack: () => void }

function ModifyConfirmationDialog({ transaction, schedule, onBack, onDismiss }: ConfirmationProps) {
  const { t } = useTranslation()
  const { hasFailed, handlers, outcomeSheet } = useChangeOutcome(transaction, schedule.type, onDismiss)
  const { send, waiting } = useOrder(modifyTransactionRequest, handlers)
  const text = useTexts('sendMoney.moneyTransferDashboard')
  const isPayLater = schedule.type === PAY_LATER
  const newDate = { label: text('updatedDate'), value: getFormattedDate(schedule.transferDate) }
  const desc = text('paylaterConfirmationDialogDesc')
  const rows = <ReviewList rows={isPayLater ? [newDate] : scheduleRows(schedule, t)} />
  return (
    outcomeSheet(isPayLater ? 'payLaterSuccessMsg' : 'updateSIsuccess', desc, rows) || (
      <Sheet
        icon={hasFailed ? <WarningIcon /> : <CalendarIcon />}
        title={text(hasFailed ? 'modifyFailureHeading' : 'paylaterConfirmationDialogHeading')}
        text={hasFailed ? text('modifyFailureDesc') : desc}
        secondary={{ label: t('common.back'), onPress: onBack }}
        action={{
          label: text('proceed'),
          // The first day may be today by now.
          onPress: () =>
            hasDays(schedule) ? send({ orderId: transaction.transactionReferenceNo, schedule }) : onBack(),
          loading: waiting,
        }}
        onDismiss={onDismiss}
      >
        {rows}
      </Sheet>
    )
  )
}

/** Asks for the new days, and then for a confirmation. */
export function ModifyDialog({ transaction, type, onDismiss }: Props) {
  const { t } = useTranslation()
  const text = useTexts('sendMoney.moneyTransferDashboard')
  const [schedule, setSchedule] = useState(() => scheduleToChange(transaction, type))
  const [isTried, setIsTried] = useState(false)
  const [showModifyConfirmationDialog, setShowModifyConfirmationDialog] = useState(false)
  const isPayLater = type === PAY_LATER
  const lacksDays = !hasDays(schedule, useToday()) && (isPayLater ? 'pleaseAddPLDates' : 'pleaseAddSIDates')
  const problem = lacksDays || (!isPayLater && !schedule.frequency && 'pleaseAddFreq')

  if (showModifyConfirmationDialog)
    return (
      <ModifyConfirmationDialog
        transaction={transaction}
        schedule={schedule}
        onBack={() => {
          setShowModifyConfirmationDialog(false)
          setIsTried(true)
        }}
        onDismiss={onDismiss}
      />
    )
  return (
    <Sheet
      title={text(isPayLater ? 'selectDates' : 'updateSIDialogHeading')}
      text={!isPayLater && text('updateSIDialogDesc')}
      footer={
        isTried && problem ? (
          <Text role="alert" type="error" align="center">
            {text(problem)}
          </Text>
        ) : (
          !isPayLater && (
            <Text grey align="center">
              {periodText(schedule, t)}
            </Text>
          )
        )
      }
      action={{
        label: text('update'),
        onPress: () => (problem ? setIsTried(true) : setShowModifyConfirmationDialog(true)),
      }}
      onDismiss={onDismiss}
    >
      {!isPayLater && (
        <SelectField
          label={t('sendMoney.howFrequentlyToPay')}
          options={frequencyOptions(t)}
          value={schedule.frequency}
          onChange={(frequency) => setSchedule({ ...schedule, frequency })}
        />
      )}
      <PlSiCalanders schedule={schedule} onChange={setSchedule} />
    </Sheet>
  )
}
