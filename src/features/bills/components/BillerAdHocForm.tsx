import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Loaded, PageFooter, PageHeading, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { useKept } from '@/core/navigation/answers'
import { useNavigation } from '@/core/navigation/screenProps'
import { formatCurrency } from '@/core/utils/amounts'
import { getOutstandingForPostpaidMsg } from '../billerLookups'
import { useBillDetection, useBillerPaymentRules, useBillPaymentLimits } from '../hooks'
import {
  amountRulesOf,
  canBePaid,
  exceededLimit,
  type PaymentRules,
  presetAmounts,
  type ReviewData,
} from '../paymentRules'
import type { BillerAccount, BillLimits, DetectedBill } from '../types'
import { BeneficiaryIdentityRow, BillPresentmentRow, SewaFeesMessage } from './billRows'

type Props = {
  account: BillerAccount
  onSubmit: (payment: ReviewData) => void
  /** Called if the bill can't be fetched. Without it, the page offers a retry. */
  onNotDetected?: () => void
  /** Shown below the amount. */
  slot?: ReactNode
}

/** The content of a page for the amount of a bill or a top-up. */
export function BillerAdHocForm({ onNotDetected, ...form }: Props) {
  const detection = useBillDetection(
    form.account,
    onNotDetected && { onError: onNotDetected, onUnheard: onNotDetected },
  )
  const rules = useBillerPaymentRules(form.account.serviceTypeCode)
  // If the customer's limits can't be fetched, only the biller's apply here, and the bank checks the rest.
  const limitsInfo = useBillPaymentLimits(form.account)
  // Stored outside the form, because every refetch unmounts it, e.g. after a refused payment.
  const { serviceTypeCode, accountNumber } = form.account
  const [typed, setTyped] = useKept<string>(`${serviceTypeCode} ${accountNumber}`, 'typed')
  const isReady = rules && !limitsInfo.loading
  const state = {
    ...detection,
    loading: detection.loading || !isReady,
    response: detection.response && isReady ? { bill: detection.response, rules, limits: limitsInfo.response } : null,
  }
  return <Loaded state={state}>{(known) => <AmountForm {...form} {...known} typed={typed} onType={setTyped} />}</Loaded>
}

type Known = { bill: DetectedBill; rules: PaymentRules; limits: BillLimits | null }
type Typing = { typed?: string; onType: (amount: string) => void }

function AmountForm({ account, bill, rules, limits, typed, onType, onSubmit, slot }: Props & Known & Typing) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const code = account.serviceTypeCode
  const { dueAmount = 0, billRefNo } = bill
  const amountRules = amountRulesOf(rules, bill, limits)
  const isFixed = rules.postpaidWithNoCustomPayment
  const hasPositiveOutstanding = rules.isPostpaidType && dueAmount > 0
  const offered = hasPositiveOutstanding ? dueAmount.toFixed(2) : ''
  const form = useForm({ amount: typed ?? offered }, { amount: validAmount(amountRules) }, { keeps: false })
  // The bill may change while the page is open. An amount entered by the customer stays.
  const [lastOffered, setLastOffered] = useState(offered)
  if (offered !== lastOffered) {
    setLastOffered(offered)
    if (form.values.amount === lastOffered) form.set('amount', offered)
  }

  const field = form.text('amount')
  const type = (amount: string) => {
    onType(amount)
    field.onChangeText(amount)
  }

  const hasSomethingToPay = canBePaid(rules, bill)
  const exceeded = hasSomethingToPay && exceededLimit(amountRules, limits)
  const isOpen = hasSomethingToPay && !exceeded
  const question = rules.isPostpaidType
    ? isFixed
      ? 'myBillPayments.notDetected'
      : 'myBillPayments.howMuchToPay'
    : 'myBillPayments.howMuchToTopUp'
  const outStandingBalanceMsg = (rules.isPostpaidType &&
    getOutstandingForPostpaidMsg({ amount: bill.dueAmount, partialAllowed: hasSomethingToPay && !isFixed, t })) || {
    title: t(question),
    subtitle: undefined,
  }

  return (
    <>
      <PageHeading
        heading={exceeded ? t('myBillPayments.limitReached.title') : outStandingBalanceMsg.title}
        intro={exceeded || !rules.isKnown ? undefined : outStandingBalanceMsg.subtitle}
      />
      <BeneficiaryIdentityRow account={account}>
        {rules.hasBillPresentment && <BillPresentmentRow code={code} bill={bill} />}
      </BeneficiaryIdentityRow>
      {exceeded && <InfoMessageRow infoMessage={t(`myBillPayments.limitReached.${exceeded}`)} />}
      {isOpen && !isFixed && (
        <TextInputWithLimits
          {...amountRules}
          {...field}
          onChangeText={type}
          suggestions={presetAmounts(code, amountRules)}
        />
      )}
      {isOpen && <SewaFeesMessage code={code} billAmount={Number(form.values.amount)} />}
      {isOpen && slot}
      <PageFooter
        action={
          isOpen
            ? {
                label: t('common.continue'),
                onPress: form.submit(({ amount }) =>
                  onSubmit({
                    account,
                    amount: Number(amount),
                    billRefNo,
                    dueAmount: rules.isPostpaidType ? bill.dueAmount : undefined,
                  }),
                ),
              }
            : { label: t('common.back'), onPress: navigation.goBack }
        }
      />
    </>
  )
}

/** The amount field, and below it the range that the biller and the customer's limit allow. */
function TextInputWithLimits(field: Parameters<typeof AmountField>[0]) {
  const { t } = useTranslation()
  const { currency, min, max, multipleOf } = field
  const [minAmount, maxAmount] = [min, max].map((limit) => formatCurrency(limit, currency))
  const range = { currency, minAmount, maxAmount, multipleOf }
  const limitText = t(multipleOf ? 'myBillPayments.limitsTextInSteps' : 'myBillPayments.limitsText', range)
  return <AmountField {...field} tip={min && max ? limitText : undefined} />
}
