/*
 * Lists the credit card response kept in the Redux store as label and value rows. It dispatches no
 * read, so the store has to be filled before there is anything to show.
 */
import { useTranslation } from 'react-i18next'
import { InfoIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { getCreditCardProductName } from '@/core/utils/products'
import type { CardDetails } from '../../shared/types'
import { InfoPage } from '../components/InfoPage'

const nothing: CardDetails = {}
/**
 * Selects the whole card state; the screen uses only its response and looks at neither loading nor
 * errors.
 */
const useCard = () => useAppSelector((state) => state.products.card)

export default function CardInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.cards')
  // A missing response becomes an empty card, so the rows are still built, from undefined fields.
  const card = useCard().response ?? nothing
  // Formats with the card's own currency; the four amounts below share it.
  const amount = (value: Amount) => getCurrencyFormattedString(value, card.currency)
  return (
    <InfoPage
      title={text('cardInformation')}
      icon={<InfoIcon />}
      rows={[
        [text('cardType'), getCreditCardProductName(t, card.plasticTypeDescription)],
        [text('cardNumber'), card.cardNo],
        [text('currentBalance'), amount(card.currentBalance)],
        [text('totalCreditLimit'), amount(card.totalCreditLimit)],
        [text('availableCreditLimit'), amount(card.availableCreditLimit)],
        [text('totalPaymentDue'), amount(card.totalPaymentDue)],
        [text('paymentDueDate'), getFormattedDate(card.paymentDueDate)],
      ]}
    />
  )
}
