import { type ComponentProps, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FieldBoxRef } from '@/core/components/forms/FieldBox'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { isShort, SourcePicker } from '@/core/journey/SourcePicker'
import { useDebtCheck } from '@/core/journey/useDebtCheck'
import type { PaymentSource } from '@/core/state/paymentSource'
import { aed } from '@/core/utils/amounts'
import { BILL_CURRENCY } from '../billerCodes'
import { summaryOf, totalOf } from '../billTexts'
import { billOf, useBillerPaymentRules } from '../hooks'
import { isAccepted, type ReviewData } from '../paymentRules'
import { billDetection } from '../state'

type Props = Pick<ComponentProps<typeof ReviewPage>, 'title' | 'progress' | 'onExit'> & {
  payment: ReviewData
  picker: ComponentProps<typeof SourcePicker<PaymentSource>>
  waiting: boolean
  onPay: (source: PaymentSource) => void
}

/** The review of a payment, with the choice of the account or card that pays. */
export function PayFromReview({ payment, picker, waiting, onPay, ...page }: Props) {
  const { t } = useTranslation()
  const [isTried, setIsTried] = useState(false)
  const field = useRef<FieldBoxRef>(null)
  const source = picker.value
  const total = totalOf(payment)
  const needs = { amount: total, currency: BILL_CURRENCY }
  const lacksMoney = isShort(source, needs)
  // The source is above the rows, so that it is visible on a small phone without scrolling.
  const { rows, ...summary } = summaryOf(t, payment)
  const { account, amount, dueAmount } = payment
  const rules = useBillerPaymentRules(account.serviceTypeCode)
  const debt = useDebtCheck({
    read: billDetection,
    question: billOf(account),
    owedIn: (bill) => bill.dueAmount,
    whyNot: (bill) => {
      if (!rules || isAccepted(rules, bill, amount)) return false
      if (!(Number(bill.dueAmount) > 0)) return t('myBillPayments.noOutstandingDetectedTitle')
      return t('myBillPayments.noLongerTaken', { owed: aed(bill.dueAmount), amount: aed(amount) })
    },
    seen: dueAmount,
    paying: amount,
    total,
  })
  const submit = (pay: () => unknown) => () => {
    if (source && !lacksMoney) return pay()
    setIsTried(true)
    field.current?.reveal()
  }
  return (
    <ReviewPage
      {...page}
      summary={{ ...summary, caption: t('myBillPayments.youArePaying') }}
      price={debt}
      submit={submit}
      action={{
        label: t('myBillPayments.pay'),
        disabled: !picker.sources?.length,
        loading: waiting,
        onPress: () => source && onPay(source),
      }}
    >
      <SourcePicker
        {...picker}
        ref={field}
        needs={needs}
        empty={t('myBillPayments.noPaymentSourceMessage')}
        error={
          lacksMoney
            ? t('myBillPayments.notEnough')
            : isTried && !source
              ? t('myBillPayments.chooseAPaymentMethod')
              : undefined
        }
      />
      <ReviewList rows={rows} />
    </ReviewPage>
  )
}
