import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { DateField, Loaded, Sheet } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { translate } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import type { OrderCheck } from '@/core/journey/checkedFooter'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { isShort, SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource, isCardSource, unlessActive } from '@/core/journey/sources'
import type { ReviewRows } from '@/core/journey/summary'
import { useSource } from '@/core/journey/useSource'
import { type About, useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_PORTFOLIO } from '@/core/navigation/routeNames'
import { isReadRefused, type RequestState } from '@/core/state/requestState'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { bankDay, bankToday, type DateInput, getDateFrom00Hrs, getFormattedDate, inDays } from '@/core/utils/dates'
import { Insurance_Disclaimer, PaymentTypes, THIRTY } from '../constants'
import { inDirhams } from '../formats'
import { type Payer, paymentOption, type PaymentSource } from '../state'
import '../texts'
import { type Frame, Step } from './Step'
import { InsurerLogo } from './pieces'

/** What the customer pays. The insurer may leave out the parts. */
export type Price = { premium?: number; vat?: number; total: number }
export type Payment = { source: PaymentSource; startDate: Date }

/** The type of the insurer's terms, or a function that opens them as a document. */
type Disclaimer = string | (() => void)

type Props = {
  frame: Frame
  price: Price
  /** Checks the price once more before the payment. */
  priced: OrderCheck
  /** What is being insured. */
  rows: ReviewRows
  /** Set if the customer chooses the start date, from `earliest` on. The choice is stored for `about`. */
  period?: { about: About; earliest?: string; endOf: (start: Date) => DateInput }
  accountsOnly?: boolean
  disclaimer: Disclaimer
  onPay: (payment: Payment) => void
}

/** The accounts and cards that can pay a premium, and the selected one. */
export function usePaymentSource(accountsOnly = false) {
  const state = useRead(paymentOption)
  const { accounts = [], cards = [], suggestedAccount } = state.response ?? {}
  const sources = state.response && [...accounts, ...(accountsOnly ? [] : cards)]
  const [value, onChange] = useSource(sources, { suggested: suggestedAccount, whyNot: unlessActive })
  return { state, sources, value, onChange, whyNot: unlessActive }
}

/** Nothing is paid without a price. */
export const canPay = (source: PaymentSource | undefined, amount: number) =>
  source !== undefined && amount > 0 && !isShort(source, { amount, currency: 'AED' })

export const payerOf = (source: PaymentSource): Payer =>
  isCardSource(source)
    ? { cardNumber: source.encryptedCardNumber, transactionType: PaymentTypes.CREDIT_CARD }
    : { fromAccount: source.accountNumber, fromAccountBranch: source.branch, transactionType: PaymentTypes.ACCOUNT }

type PriceState = RequestState & { retry: () => void }

/** Shown until the price has loaded. If the insurer doesn't offer it any more, the customer has to choose again. */
export function AwaitedPrice({ frame, state }: { frame: Frame; state: PriceState }) {
  const w = useTexts('codes.insuranceOnboarding.payment')
  const gone = { title: w('priceGone'), text: w('priceGoneText') }
  return (
    <Step frame={frame}>
      <Loaded state={{ ...state, response: null }} failed={isReadRefused(state.error) ? gone : undefined}>
        {() => null}
      </Loaded>
    </Step>
  )
}

/** The last step of a purchase or a renewal: the exact amount, and the account or card to debit. */
export function PaymentStep({ frame, price, priced, rows, period, accountsOnly, disclaimer, onPay }: Props) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.payment')
  const { addEventParam } = useJourneyAnalytics()
  const picker = usePaymentSource(accountsOnly)
  const today = useToday()
  const { earliest = today } = period ?? {}
  const minDate = getDateFrom00Hrs(earliest > today ? earliest : today)
  const [chosenDate, onSelectDate] = useKept<Date>(period?.about, 'startDate')
  // The chosen date may have passed.
  const selectedStartDate = chosenDate && chosenDate > minDate ? chosenDate : minDate
  const [acknowledgmentChecked, setAcknowledgeChecked] = useState(false)
  const [, rerender] = useState({})
  const source = picker.value
  const amount = inDirhams(price.total)
  // A new price closes the confirmation, so that the customer sees it on the page first.
  const [isConfirming, setPaymentConfirmationModal] = useKeyedState(false, amount)

  const pay = () => {
    if (!source) return
    addEventParam('Premium', price.total)
    addEventParam('PaymentMethod', payerOf(source).transactionType)
    onPay({ source, startDate: selectedStartDate })
  }
  /** If the start date has passed at midnight, shows the new one instead of continuing. */
  const ifValid = (goOn: () => unknown) => (period && bankDay(selectedStartDate) < bankToday() ? rerender({}) : goOn())
  const confirm = () => {
    setPaymentConfirmationModal(false)
    ifValid(() => priced.check(pay))
  }

  return (
    <Step
      frame={frame}
      heading={w('heading')}
      label={w('pay', { amount })}
      onNext={() => ifValid(() => setPaymentConfirmationModal(true))}
      loading={priced.checking}
      disabled={!acknowledgmentChecked || !canPay(source, price.total)}
      footer={
        <>
          {priced.notice}
          <InsurancePaymentDisclaimer
            value={acknowledgmentChecked}
            onChange={setAcknowledgeChecked}
            disclaimer={disclaimer}
          />
        </>
      }
    >
      <ReviewList
        rows={[
          ...rows,
          { label: w('premium'), value: inDirhams(price.premium) },
          { label: w('vat'), value: inDirhams(price.vat) },
          { label: w('totalPremium'), value: amount, strong: true },
        ]}
      />
      <SourcePicker {...picker} needs={{ amount: price.total, currency: 'AED' }} />
      {period && (
        <DateField
          label={w('policyStartDate')}
          tip={w('policyExpiryDate', { date: getFormattedDate(period.endOf(selectedStartDate)) })}
          value={selectedStartDate}
          onChange={onSelectDate}
          minimumDate={minDate}
          maximumDate={inDays(THIRTY, minDate)}
        />
      )}
      <Sheet
        visible={isConfirming}
        onDismiss={() => setPaymentConfirmationModal(false)}
        title={w('confirmTitle')}
        text={source && w('confirmText', { amount, ...describeSource(source) })}
        action={{ label: t('common.confirm'), onPress: confirm }}
      />
    </Step>
  )
}

type DisclaimerProps = { value: boolean; onChange: (value: boolean) => void; disclaimer: Disclaimer }

function InsurancePaymentDisclaimer({ disclaimer, ...tick }: DisclaimerProps) {
  const w = useTexts('codes.insuranceOnboarding.payment')
  const [isOpen, setIsOpen] = useState(false)
  const isTerms = typeof disclaimer === 'string'
  return (
    <>
      <ConsentLine
        {...tick}
        text={w('acknowledgment')}
        links={{ disclaimer: isTerms ? () => setIsOpen(true) : disclaimer }}
      />
      {isTerms && (
        <GotItInfoSheet
          showModel={isOpen}
          title={w('motorInsurance.disclaimerHeading')}
          content={
            <>
              {disclaimer === Insurance_Disclaimer.Home && <InsurerLogo />}
              <TNCViewer tncType={disclaimer} />
            </>
          }
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </>
  )
}

/** Where the customer can check a lost payment or claim. */
export const lookInPortfolio = () =>
  ({ navTo: ROUTE_INSURANCE_PORTFOLIO, btnText: translate('codes.insuranceOnboarding.myPolicies') }) as const

/** How a refused or lost payment of a premium is shown. */
export const paymentTelling = () => ({ errorSection: 'insurancePayment', lost: lookInPortfolio() })
