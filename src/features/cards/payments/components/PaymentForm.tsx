import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, PageFooter, RadioField, Sheet } from '@/core/components'
import { BankIcon, CashIcon, InfoIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { isShort, SourcePicker } from '@/core/journey/SourcePicker'
import { availableOf, sourceId } from '@/core/journey/sources'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { Amount } from '@/core/utils/amounts'
import { usePayFrom } from '@/features/bills/usePayFrom'
import { aed } from '../../shared/card'
import { CentsField } from '../../shared/CentsField'
import { type CardPayee, cardIdOf } from '../types'

type Props = {
  payee: CardPayee
  /** The account to empty. Its whole balance is the first suggestion. */
  fromAccount?: string
  /** Suggested amounts. */
  offered?: { label: string; amount: number }[]
  /** The maximum that the customer's limits allow for this payment. 0 is reported immediately. */
  max?: number
  /** The amount owed on the customer's own card. */
  owed?: Amount
  isSettling?: boolean
}

const OTHER = ''

/** The amount and the account to pay from. */
export function PaymentForm({ payee, fromAccount, offered: dues = [], max = Infinity, ...debt }: Props) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const navigation = useNavigation()
  const { source, picker } = usePayFrom({ ccPayments: true, preselected: fromAccount })
  const emptied = picker.sources.find((one) => sourceId(one) === fromAccount)
  // 0 until the accounts have loaded. The suggestion is shown before, so that the others don't move.
  const balance = Number(availableOf(emptied, 'AED')) || 0
  const isAwaited = Boolean(fromAccount) && picker.state.loading && !picker.state.response
  const offered = balance > 0 || isAwaited ? [{ label: text('wholeBalance'), amount: balance }, ...dues] : dues
  const card = cardIdOf(payee)
  // Stores the label, because suggestions may be added or removed while the page is open.
  const [wanted, choose] = useKept<string>(card, 'wanted')
  const chosen = wanted === undefined ? offered[0] : offered.find(({ label }) => label === wanted)
  const [typed, setTyped] = useKept(card, 'typed', 0)
  const payableAmount = chosen?.amount ?? typed
  const needs = { amount: payableAmount, currency: 'AED' }
  const lacksMoney = isShort(source, needs)
  const allowed = max > 0 ? text('overLimit', { amount: aed(max) }) : text('limitReached')
  const overLimit = max <= 0 || payableAmount > max ? allowed : undefined
  const review = () =>
    source &&
    navigation.navigate(ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW, {
      paymentParams: { ...payee, payableAmount, debitAccount: source, isEmptying: Boolean(fromAccount) },
      ...debt,
    })
  return (
    <>
      {offered.length > 0 && (
        <RadioField
          label={text('ownAccountDetails.howMuch')}
          options={[
            ...offered.map(({ label, amount }) => ({ value: label, label: amount ? aed(amount) : '…', text: label })),
            { value: OTHER, label: text('ownAccountDetails.otherAmount') },
          ]}
          value={chosen?.label ?? OTHER}
          onChange={choose}
          error={chosen && overLimit}
        />
      )}
      {!chosen && (
        <CentsField
          testID="amountInput"
          // Only if the customer has just chosen to enter an amount.
          autoFocus={wanted === OTHER}
          label={text('ownAccountDetails.otherAmountInputLabel')}
          value={typed}
          onChange={(amount) => {
            choose(OTHER)
            setTyped(amount)
          }}
          error={overLimit ?? lacksMoney}
        />
      )}
      <SourcePicker {...picker} needs={needs} error={lacksMoney ? text('insufficientFundsBannerText') : undefined} />
      {(lacksMoney || picker.sources.length === 0) && !picker.state.loading && !picker.state.error && (
        <AlternativePaymentModal />
      )}
      <PageFooter
        action={{
          label: t('common.continue'),
          onPress: review,
          disabled: !source || !payableAmount || lacksMoney || Boolean(overLimit),
        }}
      />
    </>
  )
}

/** Explains other ways to pay, for customers whose accounts can't. */
function AlternativePaymentModal() {
  const text = useSegmentTexts('productCreditCard.creditCards.payments.alternativePaymentModal')
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <ListRow
        icon={<InfoIcon />}
        title={text('defaultTitle')}
        text={text('defaultDesc')}
        onPress={() => setIsOpen(true)}
      />
      <Sheet
        visible={isOpen}
        onDismiss={close}
        title={text('creditCardPaymentOptionLabel')}
        action={{ label: text('gotItLabel'), onPress: close }}
      >
        <ListRow icon={<CashIcon />} title={text('cashDepositMachineLabel')} text={text('cashDepositMachineDesc')} />
        <ListRow icon={<BankIcon />} title={text('exchangeHouseLabel')} text={text('exchangeHouseDesc')} />
      </Sheet>
    </>
  )
}
