import type { TileProps } from '@/core/components/cards/Tile'
import { type ProductKind, ProductStatus, ProductStatusKey, ProductType } from '@/core/components/products/productTypes'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { unlessActive } from '@/core/journey/sources'
import {
  ROUTE_CARD_INFO_VIEW,
  ROUTE_INVESTMENT_DETAILS_SCREEN,
  ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  ROUTE_INVESTMENT_GOLD_DASHBOARD,
  ROUTE_INVESTMENT_SILVER_DASHBOARD,
  ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW,
  ROUTE_PRODUCT_INFO_VIEW,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { isRestricted } from '@/core/session/entitlements'
import { type Amount, formatCurrency, formatNumber } from '@/core/utils/amounts'
import { DateFormat, type DateInput, getFormattedDate } from '@/core/utils/dates'
import { owedOrCredit } from '../holdings/cardStates'
import type { CardProduct, CardSummary, InvestmentProduct } from '../holdings/types'
import '../summary/texts'
import '../texts'
import { getEmptyProducts } from './emptyProductOffers'

/** The texts of the tile that summarises a family of products. */
type SummaryTile = Pick<
  TileProps,
  'subHeading' | 'subHeading1' | 'heading' | 'subText' | 'heading1' | 'subText1' | 'pillText'
>

type Summary = { count?: number | string; currency?: string; nextDrawDate?: DateInput; placeHolder?: string }

export function getSummary(summary: object, type: ProductKind, t: Translate): SummaryTile | undefined {
  const { count = '', currency: pillText, nextDrawDate, placeHolder } = summary as Summary
  const amount = (field: string) => formatCurrency((summary as Record<string, Amount>)[field], pillText)
  // Without a count only the name of the family remains: "Accounts".
  const counted = (word: KeyIn<'products'>) =>
    count === ''
      ? t(`products.list.titles.${type}`, { defaultValue: '' })
      : t(`products.${word}`, { count: Number(count) })
  const text = (key: KeyIn<'products'>) => t(`products.${key}`)

  switch (type) {
    case ProductType.Account:
      return {
        subHeading: counted('account'),
        heading: amount('availableBalance'),
        subText: text('accountDetails.availableBalance'),
        heading1: amount('currentBalance'),
        subText1: text('accountDetails.currentBalance'),
        pillText,
      }
    case ProductType.CreditCard: {
      const owed = owedOrCredit((summary as Partial<CardSummary>).combinedOutstandingBal)
      return {
        subHeading: counted('ccdc'),
        heading: formatCurrency(owed.amount, pillText),
        subText: text(owed.isCredit ? 'cards.inCredit' : 'cards.outstandingBalance'),
        heading1: amount('combinedAvailableLimit'),
        subText1: text('cards.availableLimit'),
        pillText,
      }
    }
    case ProductType.Loan:
      return {
        subHeading: counted('loan'),
        heading: amount('totalPrincipleOutstanding'),
        subText: text('loanDetails.principalOutStanding'),
        heading1: amount('totalLoanAmount'),
        subText1: text('loanDetails.principalAmount'),
        pillText,
      }
    case ProductType.Deposit:
      return {
        subHeading: counted('deposit'),
        heading: amount('availableBalance'),
        subText: text('depositDetails.availableBalance'),
        pillText,
      }
    case ProductType.Insurance:
      return { subHeading: counted('insurance'), subHeading1: placeHolder ?? t('global.protectWhatYouHave') }
    case ProductType.VelmoraTavrinor:
      return {
        subHeading: counted('vtc'),
        heading: amount('totalAmount'),
        subText: text('vtcDetails.tileSubText'),
        heading1: getFormattedDate(nextDrawDate, DateFormat.DD_MM_YYYY),
        subText1: '',
        pillText,
      }
    case ProductType.OrvanPoints:
      return {
        subHeading: text('orvanPoints'),
        heading: `AED\u00a0${amount('orvanPointsInAed')}`,
        subText: text('orvanDetails.tileSubText'),
        heading1: formatNumber((summary as { orvanPoints?: Amount }).orvanPoints),
        subText1: text('orvanDetails.tileSubText1'),
      }
    case ProductType.Investment:
      return {
        subHeading: counted('investment'),
        heading: `USD\u00a0${amount('totalAccountValue')}`,
        subText: text('investmentDetails.totalInvested'),
        heading1: `AED\u00a0${amount('totalAccountAedValue')}`,
      }
    case ProductType.OzaPimAccounts:
      return { subHeading: counted('ozaPimAccount.title'), pillText }
    default:
      return undefined
  }
}

const statusKeys: Partial<Record<ProductKind, string>> = {
  [ProductType.Account]: ProductStatusKey.STATUS,
  [ProductType.CreditCard]: ProductStatusKey.CARD_STATUS,
  [ProductType.Loan]: ProductStatusKey.LOAN_TYPE,
  [ProductType.Deposit]: ProductStatusKey.DEPOSIT_TYPE,
  [ProductType.Insurance]: ProductStatusKey.INSURANCE_TYPE,
  [ProductType.Investment]: ProductStatusKey.INVESTMENT_TYPE,
}

/** The field by which the products of a type are grouped. */
export const getProductStatusKey = (type: ProductKind) => statusKeys[type] ?? ''

type StatusCategory = { status: string; title?: string; grayed: boolean }

/** The groups in which a list shows the products of a type. */
export function getProductStatusCategories(type: ProductKind, t: Translate): StatusCategory[] {
  const named = (names: Record<string, KeyIn<'lable'>>) =>
    Object.entries(names).map(([status, key]) => ({ status, title: t(`lable.${key}`), grayed: false }))
  switch (type) {
    case ProductType.Account:
      return [
        { status: ProductStatus.ACTIVE, grayed: false },
        { status: ProductStatus.DORMANT, grayed: true },
      ]
    case ProductType.CreditCard:
      return [{ status: ProductStatus.ACTIVE, grayed: false }]
    case ProductType.Loan:
      return named({
        [ProductStatus.HOME_LOAN]: 'homeLoans',
        [ProductStatus.PERSONAL_LOAN]: 'personalLoans',
        [ProductStatus.CAR_LOAN]: 'autoLoans',
        [ProductStatus.INVESTMENT_LOAN]: 'investmentLoans',
      })
    case ProductType.Deposit:
      return named({
        [ProductStatus.STEP_UP_DEPOSIT]: 'stepUpSaverDeposits',
        [ProductStatus.TERM_DEPOSIT]: 'termDeposits',
      })
    case ProductType.Insurance:
      return named({
        [ProductStatus.LIFE_INSURANCE]: 'lifeInsurance',
        [ProductStatus.MOTOR_INSURANCE]: 'motorInsurance',
      })
    case ProductType.Investment: {
      const { GSTA, GOLD, SILVER, LOCALTRADING, BONDS, MATUAL_FUNDS, EQUITIES, STRUCTRED_PRODUCTS } = ProductStatus
      const kinds = [GSTA, GOLD, SILVER, LOCALTRADING, BONDS, MATUAL_FUNDS, EQUITIES, STRUCTRED_PRODUCTS]
      return kinds.map((status) => ({ status, grayed: true }))
    }
    default:
      return []
  }
}

/** What the app offers to a customer without investments of that kind. */
export const getEmptyState = (t: Translate, product: string) =>
  getEmptyProducts(t).investmentDetails.products.find(({ productName }) => productName === product)

const NOT_FOUND = 'NOT_FOUND'

const isWorthless = ({ totalAmout: total }: { totalAmout?: unknown }) =>
  total !== undefined && total !== null && Number(total) === 0

/** The products under one status of a list; for investments an offer where there are none. */
export function getDisplayProducts<Product extends object>(
  products: readonly Product[],
  type: ProductKind,
  status: string,
  t: Translate,
): (Product | { status: string })[] {
  const valueOf = (product: object, field: string) => (product as Record<string, unknown>)[field]
  if (type === ProductType.CreditCard) return getListedCards(products)

  const found = products.filter((product) => valueOf(product, getProductStatusKey(type)) === status)
  if (type !== ProductType.Investment) return found
  if (!found.length && status !== ProductStatus.SILVER) return [{ ...getEmptyState(t, status), status: NOT_FOUND }]
  return found.filter((product) => valueOf(product, 'status') === NOT_FOUND || !isWorthless(product))
}

/** The products that match none of the list's groups. */
export function getUngrouped<Product extends object>(products: readonly Product[], type: ProductKind, t: Translate) {
  if (type === ProductType.CreditCard) return []
  const grouped: unknown[] = getProductStatusCategories(type, t).map(({ status }) => status)
  return products.filter(
    (product) =>
      !grouped.includes((product as Record<string, unknown>)[getProductStatusKey(type)]) && !isWorthless(product),
  )
}

/** A primary card and its supplementary cards. */
export const getFilteredCards = <Card extends Partial<CardProduct>>(
  cards: readonly Card[],
  card: Partial<CardProduct>,
) =>
  cards.filter(({ cardType, encryptedCardNumber, encryptedPrimaryCard }) =>
    cardType === 'P'
      ? encryptedCardNumber === card.encryptedCardNumber
      : cardType === 'S' && encryptedPrimaryCard === card.encryptedCardNumber,
  )

/** The cards in a list. A supplementary card is opened through its primary one, unless that is another customer's. */
export const getListedCards = <Card extends Partial<CardProduct>>(cards: readonly Card[]) =>
  cards.filter(
    ({ cardType, encryptedPrimaryCard }) =>
      cardType !== 'S' || !cards.some(({ encryptedCardNumber }) => encryptedCardNumber === encryptedPrimaryCard),
  )

/** How many supplementary cards belong to a card. */
export const getCardCount = (cards: readonly Partial<CardProduct>[], card: Partial<CardProduct>, type: ProductKind) =>
  type === ProductType.CreditCard ? Math.max(0, getFilteredCards(cards, card).length - 1) : 0

/** The dashboard of an investment. */
export function getInvestmentRoute({ currency }: { currency?: string }) {
  if (currency === ProductStatus.GSTA) return { route: ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD } as const
  if (currency === ProductStatus.GOLD) return { route: ROUTE_INVESTMENT_GOLD_DASHBOARD } as const
  if (currency === ProductStatus.SILVER) return { route: ROUTE_INVESTMENT_SILVER_DASHBOARD } as const
  return { route: ROUTE_INVESTMENT_DETAILS_SCREEN } as const
}

/** The screen that shows a product. */
export function getNavtigateTo(
  productType: ProductKind,
  productSubType: string | undefined,
  product: object,
): Target | undefined {
  switch (productType) {
    case ProductType.Account:
    case ProductType.Loan:
    case ProductType.Deposit:
    case ProductType.Insurance:
      return linkTo(ROUTE_PRODUCT_INFO_VIEW, { productDetails: product, productType, productSubType })
    case ProductType.CreditCard:
      return linkTo(ROUTE_CARD_INFO_VIEW, { productDetails: product, productType, productSubType })
    case ProductType.Investment:
      return linkTo(getInvestmentRoute(product).route, { primaryProductDetails: product as InvestmentProduct })
    case ProductType.OzaPimAccounts:
      return linkTo(ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW, { productDetails: product })
    default:
      return undefined
  }
}

type Accounts = readonly { status?: string; currency?: string }[] | null | undefined

export const isActiveCasaAccount = (accounts: Accounts) => accounts?.some((one) => !unlessActive(one)) ?? false
export const isDormantCasaAccount = (accounts: Accounts) =>
  accounts?.some(({ status }) => status === ProductStatus.DORMANT) ?? false

export const getAEDAccountList = <Account extends { currency?: string }>(
  accounts: readonly Account[] | null | undefined,
) => accounts?.filter(({ currency }) => currency === 'AED')
export const isAEDActiveAccountPresent = (accounts: Accounts) => isActiveCasaAccount(getAEDAccountList(accounts))
export const isAEDDormantAccountPresent = (accounts: Accounts) => isDormantCasaAccount(getAEDAccountList(accounts))

type Restrictions = readonly string[] | null | undefined

export const isAllowedToFetchVTC = (restricted: Restrictions) =>
  !isRestricted([ActionKeys.VELMORATAVINOR_VIEW], restricted)
export const isAllowedToFetchOzaPimAccounts = (restricted: Restrictions) =>
  !isRestricted([ActionKeys.OZA_PIM_ACCOUNTS_VIEW], restricted)

type InvestmentErrors = readonly ({ errorCode?: string | null } | null | undefined)[]

/** The investment service's error code if it couldn't return the customer's holdings. */
export const InvestmentError = { SAXO_ERROR: 'SAXO_ERROR' } as const

export const shouldRenderEmpty = (errors: InvestmentErrors) =>
  !errors.some((error) => error?.errorCode === InvestmentError.SAXO_ERROR)

/** The first name, short enough for a greeting. */
export const getCustomerName = (fullName = '') => (fullName.split(' ')[0] ?? '').slice(0, 18)
