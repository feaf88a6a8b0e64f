import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, RadioField, Sheet } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { DeleteIcon } from '@/core/components/icons/drawings'
import type { Translate } from '@/core/i18n/textKeys'
import { ReviewList } from '@/core/journey/ReviewList'
import { shownRows } from '@/core/journey/summary'
import { useToday } from '@/core/state/useToday'
import { getFormattedDate } from '@/core/utils/dates'
import { frequencyText } from '../../../shared/choices'
import { type OrderType, PAY_LATER, PAY_NOW, STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { Panel } from '../../components/Panel'
import { frequencyOptions, periodText, PlSiCalanders, scheduleRows } from '../../components/schedule'
import { hasDays } from '../../hasDays'
import { setPaymentSchedule } from '../../state'
import type { PaymentSchedule } from '../../types'
import type { Transfer } from '../transfer'

/** The schedule as a short text: "Now", the day, or "Every month". */
export const scheduleText = ({ type, transferDate, frequency }: PaymentSchedule, t: Translate) =>
  getFormattedDate(transferDate) || frequencyText(frequency, t) || t(`sendMoney.${type}`)

type Step = { asks: 'type' | 'frequency' | 'days'; draft: PaymentSchedule }

const TYPES: OrderType[] = [PAY_NOW, PAY_LATER, STANDING_INSTRUCTION]

const typeOptions = (t: Translate) =>
  TYPES.map((value) => ({ value, label: t(`sendMoney.${value}`), text: t(`sendMoney.${value}Text`) }))

/** The choice of now, later or repeatedly. The transfer's schedule changes only once the new one is complete. */
export function PaymentScheduleRow({ transfer }: { transfer: Transfer }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { paymentSchedule, beneficiary, isCard, isMetal, isNow } = transfer
  const [step, setStep] = useState<Step>()
  const openStep = (asks: Step['asks'], draft = paymentSchedule) => setStep({ asks, draft })
  const close = () => setStep(undefined)
  const save = (schedule: PaymentSchedule) => {
    close()
    dispatch(setPaymentSchedule(schedule))
  }
  const handleSelection = (type: OrderType) => {
    const draft = type === paymentSchedule.type ? paymentSchedule : { type }
    if (type === PAY_NOW) save({ type })
    else openStep(type === PAY_LATER ? 'days' : 'frequency', draft)
  }

  return (
    <>
      <ChoiceField
        label={t('sendMoney.schedulePayment')}
        value={t(`sendMoney.${paymentSchedule.type}`)}
        disabled={!beneficiary || isCard || isMetal}
        onPress={() => openStep('type')}
      />
      {!isNow && (
        <PayLaterSiSummary
          schedule={paymentSchedule}
          onEdit={openStep}
          setPayNowAsType={() => save({ type: PAY_NOW })}
        />
      )}
      {step?.asks === 'type' && (
        <Sheet title={t('sendMoney.schedulePayment')} onDismiss={close}>
          <RadioField options={typeOptions(t)} value={step.draft.type} onChange={handleSelection} />
        </Sheet>
      )}
      {step?.asks === 'frequency' && (
        <SiFrequencyListModal
          schedule={step.draft}
          onDone={(draft) => (hasDays(draft) ? save(draft) : openStep('days', draft))}
          onDismiss={close}
        />
      )}
      {step?.asks === 'days' && <PlSiCalendarModal schedule={step.draft} onDone={save} onDismiss={close} />}
    </>
  )
}

type SummaryProps = { schedule: PaymentSchedule; onEdit: (asks: Step['asks']) => void; setPayNowAsType: () => void }

function PayLaterSiSummary({ schedule, onEdit, setPayNowAsType }: SummaryProps) {
  const { t } = useTranslation()
  const rows = shownRows(scheduleRows(schedule, t)).map((row, at) => ({
    ...row,
    onEdit: () => onEdit(at === 0 && schedule.frequency ? 'frequency' : 'days'),
  }))
  return (
    <Panel look="tinted">
      <ReviewList rows={rows} />
      <Button link icon={<DeleteIcon />} onPress={setPayNowAsType}>
        {t('sendMoney.removeSchedule')}
      </Button>
    </Panel>
  )
}

type ModalProps = { schedule: PaymentSchedule; onDone: (schedule: PaymentSchedule) => void; onDismiss: () => void }

function SiFrequencyListModal({ schedule, onDone, onDismiss }: ModalProps) {
  const { t } = useTranslation()
  return (
    <Sheet title={t('sendMoney.standingInstructions')} text={t('sendMoney.howFrequentlyToPay')} onDismiss={onDismiss}>
      <RadioField
        options={frequencyOptions(t)}
        value={schedule.frequency}
        onChange={(frequency) => onDone({ ...schedule, frequency })}
      />
    </Sheet>
  )
}

function PlSiCalendarModal({ schedule, onDone, onDismiss }: ModalProps) {
  const { t } = useTranslation()
  const [draft, setDraft] = useState(schedule)
  const today = useToday()
  const isPayLaterType = draft.type === PAY_LATER
  return (
    <Sheet
      title={t(isPayLaterType ? 'sendMoney.selectedPayLaterDate' : 'sendMoney.period')}
      text={!isPayLaterType && periodText(draft, t)}
      action={{ label: t('common.save'), disabled: !hasDays(draft, today), onPress: () => onDone(draft) }}
      onDismiss={onDismiss}
    >
      <PlSiCalanders schedule={draft} onChange={setDraft} />
    </Sheet>
  )
}
