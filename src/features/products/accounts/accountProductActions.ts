/*
 * Holds what can be done with an account and what is told about it. One table describes the
 * actions, and the small functions after it hand that table to the shared helpers, which pick the
 * offered actions, build their items or find the target of a key. A second group of functions
 * turns the account record into rows of label and detail, gathered into three sections for the
 * details page. Both parts are computed from the record passed in and keep no state. The last
 * function reports a click and then opens the journey for a new account.
 */
import { AnalyticEventType, type AnalyticsEvent, AnalyticsProvider } from '@/core/analytics/types'
import {
  BanknoteIcon,
  CardIcon,
  CloseIcon,
  DocumentIcon,
  EditIcon,
  InfoIcon,
  MailIcon,
  MoreIcon,
  SendIcon,
} from '@/core/components/icons/drawings'
import { ProductStatus } from '@/core/components/products/productTypes'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  ROUTE_CASA_ACCOUNT_CLOSURE_LANDING,
  ROUTE_CASA_CHEQUE_BOOK_REQUEST,
  ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT,
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST,
  ROUTE_DEBIT_CARD_CONTROL_LIST,
  ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
  ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  ROUTE_TRANSFERS_LANDING,
} from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { shareMessage } from '@/core/platform/share'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { isAllowed } from '@/core/session/entitlements'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { formatIban } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { getColonFormattedString } from '@/core/utils/texts'
import { type ActionEntry, itemsOf, offeredOf, targetOf } from '../shared/actionTable'
import { bankWord } from '../shared/bankWord'
import {
  ACTION_OPTIONS,
  type ActionKey,
  ColorInfo,
  PRODUCT_INFO_OPTIONS,
  type ProductDataRow,
  type ProductDataSection,
  UpdateSignatureJourneyTypes,
} from '../shared/productActions'
import type { AccountDetails } from '../shared/types'
import '../texts'
import '../page/texts'

/** In the bank's action list of an account that may be closed in the app. */
export const ACCOUNT_ACTION_OPTIONS = { CLOSE_ACCOUNT: 'CLOSE_ACCOUNT' } as const

/** The minimum for a cardless withdrawal. */
const LEAST_CARDLESS_CASH = 100

/**
 * Written as a negated `>=` so that a balance that is no number also counts as too low: '1,000'
 * becomes NaN, NaN >= 100 is false, and the result is true. A missing balance is taken as 0. 99.99
 * is too low, 100 is not.
 */
export const isTooLowForCardlessCash = ({ availableBalance }: AccountDetails) =>
  !(Number(availableBalance ?? 0) >= LEAST_CARDLESS_CASH)

/**
 * Matches the dormant status alone; an account with another status, or with none, is not disabled
 * by it.
 */
const isDormant = ({ status }: AccountDetails) => status === ProductStatus.DORMANT
/**
 * Decides between the two closing actions below, which lead to different journeys.
 */
const isGoal = ({ category }: AccountDetails) => category === 'WISP_SAVER'

/** An account's actions, in display order. */
const actions: (ActionEntry<AccountDetails> & { needsActive?: boolean })[] = [
  {
    key: ACTION_OPTIONS.SEND_MONEY,
    title: 'productActions.sendMoney',
    imageIcon: SendIcon,
    restrictKeys: [ActionKeys.MONEYTRANSFERS_VIEW],
    needsActive: true,
    isDisabled: isDormant,
    target: (productDetails) => linkTo(ROUTE_TRANSFERS_LANDING, { productDetails, enableBack: true }),
  },
  {
    key: ACTION_OPTIONS.ACCOUNT_DETAILS,
    title: 'productActions.accountDetails',
    imageIcon: InfoIcon,
    target: (productDetails) => linkTo(ROUTE_PRODUCT_INFO_DETAIL_VIEW, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CARD_CONTROL,
    title: 'productActions.cardControl',
    imageIcon: CardIcon,
    restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.CARDS_CARDCONTROL_VIEW],
    // The flag may be missing from the record, and then the action is not offered.
    when: ({ isDebitCardExist }) => Boolean(isDebitCardExist),
    target: (productDetails) => linkTo(ROUTE_DEBIT_CARD_CONTROL_LIST, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.ESTATEMENT,
    title: 'productActions.eStatement',
    imageIcon: DocumentIcon,
    restrictKeys: [ActionKeys.SERVICES_ESTATEMENTS_VIEW],
    // Passes no account along, unlike the other targets in this table.
    target: () => ({ route: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN }),
  },
  {
    key: ACTION_OPTIONS.PAPER_STATEMENT,
    title: 'productActions.paperStatement',
    imageIcon: MailIcon,
    restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.ACCOUNTS_PAPERSTATEMENT_REQUEST],
    target: (productDetails) => linkTo(ROUTE_CASA_PAPER_STATEMENTS_REQUEST, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CHECK_BOOK,
    title: 'global.chequeBook',
    imageIcon: EditIcon,
    restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.ACCOUNTS_CHEQUEBOOK_REQUEST],
    // An account without the flag is not offered a cheque book. This is apart from `isDisabled`,
    // which greys out the action for a dormant account.
    when: ({ isChequeBookPresent }) => Boolean(isChequeBookPresent),
    needsActive: true,
    isDisabled: isDormant,
    // The digital brand has no signature of its customers yet.
    target: (productDetails) =>
      isOzaApp()
        ? linkTo(ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN, {
            productDetails,
            journeyType: UpdateSignatureJourneyTypes.CHEQUE_BOOK,
          })
        : linkTo(ROUTE_CASA_CHEQUE_BOOK_REQUEST, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CARDLESS_CASH,
    title: 'productActions.cardlessCash',
    imageIcon: BanknoteIcon,
    restrictKeys: [ActionKeys.SERVICES_CARDLESSCASH_VIEW],
    // Both must hold: the currency is AED and the bank lists the action for this account. A dollar
    // account is refused even if the action is listed.
    when: ({ currency, actionList }) => currency === 'AED' && isAllowed(actionList, 'CARDLESS_CASH'),
    needsActive: true,
    // Dormant accounts are disabled whatever their balance: one with 500 fails the first test
    // although it passes the second.
    isDisabled: (account) => isDormant(account) || isTooLowForCardlessCash(account),
    // Only the account number travels to the screen, not the whole record; a missing number
    // becomes an empty string.
    target: ({ accountNumber = '' }) =>
      linkTo(ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN, { productDetails: { accountNumber } }),
  },
  {
    key: ACTION_OPTIONS.CLOSE_WISP_SAVER_ACCOUNT,
    title: 'productActions.closeAccount',
    imageIcon: CloseIcon,
    restrictKeys: [ActionKeys.ACCOUNTS_WISPSAVER_CLOSE],
    when: isGoal,
    isDisabled: isDormant,
    target: (productDetails) => linkTo(ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.CLOSE_ACCOUNT,
    title: 'productActions.closeAccount',
    imageIcon: CloseIcon,
    restrictKeys: [ActionKeys.ACCOUNTS_CASA_CLOSURE],
    // The exact opposite of the condition of the entry above. Both carry the same title, so if the
    // two conditions overlapped, the customer would see the same words twice.
    when: (account) => !isGoal(account),
    isDisabled: isDormant,
    // Hidden unless the bank's list for the account names the closure. `when` does not look at
    // that list, so getAccountsActions still contains the key for an account without one.
    isHidden: ({ actionList }) => !isAllowed(actionList, ACCOUNT_ACTION_OPTIONS.CLOSE_ACCOUNT),
    target: (productDetails) => linkTo(ROUTE_CASA_ACCOUNT_CLOSURE_LANDING, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.MORE_OPTIONS,
    title: 'productActions.moreOptions',
    imageIcon: MoreIcon,
    // Not offered for any account, which leaves a closing action as the last one offered.
    when: () => false,
  },
]

/**
 * Gives the keys of the offered actions, in the order of the table.
 */
export const getAccountsActions = (account: AccountDetails) => offeredOf(actions, account)
/**
 * Unlike the offered keys, the items also include entries whose `when` fails, such as a cheque
 * book for an account without the flag, so a caller that wants only the offered ones has to
 * combine the two.
 */
export const getAccountsActionItems = (account: AccountDetails, t: Translate) => itemsOf(t, actions, account)
/**
 * Answers for the action alone, without looking at an account. It is true for sending money, the
 * cheque book and cardless cash. The closing actions are disabled for a dormant account too, but
 * lack the flag and give false, as does a key that is not in the table.
 */
export const needsActiveAccount = (action: ActionKey) =>
  actions.some(({ key, needsActive }) => key === action && needsActive)
/**
 * Looks the key up in the same table, so the target always belongs to the entry that was shown.
 */
export const getAccountsNavigationTo = (key: ActionKey, account: AccountDetails, t: Translate) =>
  targetOf(actions, key, account, t)

/** The account details that a customer shares with a payer. Always in English, because other banks read them. */
export const getAccountShareData = ({ customerName, accountNumber, iban }: AccountDetails) =>
  [
    getColonFormattedString('Account Holder Name', customerName),
    getColonFormattedString('Bank Name', 'Velmora Bank'),
    getColonFormattedString('Account Number', accountNumber),
    getColonFormattedString('IBAN', iban),
  ].join('')

/**
 * The rows of the first section, in display order. Bank codes such as type, status and
 * relationship go through bankWord to become readable, while nickname, currency and numbers are
 * shown as they are.
 */
export function accountData(t: Translate, account: AccountDetails): ProductDataRow[] {
  // These defaults replace undefined only; a null would pass through as it is.
  const { nickname = '', productType, currency = '', status, creationDate, relationship } = account
  const text = (key: KeyIn<'products.accountDetails'>) => t(`products.accountDetails.${key}`)
  // Shared by the rows for the account number and the IBAN, the two a customer may copy. The IBAN
  // row keeps the plain number in `detail` and puts the grouped form in `shown`.
  const copied = { copyable: true, shareColor: ColorInfo.SHARE_COLOR }
  return [
    {
      key: PRODUCT_INFO_OPTIONS.NICKNAME,
      info: t('global.nickname'),
      detail: nickname,
      emptyStateData: text('enterYourNickname'),
      navigatable: true,
      nickName: true,
      restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.PRODUCTS_NICKNAME_VIEW],
    },
    { key: PRODUCT_INFO_OPTIONS.ACCOUNT_TYPE, info: t('global.accountType'), detail: bankWord(t, productType) },
    { key: PRODUCT_INFO_OPTIONS.CURRENCY, info: t('global.accountCurrency'), detail: currency },
    {
      key: PRODUCT_INFO_OPTIONS.STATUS,
      info: t('global.status'),
      detail: bankWord(t, status),
      color: status === ProductStatus.ACTIVE ? ColorInfo.ACTIVE_COLOR : ColorInfo.INACTIVE_COLOR,
    },
    {
      key: PRODUCT_INFO_OPTIONS.OPENING_DATE,
      info: text('openingDate'),
      detail: getFormattedDate(creationDate),
      copyable: false,
    },
    {
      key: PRODUCT_INFO_OPTIONS.ACCOUNT_RELATIONSHIP,
      info: text('relationship'),
      detail: bankWord(t, relationship),
      copyable: false,
    },
    {
      key: PRODUCT_INFO_OPTIONS.ACCOUNT_NUMBER,
      info: text('accountNumber'),
      detail: account.accountNumber ?? '',
      ...copied,
    },
    {
      key: PRODUCT_INFO_OPTIONS.IBAN,
      info: text('iBANNumber'),
      detail: account.iban ?? '',
      shown: formatIban(account.iban),
      ...copied,
    },
    {
      key: PRODUCT_INFO_OPTIONS.SHARE,
      info: t('global.shareYourAccountDetails'),
      share: true,
      shareColor: ColorInfo.SHARE_COLOR,
      // The message is put together at the press, from the account these rows were built for.
      onShareClicked: () => shareMessage(getAccountShareData(account)),
    },
  ]
}

/**
 * A missing flag reads as "no", the same as false.
 */
export const accountFacilities = (t: Translate, { isChequeBookPresent }: AccountDetails): ProductDataRow[] => [
  {
    key: PRODUCT_INFO_OPTIONS.CHEQUE_BOOK,
    info: t('products.accountDetails.chequeBook'),
    detail: t(isChequeBookPresent ? 'global.yes' : 'global.no'),
  },
]

/**
 * All four amounts are formatted in the account's own currency.
 */
export function accountBalances(t: Translate, account: AccountDetails): ProductDataRow[] {
  // The label is typed by the text keys of the account details, so a misspelt one fails to
  // compile.
  const row = (key: ProductDataRow['key'], label: KeyIn<'products.accountDetails'>, amount: Amount) => ({
    key,
    info: t(`products.accountDetails.${label}`),
    detail: getCurrencyFormattedString(amount, account.currency),
  })
  // `balanceAvailable` and `availableBalance` are different fields. The last row shows the second
  // one, which is also the figure that cardless cash compares with its minimum.
  return [
    row(PRODUCT_INFO_OPTIONS.CURRENT_BALANCE, 'currentBalance', account.currentBalance),
    row(PRODUCT_INFO_OPTIONS.UNCLEARD_BALANCE, 'unclearedBalance', account.unClearedBalance),
    row(PRODUCT_INFO_OPTIONS.BALANCE_AVAILABLE, 'balanceAvailable', account.balanceAvailable),
    row(
      PRODUCT_INFO_OPTIONS.NET_AVAILABLE_BALANCE_FOR_WITHDRAWAL,
      'netBalanceAvailableForWithdrawal',
      account.availableBalance,
    ),
  ]
}

/**
 * Takes the account first and the translator second, the reverse of the three functions it calls.
 */
export const getAccountDetailsData = (account: AccountDetails, t: Translate): ProductDataSection[] => [
  { title: t('global.accountDetails'), data: accountData(t, account) },
  { title: t('products.accountDetails.facilities'), data: accountFacilities(t, account) },
  { title: t('products.accountDetails.balances'), data: accountBalances(t, account) },
]

type FireEvents = (events: AnalyticsEvent[], type: AnalyticEventType) => void

/** Opens the journey for a further account. */
export function moveToCreateNewAccountScreen(navigate: Navigate['navigate'], fireEvents: FireEvents) {
  // Both analytics providers get the same event, with a fixed name and fixed product data.
  const event = {
    eventName: 'Open_New_Account',
    eventData: { productName: 'Account', productVariant: 'Account' },
    providers: [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA],
  }
  // Reported before leaving, so the click is handed over whatever the navigation then does.
  fireEvents([event], AnalyticEventType.CLICK_ACTION)
  navigate(ROUTE_CASA_CREATE_NEW_ACCOUNT)
}
