/*
 * Holds three credit card screens: the card with its actions, its information rows and its
 * transactions. The detail screen reads the card by the encrypted number in the product record and
 * dispatches a clearing of card transactions. The information screen requests nothing and shows
 * the response found in the store's card state. The transactions screen takes the number from the
 * product record again and dispatches its own fetch. The bare import of the texts module is there
 * for its side effects, so it must stay although no name is used from it.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppHeader, Icon, Layout, UIView } from '@/core/components'
import { ChartIcon, GripIcon, InfoIcon, LockIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_CREDIT_CARD_INFO, ROUTE_DASH_CREDIT_CARD_TRANSACTION } from '@/core/navigation/routeNames'
import type { Navigation, RouteName } from '@/core/navigation/screenProps'
import { tellFailure } from '@/core/state/tellFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { getCreditCardProductName } from '@/core/utils/products'
import { cardDetails, clearCardTransactions, fetchCCTransactions } from '../../state'
import { descriptionOf } from '../../transactions/transactionQuery'
import type { CardDetails } from '../../types'
import { InfoPage } from '../components/InfoPage'
import { useProductRecord } from '../useProductRecord'
import '../../texts'

type Props = { navigation: Navigation }

/** Every action leads to the card's information. */
const getRoute = (_actionLabel?: string): RouteName => ROUTE_DASH_CREDIT_CARD_INFO

/**
 * Stands in while there is no response, so fields can be read without null checks and come out
 * undefined.
 */
const nothing: CardDetails = {}
const useCard = () => useAppSelector((state) => state.products.card)

/**
 * Keys serve as text keys for the labels under products.cards, and their order is the order of the
 * actions. A new entry needs a text of the same name, since the fallback label is empty.
 */
const actionIcons = {
  info: <InfoIcon />,
  security: <ShieldIcon />,
  pin: <GripIcon />,
  lockCard: <LockIcon />,
  limits: <ChartIcon />,
}

/**
 * Keeps the card read and the clearing of transactions tied to the same encrypted number, so both
 * follow when another card is selected.
 */
export function CardDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.cards')
  const dispatch = useDispatch()
  const { encryptedCardNumber = '' } = useProductRecord()
  // A record without an encrypted number yields an empty string, which turns skip on. Failures of
  // the read are handed to tellFailure, and the screen itself has no error state.
  const { response, loading } = useRead(cardDetails, encryptedCardNumber, {
    skip: !encryptedCardNumber,
    onError: tellFailure,
  })
  const card = response ?? nothing
  // Dispatched on mount and whenever the number changes, without a check for an empty number. It
  // runs after rendering, so the first render still sees the store as it was.
  useEffect(() => {
    dispatch(clearCardTransactions())
  }, [dispatch, encryptedCardNumber])

  // The number shown comes from the response, not from the product record: cardNo 1234 reads as
  // "...1234", and before a response only the three dots appear. Balances are passed on
  // unformatted, with the currency beside them.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.CardDetail
        info={{
          title: getCreditCardProductName(t, card.plasticTypeDescription),
          desc: `...${card.cardNo ?? ''}`,
          currentBalance: card.currentBalance,
          availableBalance: card.availableCreditLimit,
          currency: card.currency,
        }}
        labels={{ primaryLabel: text('spends'), secondaryLabel: text('remaining') }}
        actions={Object.entries(actionIcons).map(([key, icon]) => ({
          actionLabel: text(key, { defaultValue: '' }),
          icon: <Icon>{icon}</Icon>,
        }))}
        loading={loading}
        onSelect={(action) => navigation.navigate(getRoute(action?.actionLabel))}
        onNavigate={() => navigation.navigate(ROUTE_DASH_CREDIT_CARD_TRANSACTION)}
      />
    </Layout.Scrollable>
  )
}

/**
 * Builds its rows from the card response in the store, so it depends on an earlier read having
 * filled that state. With no response the rows remain, with values made from undefined fields.
 */
export function CardInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.cards')
  const card = useCard().response ?? nothing
  // Binds the card's currency, so the four money rows cannot end up with different ones.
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

/**
 * Unlike the detail screen, it takes cardNo from the product record, so the heading does not wait
 * for a card response.
 */
export function TransactionDetail() {
  const dispatch = useDispatch()
  const { encryptedCardNumber, cardNo } = useProductRecord()
  const { transactions } = useAppSelector((state) => state.products.transactions.transactionDetails)
  // Fetches on mount and after a change of card; a missing encrypted number requests nothing.
  useEffect(() => {
    if (encryptedCardNumber) dispatch(fetchCCTransactions(encryptedCardNumber))
  }, [dispatch, encryptedCardNumber])
  // A missing cardNo gives an empty description instead of bare dots. Amounts are handed over as
  // stored, with no sign or formatting added, and no loading flag is passed.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.TransactionDetail
        info={{ title: '', desc: cardNo ? `...${cardNo}` : '' }}
        transactions={(transactions ?? []).map((one) => ({ description: descriptionOf(one), amount: one.amount }))}
      />
    </Layout.Scrollable>
  )
}
