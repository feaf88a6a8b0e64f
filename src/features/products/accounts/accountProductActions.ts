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
import { ActionKeys } from '@/core/session/actionKeys'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/utils/errorTexts'
import { formatIban } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { getColonFormattedString } from '@/core/utils/texts'
import { bankWord } from '../bankWord'
import {
  ACTION_OPTIONS,
  type ActionKey,
  type ActionTarget,
  ColorInfo,
  PRODUCT_INFO_OPTIONS,
  type ProductActionItem,
  type ProductDataRow,
  type ProductDataSection,
  UpdateSignatureJourneyTypes,
} from '../productActions'
import type { AccountDetails } from '../types'
import './texts'
import '../texts'

/** The bank lists this among an account's actions when the app may close it. */
export const ACCOUNT_ACTION_OPTIONS = { CLOSE_ACCOUNT: 'CLOSE_ACCOUNT' } as const

/** Cash without a card is paid out from this amount on. */
const LEAST_CARDLESS_CASH = 100

export const isTooLowForCardlessCash = ({ availableBalance }: AccountDetails) =>
  !(Number(availableBalance ?? 0) >= LEAST_CARDLESS_CASH)

export function getAccountsActions(account: AccountDetails): ActionKey[] {
  const { category, currency, actionList = [], isDebitCardExist, isChequeBookPresent } = account
  const isGoal = category === 'WISP_SAVER'
  return [
    ACTION_OPTIONS.SEND_MONEY,
    ACTION_OPTIONS.ACCOUNT_DETAILS,
    ...(isDebitCardExist ? [ACTION_OPTIONS.CARD_CONTROL] : []),
    ACTION_OPTIONS.ESTATEMENT,
    ACTION_OPTIONS.PAPER_STATEMENT,
    ...(isChequeBookPresent ? [ACTION_OPTIONS.CHECK_BOOK] : []),
    ...(currency === 'AED' && actionList.includes('CARDLESS_CASH') ? [ACTION_OPTIONS.CARDLESS_CASH] : []),
    isGoal ? ACTION_OPTIONS.CLOSE_WISP_SAVER_ACCOUNT : ACTION_OPTIONS.CLOSE_ACCOUNT,
  ]
}

export function getAccountsActionItems(account: AccountDetails, t: Translate): ProductActionItem[] {
  const isDormant = account.status === ProductStatus.DORMANT
  const close = { title: t('productActions.closeAccount'), imageIcon: CloseIcon, disabledAction: isDormant }
  return [
    {
      key: ACTION_OPTIONS.SEND_MONEY,
      title: t('productActions.sendMoney'),
      imageIcon: SendIcon,
      disabledAction: isDormant,
      restrictKeys: [ActionKeys.MONEYTRANSFERS_VIEW],
    },
    { key: ACTION_OPTIONS.ACCOUNT_DETAILS, title: t('productActions.accountDetails'), imageIcon: InfoIcon },
    {
      key: ACTION_OPTIONS.CARD_CONTROL,
      title: t('productActions.cardControl'),
      imageIcon: CardIcon,
      restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.CARDS_CARDCONTROL_VIEW],
    },
    {
      key: ACTION_OPTIONS.ESTATEMENT,
      title: t('productActions.eStatement'),
      imageIcon: DocumentIcon,
      restrictKeys: [ActionKeys.SERVICES_ESTATEMENTS_VIEW],
    },
    {
      key: ACTION_OPTIONS.PAPER_STATEMENT,
      title: t('productActions.paperStatement'),
      imageIcon: MailIcon,
      restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.ACCOUNTS_PAPERSTATEMENT_REQUEST],
    },
    {
      key: ACTION_OPTIONS.CHECK_BOOK,
      title: t('global.chequeBook'),
      imageIcon: EditIcon,
      disabledAction: isDormant,
      restrictKeys: [ActionKeys.ACCOUNTS_VIEW, ActionKeys.ACCOUNTS_CHEQUEBOOK_REQUEST],
    },
    {
      key: ACTION_OPTIONS.CARDLESS_CASH,
      title: t('productActions.cardlessCash'),
      imageIcon: BanknoteIcon,
      disabledAction: isDormant || isTooLowForCardlessCash(account),
      restrictKeys: [ActionKeys.SERVICES_CARDLESSCASH_VIEW],
    },
    {
      ...close,
      key: ACTION_OPTIONS.CLOSE_WISP_SAVER_ACCOUNT,
      restrictKeys: [ActionKeys.ACCOUNTS_WISPSAVER_CLOSE],
    },
    {
      ...close,
      key: ACTION_OPTIONS.CLOSE_ACCOUNT,
      hideAction: !account.actionList?.includes(ACCOUNT_ACTION_OPTIONS.CLOSE_ACCOUNT),
      restrictKeys: [ActionKeys.ACCOUNTS_CASA_CLOSURE],
    },
    { key: ACTION_OPTIONS.MORE_OPTIONS, title: t('productActions.moreOptions'), imageIcon: MoreIcon },
  ]
}

export function getAccountsNavigationTo(key: ActionKey, params: object): ActionTarget | undefined {
  const withBack = { ...params, enableBack: true }
  const forChequeBook = { ...params, journeyType: UpdateSignatureJourneyTypes.CHEQUE_BOOK }
  switch (key) {
    case ACTION_OPTIONS.SEND_MONEY:
      return { route: ROUTE_TRANSFERS_LANDING, params: withBack }
    case ACTION_OPTIONS.ACCOUNT_DETAILS:
      return { route: ROUTE_PRODUCT_INFO_DETAIL_VIEW, params }
    case ACTION_OPTIONS.CARDLESS_CASH:
      return { route: ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN, params }
    case ACTION_OPTIONS.ESTATEMENT:
      return { route: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN, params }
    case ACTION_OPTIONS.CHECK_BOOK:
      // The digital brand has no signature of its customers yet.
      if (isOzaApp())
        return {
          route: ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
          params: forChequeBook,
        }
      return { route: ROUTE_CASA_CHEQUE_BOOK_REQUEST, params: forChequeBook }
    case ACTION_OPTIONS.PAPER_STATEMENT:
      return { route: ROUTE_CASA_PAPER_STATEMENTS_REQUEST, params }
    case ACTION_OPTIONS.CARD_CONTROL:
      return { route: ROUTE_DEBIT_CARD_CONTROL_LIST, params }
    case ACTION_OPTIONS.CLOSE_ACCOUNT:
      return {
        route: ROUTE_CASA_ACCOUNT_CLOSURE_LANDING,
        params: withBack,
      }
    case ACTION_OPTIONS.CLOSE_WISP_SAVER_ACCOUNT:
      return {
        route: ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT,
        params: withBack,
      }
    default:
      return undefined
  }
}

/** What a customer sends to somebody who is to pay money in. Other banks read it, so it stays in English. */
export const getAccountShareData = (_t: Translate, { customerName, accountNumber, iban }: AccountDetails) =>
  [
    getColonFormattedString('Account Holder Name', customerName),
    getColonFormattedString('Bank Name', 'Velmora Bank'),
    getColonFormattedString('Account Number', accountNumber),
    getColonFormattedString('IBAN', iban),
  ].join('')

export function accountData(t: Translate, account: AccountDetails): ProductDataRow[] {
  const { nickname = '', productType, currency = '', status, creationDate, relationship } = account
  const text = (key: string) => t(`products.accountDetails.${key}`)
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
      onShareClicked: () => shareMessage(getAccountShareData(t, account)),
    },
  ]
}

export const accountFacilities = (t: Translate, { isChequeBookPresent }: AccountDetails): ProductDataRow[] => [
  {
    key: PRODUCT_INFO_OPTIONS.CHEQUE_BOOK,
    info: t('products.accountDetails.chequeBook'),
    detail: t(isChequeBookPresent ? 'global.yes' : 'global.no'),
  },
]

export function accountBalances(t: Translate, account: AccountDetails): ProductDataRow[] {
  const row = (key: ProductDataRow['key'], label: string, amount: Amount) => ({
    key,
    info: t(`products.accountDetails.${label}`),
    detail: getCurrencyFormattedString(amount, account.currency),
  })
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

export const getAccountDetailsData = (account: AccountDetails, t: Translate): ProductDataSection[] => [
  { title: t('global.accountDetails'), data: accountData(t, account) },
  { title: t('products.accountDetails.facilities'), data: accountFacilities(t, account) },
  { title: t('products.accountDetails.balances'), data: accountBalances(t, account) },
]

type FireEvents = (events: AnalyticsEvent[], type: AnalyticEventType) => void

/** Leads into the opening of a further account. */
export function moveToCreateNewAccountScreen(navigate: Navigate['navigate'], fireEvents: FireEvents) {
  const event = {
    eventName: 'Open_New_Account',
    eventData: { productName: 'Account', productVariant: 'Account' },
    providers: [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA],
  }
  fireEvents([event], AnalyticEventType.CLICK_ACTION)
  navigate(ROUTE_CASA_CREATE_NEW_ACCOUNT)
}
