import type { ComponentType, ReactElement } from 'react'
import { Icon } from '@/core/components/icons/Icon'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { BanknoteIcon, CardIcon, CertificateIcon, ChartIcon, InvestmentIcon } from '@/core/components/icons/drawings'
import { type ProductKind, ProductStatus, ProductType } from '@/core/components/products/productTypes'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { type Amount, formatCurrency } from '@/core/utils/amounts'
import type { DateInput } from '@/core/utils/dates'
import { maskNumber } from '@/core/utils/masks'
import { getCreditCardProductName, getProductName } from '@/core/utils/products'
import { isRestingCard, owedOrCredit } from '../holdings/cardStates'
import { certificateNumbers } from '../deposits/certificateDetailsData'
import type {
  AccountProduct,
  CardProduct,
  CertificateProduct,
  DepositProduct,
  InvestmentProduct,
  LoanProduct,
  PimAccount,
  PolicyProduct,
} from '../holdings/types'
import '../texts'
import { bankWord } from './bankWord'

/** How a product is displayed in a list, and the identifiers for fetching its details. */
type ProductDisplay = {
  name?: string
  amount?: string
  currency?: string
  identifier?: string
  label?: string
  extraLabel?: string
  grayLabel?: string
  minDueAmount?: Amount
  dueDate?: DateInput
  inActiveStatus?: boolean
  productSubType?: string
  /** A drawing for the cards of a list, a finished icon for its rows. */
  leftIcon?: ComponentType<DrawingProps> | ReactElement
  apiIdentifier?: string
  apiIdentifierType?: string
  shortName?: string
  nickname?: string
  currentBalance?: Amount
}

function accountInfo(account: Partial<AccountProduct>, t: Translate): ProductDisplay {
  const { accountNo = account.accountNumber, currency, nickname, status } = account
  const isActive = !status || status === ProductStatus.ACTIVE
  return {
    name: nickname || getProductName(t, account.assetCode) || account.accountDescription || '',
    amount: formatCurrency(account.availableBalance, currency),
    currency,
    identifier: accountNo,
    label: isActive
      ? undefined
      : t(`products.accountDetails.${status === ProductStatus.DORMANT ? 'dormant' : 'inactive'}`),
    inActiveStatus: !isActive,
    productSubType: status,
    apiIdentifier: accountNo,
    shortName: account.accountShortName,
    nickname,
    currentBalance: account.currentBalance,
  }
}

/** The list of cards may use either field name. */
export const owedOn = (card: Partial<CardProduct>) => card.outstandingBalance ?? card.currentBalance
export const minimumDueOf = (card: Partial<CardProduct>) => card.minimumPaymentDue ?? card.minimumDueAmount

function cardInfo(card: Partial<CardProduct>, t: Translate): ProductDisplay {
  const { currency, nickname, cardStatus } = card
  const currentBalance = owedOn(card)
  const isResting = isRestingCard(card)
  const { isCredit, amount } = owedOrCredit(currentBalance)
  return {
    name: nickname || getCreditCardProductName(t, card.plasticTypeDescription) || bankWord(t, 'UNNAMED_CARD'),
    amount: formatCurrency(amount, currency),
    currency,
    identifier: maskNumber(card.cardNo),
    label: t(card.cardType === 'S' ? 'global.supplementary' : 'global.primary'),
    grayLabel: isCredit ? t('products.cards.inCredit') : undefined,
    extraLabel: isResting ? bankWord(t, cardStatus) : undefined,
    minDueAmount: minimumDueOf(card),
    dueDate: card.paymentDueDate,
    inActiveStatus: isResting,
    productSubType: cardStatus,
    leftIcon: CardIcon,
    apiIdentifier: card.encryptedCardNumber,
    apiIdentifierType: card.shortCode,
    nickname,
    currentBalance,
  }
}

/** A loan without a name is named after its product code, if the app knows that. */
const loanName = ({ loanDesc, loanType, assetCode }: Partial<LoanProduct>, t: Translate) =>
  loanDesc || loanType
    ? bankWord(t, loanDesc || loanType, loanDesc)
    : bankWord(t, assetCode, bankWord(t, 'UNNAMED_LOAN'))

const loanInfo = (loan: Partial<LoanProduct>, t: Translate): ProductDisplay => ({
  name: loan.nickname || loanName(loan, t),
  amount: formatCurrency(loan.totalOutstanding, loan.currency),
  currency: loan.currency,
  identifier: loan.loanAccountNumber ?? loan.loanAccNo,
  inActiveStatus: false,
  productSubType: loan.loanType,
  apiIdentifier: loan.loanAccountNumber ?? loan.loanAccNo,
  nickname: loan.nickname,
  currentBalance: loan.totalOutstanding,
})

const depositInfo = (deposit: Partial<DepositProduct>, t: Translate): ProductDisplay => ({
  name:
    deposit.nickname ||
    bankWord(t, deposit.depositDescription || deposit.depositType || 'DEPOSIT', deposit.depositDescription),
  amount: formatCurrency(deposit.availableBalance, deposit.currency),
  currency: deposit.currency,
  // The same number as on the deposit's own page and on the receipt of a new deposit.
  identifier: deposit.accountNo ?? deposit.dealReferenceNumber,
  inActiveStatus: false,
  productSubType: deposit.depositType,
  apiIdentifier: deposit.accountNo ?? deposit.dealReferenceNumber,
  apiIdentifierType: deposit.branch,
  nickname: deposit.nickname,
  currentBalance: deposit.availableBalance,
})

const policyInfo = (policy: Partial<PolicyProduct>, t: Translate): ProductDisplay => ({
  name: bankWord(t, policy.policyName || policy.insuranceType, policy.policyName),
  amount: formatCurrency(policy.sumInsured, policy.currency),
  currency: policy.currency,
  identifier: policy.policyNumber,
  inActiveStatus: false,
  productSubType: policy.insuranceType,
  apiIdentifier: policy.policyNumber,
  apiIdentifierType: policy.insuranceType,
})

const certificateInfo = (certificate: Partial<CertificateProduct>, t: Translate): ProductDisplay => {
  const { presentValue, currency } = certificate
  return {
    name: t('products.vtcDetails.certificate'),
    amount: formatCurrency(presentValue, currency),
    currency,
    identifier: certificateNumbers(certificate),
    inActiveStatus: false,
    leftIcon: CertificateIcon,
  }
}

const investmentIcon = (Drawing: ComponentType<DrawingProps>) => (
  <Icon chip chipSize={25} size={18}>
    <Drawing />
  </Icon>
)

type Holding = {
  name?: KeyIn<'lable'>
  drawing: ComponentType<DrawingProps>
  ofAccount?: 'accountNumber' | 'accountNo'
}

const holdings: Record<string, Holding | undefined> = {
  [ProductStatus.GSTA]: { name: 'gstaCardTitle', drawing: ChartIcon, ofAccount: 'accountNumber' },
  [ProductStatus.GOLD]: { name: 'goldCardTitle', drawing: CertificateIcon, ofAccount: 'accountNo' },
  [ProductStatus.SILVER]: { name: 'silverCardTitle', drawing: CertificateIcon, ofAccount: 'accountNo' },
  [ProductStatus.LOCALTRADING]: { name: 'LocalTrading', drawing: InvestmentIcon },
  [ProductStatus.EQUITIES]: { name: 'Equities', drawing: InvestmentIcon },
  [ProductStatus.BONDS]: { name: 'Bonds', drawing: BanknoteIcon },
  [ProductStatus.STRUCTRED_PRODUCTS]: { name: 'StructredProducts', drawing: BanknoteIcon },
  [ProductStatus.MATUAL_FUNDS]: { name: 'MutrualFunds', drawing: BanknoteIcon },
}

/** An investment. Its `currency` field contains its kind. */
export function investmentProductMapper(product: InvestmentProduct, t: Translate, inAed = false): ProductDisplay {
  const { currency: kind } = product
  const { name, drawing, ofAccount } = holdings[kind] ?? { drawing: BanknoteIcon }
  const isStocks = kind === ProductStatus.GSTA
  const isLocal = kind === ProductStatus.LOCALTRADING
  const worth = ofAccount
    ? { amount: isStocks ? product.accountValue : product.availableBalance, currency: kind }
    : { amount: isLocal ? product.totalAmoutInAed : product.totalAmout, currency: isLocal ? 'AED' : 'USD' }
  return {
    name: name ? t(`lable.${name}`) : bankWord(t, kind),
    identifier: ofAccount ? product[ofAccount] : t('products.holding', { count: Number(product.count ?? 0) }),
    amount: formatCurrency(worth.amount, worth.currency),
    currency: worth.currency,
    inActiveStatus: false,
    leftIcon: investmentIcon(drawing),
    ...(inAed &&
      (isStocks
        ? { extraLabel: 'USD', label: formatCurrency(product.availableFreeCash ?? 0, 'USD') }
        : { extraLabel: 'AED', label: formatCurrency(product.accountValue ?? 0, 'AED') })),
  }
}

/** How a product of any type is displayed in lists. */
export function getProductInfo(type: ProductKind, product: object, t: Translate, inAed?: boolean): ProductDisplay {
  switch (type) {
    case ProductType.Account:
      return accountInfo(product, t)
    case ProductType.CreditCard:
      return cardInfo(product, t)
    case ProductType.Loan:
      return loanInfo(product, t)
    case ProductType.Deposit:
      return depositInfo(product, t)
    case ProductType.Insurance:
      return policyInfo(product, t)
    case ProductType.VelmoraTavrinor:
      return certificateInfo(product, t)
    case ProductType.Investment:
      return investmentProductMapper(product as InvestmentProduct, t, inAed)
    case ProductType.OzaPimAccounts: {
      const { total, currency, customerName } = product as PimAccount
      return {
        ...accountInfo(product, t),
        ...(customerName && { name: customerName }),
        amount: formatCurrency(total, currency),
      }
    }
    default:
      return {}
  }
}
