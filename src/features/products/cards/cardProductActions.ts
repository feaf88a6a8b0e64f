import {
  CardsIcon,
  CashIcon,
  ChartIcon,
  CheckIcon,
  CloseIcon,
  DocumentIcon,
  GiftIcon,
  InfoIcon,
  MoreIcon,
  RepeatIcon,
  SendIcon,
  SettingsIcon,
  ShieldIcon,
} from '@/core/components/icons/drawings'
import { ProductStatus } from '@/core/components/products/productTypes'
import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'
import {
  NAVIGATOR_CARD_LIMIT_MANAGEMENT,
  NAVIGATOR_CARD_PAYMENT,
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CASHBACK_DETAIL,
  ROUTE_CARD_CONTROL,
  ROUTE_CARD_SUPP_ONBOARDING_SELECTION,
  ROUTE_CARD_YOUR_DEALS,
  ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
  ROUTE_SMILES_WEBVIEW,
} from '@/core/navigation/routeNames'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { type ActionEntry, itemsOf, offeredOf, targetOf } from '../shared/actionTable'
import { bankWord } from '../shared/bankWord'
import {
  ACTION_OPTIONS,
  type ActionKey,
  ColorInfo,
  CREDIT_ISSUER,
  PRODUCT_INFO_OPTIONS,
  type ProductDataRow,
  type ProductDataSection,
} from '../shared/productActions'
import type { CardDetails } from '../shared/types'
import { isReplacedCard } from './isReplacedCard'
import './texts'

/** The holder of a supplementary card can't change what belongs to the primary one. */
const isPrimary = ({ cardType }: CardDetails) => cardType === 'P'
/** These journeys use the selected card and must not show a card selection. */
const forThisCard = { hideCardSelection: true }

/** The card as the lists contain it, where this issuer marks a credit card. */
const asListed = (card: CardDetails) => ({ ...card, cardIssuer: CREDIT_ISSUER })

const control = {
  title: 'productActions.cardControl' as const,
  imageIcon: SettingsIcon,
  isAllowedKey: ActionKeys.CARD_CONTROL,
  restrictKeys: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_CARDCONTROL_VIEW],
} as const

/** All actions of a card. The bank lists the allowed ones with each card. */
const actions: ActionEntry<CardDetails>[] = [
  {
    key: ACTION_OPTIONS.PAY_CARD,
    title: 'products.cards.pay',
    imageIcon: SendIcon,
    isAllowedKey: ActionKeys.CARD_DETAILS,
    restrictKeys: [ActionKeys.BILLPAYMENTS_CARDPAYMENTS_VIEW, ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW],
    when: (card) => !isReplacedCard(card),
    target: (cardForPayment) =>
      linkTo(NAVIGATOR_CARD_PAYMENT, { paymentParams: { type: 'WITHIN_OWN_CARDS', cardForPayment } }),
  },
  {
    key: ACTION_OPTIONS.YOUR_DEALS,
    title: 'productActions.instantCash',
    imageIcon: CashIcon,
    isAllowedKey: ActionKeys.INSTANT_CASH,
    restrictKeys: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_DEALS_VIEW],
    target: () => linkTo(ROUTE_CARD_YOUR_DEALS, forThisCard),
  },
  {
    key: ACTION_OPTIONS.ACTIVATE_CARD,
    title: 'productActions.activateCard',
    imageIcon: CheckIcon,
    isAllowedKey: ActionKeys.ACTIVATE_CARD,
    target: (card) => linkTo(ROUTE_CARD_ACTIVATION, { cardDetails: asListed(card) }),
  },
  {
    key: ACTION_OPTIONS.PAY_PROTECT_CANCELLATION,
    title: 'productActions.managePayProtect',
    imageIcon: ShieldIcon,
    isAllowedKey: ActionKeys.PAY_PROTECT_CANCELLATION,
    restrictKeys: [ActionKeys.CARDSERVICES_PAYPROTECT_CANCELLATION_VIEW],
    target: ({ encryptedCardNumber = '' }) => linkTo(ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT, { encryptedCardNumber }),
  },
  {
    key: ACTION_OPTIONS.CREDIT_CARD_CANCELATION,
    title: 'productActions.cancelCard',
    imageIcon: CloseIcon,
    isAllowedKey: ActionKeys.CARD_CANCELLATION,
    restrictKeys: [ActionKeys.CARDSERVICES_CARD_CANCELLATION_VIEW],
    target: (productDetails) => linkTo(ROUTE_CARD_CANCELLATION_ENTRYPOINT, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CASHBACK_REDEMPTION,
    title: 'productActions.cashbackRedemption',
    imageIcon: GiftIcon,
    isAllowedKey: ActionKeys.CASHBACK_REDEMPTION,
    target: (productDetails) => linkTo(ROUTE_CARD_CASHBACK_DETAIL, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CARD_DETAILS,
    title: 'productActions.cardDetails',
    imageIcon: InfoIcon,
    isAllowedKey: ActionKeys.CARD_DETAILS,
    when: isPrimary,
    target: (productDetails) => linkTo(ROUTE_PRODUCT_INFO_DETAIL_VIEW, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CREDIT_CARD_CONTROL,
    ...control,
    target: (card) => linkTo(ROUTE_CARD_CONTROL, { cardDetails: asListed(card) }),
  },
  {
    key: ACTION_OPTIONS.ESTATEMENT,
    title: 'productActions.eStatement',
    imageIcon: DocumentIcon,
    isAllowedKey: ActionKeys.MANAGE_ESTATEMENT,
    restrictKeys: [ActionKeys.SERVICES_ESTATEMENTS_VIEW],
    target: () => ({ route: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN }),
  },
  {
    key: ACTION_OPTIONS.REWARDS,
    title: 'global.sMiles',
    imageIcon: GiftIcon,
    isAllowedKey: ActionKeys.SMILES,
    when: isPrimary,
    target: () => ({ route: ROUTE_SMILES_WEBVIEW }),
  },
  {
    key: ACTION_OPTIONS.CREDIT_CARD_LIMIT,
    title: 'productActions.decreaseCardLimit',
    imageIcon: ChartIcon,
    isAllowedKey: ActionKeys.CARD_DECREASE_LIMIT,
    restrictKeys: [ActionKeys.CARDSERVICES_LIMIT_DECREASE_VIEW],
    when: isPrimary,
    target: () => linkTo(NAVIGATOR_CARD_LIMIT_MANAGEMENT, forThisCard),
  },
  {
    key: ACTION_OPTIONS.CARD_SUPPLEMENTARY_APPLY,
    title: 'productActions.applySupplementary',
    imageIcon: CardsIcon,
    isAllowedKey: ActionKeys.CARD_SUPPLEMENTARY_APPLY,
    restrictKeys: [ActionKeys.CARD_SUPPLEMENTARY_APPLY_VIEW],
    when: isPrimary,
    target: () => ({ route: ROUTE_CARD_SUPP_ONBOARDING_SELECTION }),
  },
  { key: ACTION_OPTIONS.CARD_CONTROL, ...control, when: () => false },
  {
    key: ACTION_OPTIONS.MORE_OPTIONS,
    title: 'productActions.moreOptions',
    imageIcon: MoreIcon,
    when: () => false,
  },
]

/** Frequent actions first. */
const byUse: ActionKey[] = [
  ACTION_OPTIONS.ACTIVATE_CARD,
  ACTION_OPTIONS.PAY_CARD,
  ACTION_OPTIONS.CREDIT_CARD_CONTROL,
  ACTION_OPTIONS.YOUR_DEALS,
  ACTION_OPTIONS.ESTATEMENT,
  ACTION_OPTIONS.CARD_DETAILS,
  ACTION_OPTIONS.CASHBACK_REDEMPTION,
  ACTION_OPTIONS.REWARDS,
  ACTION_OPTIONS.CARD_SUPPLEMENTARY_APPLY,
  ACTION_OPTIONS.CREDIT_CARD_LIMIT,
  ACTION_OPTIONS.PAY_PROTECT_CANCELLATION,
  ACTION_OPTIONS.CREDIT_CARD_CANCELATION,
]

export const getCardsActions = (card: CardDetails) => offeredOf(actions, card)
export const getCardsActionsByUse = (card: CardDetails) =>
  getCardsActions(card).sort((one, other) => byUse.indexOf(one) - byUse.indexOf(other))
export const getCardsActionItems = (t: Translate) => itemsOf(t, actions, {})
export const getCardsNavigationTo = (key: ActionKey, card: CardDetails, t: Translate) => targetOf(actions, key, card, t)

const statusColors: Record<string, ProductDataRow['color']> = {
  [ProductStatus.ACTIVE]: ColorInfo.ACTIVE_COLOR,
  [ProductStatus.BLOCKED]: ColorInfo.BLOCKED_COLOR,
}

/** Builders for rows with the cards' texts. Amounts are in the card's currency. */
const rowsOf = (t: Translate, { currency }: CardDetails) => {
  const row = (key: ProductDataRow['key'], label: TextKey, detail: string): ProductDataRow => ({
    key,
    info: t(label),
    detail,
  })
  return {
    date: (key: ProductDataRow['key'], label: KeyIn<'products.cards'>, date: DateInput) =>
      row(key, `products.cards.${label}`, getFormattedDate(date)),
    amount: (key: ProductDataRow['key'], label: TextKey, amount: Amount) =>
      row(key, label, getCurrencyFormattedString(amount, currency)),
  }
}

/** Whether autopay collects only the minimum. Any other option collects the full amount owed. */
export const collectsMinimum = ({ autoRecoveryOption }: CardDetails) => autoRecoveryOption === 'P'

/** The label for what autopay collects. Empty without autopay. */
function autoPaymentOf(card: CardDetails, segmentText: Translate) {
  if (!card.autoRecoveryOption) return ''
  const part = collectsMinimum(card)
    ? 'productCreditCard.creditCards.maintainence.autopay.minimumDueLabel'
    : 'productCreditCard.creditCards.maintainence.autopay.totalOutstandingLabel'
  return segmentText(part)
}

export function creditCardGenericData(t: Translate, card: CardDetails, segmentText: Translate): ProductDataRow[] {
  const { date, amount } = rowsOf(t, card)
  const { cardStatus = '', recoveryAccount = '' } = card
  return [
    {
      key: PRODUCT_INFO_OPTIONS.STATUS,
      info: t('global.status'),
      // A card is feminine in Arabic, an account is not.
      detail: cardStatus === ProductStatus.ACTIVE ? t('products.cards.active') : bankWord(t, cardStatus),
      color: statusColors[cardStatus] ?? ColorInfo.LOCKED_COLOR,
    },
    amount(PRODUCT_INFO_OPTIONS.MINIMUM_DUE_AMOUNT, 'products.cards.minimumPaymentDue', card.minimumPaymentDue),
    date(PRODUCT_INFO_OPTIONS.PAYMENT_DUE_DATE, 'paymentDueDate', card.paymentDueDate),
    {
      key: PRODUCT_INFO_OPTIONS.AUTO_PAYMENT,
      info: t('global.autoPayment'),
      detail: autoPaymentOf(card, segmentText),
      emptyStateData: t('global.registerForAutoPay'),
      navigatable: true,
      color: true,
      icon: RepeatIcon,
      bordered: true,
      restrictKeys: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_AUTOPAY_VIEW],
      isAllowedKey: [ActionKeys.REGISTER_FOR_AUTOPAY, ActionKeys.EDIT_AUTOPAY_SETTINGS],
    },
    date(PRODUCT_INFO_OPTIONS.STATEMENT_DATE, 'statementDate', card.lastBillingDate),
    amount(
      PRODUCT_INFO_OPTIONS.COMBINED_AVAILABLE_CASH_LIMIT,
      'products.cards.totalCreditLimit',
      card.totalCreditLimit,
    ),
    amount(PRODUCT_INFO_OPTIONS.TOTAL_UNBILLED_AMOUNT, 'products.cards.totalUnbilledAmount', card.utilisedLimit),
    amount(PRODUCT_INFO_OPTIONS.AVAILABLE_CASH_LIMIT, 'global.availableCashLimit', card.availableCashLimit),
    amount(PRODUCT_INFO_OPTIONS.CASH_WITHDRAWAL_LIMIT, 'global.cashWithdrawalLimit', card.cashLimit),
    date(PRODUCT_INFO_OPTIONS.PAID_ON, 'lastPaymentDate', card.lastPaymentDate),
    amount(PRODUCT_INFO_OPTIONS.PAID_AMOUNT, 'products.cards.lastPaymentAmount', card.lastPaymentAmount),
    { key: PRODUCT_INFO_OPTIONS.RECOVERY_ACCOUNT, info: t('products.cards.recoveryAccount'), detail: recoveryAccount },
  ]
}

export const getCardsDetailsData = (card: CardDetails, t: Translate, segmentText: Translate): ProductDataSection[] => [
  { data: creditCardGenericData(t, card, segmentText) },
]

/** The payment due, and the last payment. */
export function creditCardLastPaymentsData(t: Translate, card: CardDetails): ProductDataRow[] {
  const { date, amount } = rowsOf(t, card)
  return [
    date(PRODUCT_INFO_OPTIONS.PAYMENT_DUE_DATE, 'paymentDueDate', card.paymentDueDate),
    amount(PRODUCT_INFO_OPTIONS.STATEMENT_DUE_AMOUNT, 'products.cards.statementDueAmount', card.totalPaymentDue),
    date(PRODUCT_INFO_OPTIONS.PAID_ON, 'lastPaymentDate', card.lastPaymentDate),
    amount(PRODUCT_INFO_OPTIONS.PAID_AMOUNT, 'products.cards.lastPaymentAmount', card.lastPaymentAmount),
  ]
}
