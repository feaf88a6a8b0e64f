import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { RadioField, Sheet } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { ReviewList } from '@/core/journey/ReviewList'
import { shownRows } from '@/core/journey/summary'
import { getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/utils/errorTexts'
import { frequencyText } from '../../../choices'
import { type OrderType, PAY_LATER, PAY_NOW, STANDING_INSTRUCTION } from '../../../vocabulary'
import { Panel } from '../../components/Panel'
import { frequencyOptions, hasDays, PlSiCalanders, scheduleRows } from '../../components/schedule'
import { setPaymentSchedule } from '../../state'
import type { PaymentSchedule } from '../../types'
import type { Transfer } from '../transfer'
import '@/core/journey/texts'
import '../../texts'

/** In a word or two: "Now", its day, or "Every month". */
export const scheduleText = ({ type, transferDate, frequency }: PaymentSchedule, t: Translate) =>
  getFormattedDate(transferDate) || frequencyText(frequency, t) || t(`sendMoney.${type}`)

type Step = { asks: 'type' | 'frequency' | 'days'; draft: PaymentSchedule }

const TYPES: OrderType[] = [PAY_NOW, PAY_LATER, STANDING_INSTRUCTION]

/** Now, later or again and again. The transfer gets a schedule only when that is whole. */
export function PaymentScheduleRow({ transfer }: { transfer: Transfer }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { paymentSchedule, beneficiary, isCard, isMetal, isNow } = transfer
  const [step, setStep] = useState<Step>()
  const ask = (asks: Step['asks'], draft = paymentSchedule) => setStep({ asks, draft })
  const close = () => setStep(undefined)
  const save = (schedule: PaymentSchedule) => {
    close()
    dispatch(setPaymentSchedule(schedule))
  }
  const chooseType = (type: OrderType) => {
    const draft = type === paymentSchedule.type ? paymentSchedule : { type }
    if (type === PAY_NOW) save({ type })
    else ask(type === PAY_LATER ? 'days' : 'frequency', draft)
  }

  const sheetOf = ({ asks, draft }: Step) => {
    if (asks === 'type')
      return {
        title: t('sendMoney.schedulePayment'),
        children: (
          <RadioField
            options={TYPES.map((value) => ({
              value,
              label: t(`sendMoney.${value}`),
              text: t(`sendMoney.${value}Text`),
            }))}
            value={draft.type}
            onChange={chooseType}
          />
        ),
      }
    if (asks === 'frequency')
      return {
        title: t('sendMoney.standingInstructions'),
        text: t('sendMoney.howFrequentlyToPay'),
        children: (
          <RadioField
            options={frequencyOptions(t)}
            value={draft.frequency}
            onChange={(frequency) =>
              hasDays(draft) ? save({ ...draft, frequency }) : ask('days', { ...draft, frequency })
            }
          />
        ),
      }
    const next = draft.startDate && !hasDays(draft) ? 'global.selectToDate' : 'global.selectFromDate'
    return {
      title: t(draft.type === PAY_LATER ? 'sendMoney.selectedPayLaterDate' : 'sendMoney.period'),
      text: draft.type === STANDING_INSTRUCTION && (hasDays(draft) ? periodText(draft) : t(next)),
      action: { label: t('global.save'), disabled: !hasDays(draft), onPress: () => save(draft) },
      children: <PlSiCalanders schedule={draft} onChange={(changed) => ask('days', changed)} />,
    }
  }
  const periodText = ({ startDate, endDate }: PaymentSchedule) =>
    t('journey.period.fromTo', { from: getFormattedDate(startDate), to: getFormattedDate(endDate) })

  const rows = shownRows(scheduleRows(paymentSchedule, t)).map((row, at) => ({
    ...row,
    onEdit: () => ask(at === 0 && paymentSchedule.frequency ? 'frequency' : 'days'),
  }))
  return (
    <>
      <ChoiceField
        label={t('sendMoney.schedulePayment')}
        value={t(`sendMoney.${paymentSchedule.type}`)}
        disabled={!beneficiary || isCard || isMetal}
        onPress={() => ask('type')}
      />
      {!isNow && (
        <Panel look="tinted">
          <ReviewList rows={rows} />
        </Panel>
      )}
      {step && <Sheet onDismiss={close} {...sheetOf(step)} />}
    </>
  )
}
