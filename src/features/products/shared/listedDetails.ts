import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { AccountProduct, CardProduct, DepositProduct, LoanProduct } from '../holdings/types'
import { minimumDueOf, owedOn } from './productInfo'
import type { AccountDetails, CardDetails, DepositDetails, LoanDetails, ProductDetails } from './types'

const ofAccount = ({ accountNo }: Partial<AccountProduct>): AccountDetails => ({ accountNumber: accountNo })

const ofCard = (card: Partial<CardProduct>): CardDetails => ({
  outstandingBalance: owedOn(card),
  utilisedLimit: owedOn(card),
  totalAvailableLimit: card.availableCreditLimit,
  minimumPaymentDue: minimumDueOf(card),
})

const ofLoan = ({ loanAccountNumber, currency }: Partial<LoanProduct>): LoanDetails => ({
  loanAccNo: loanAccountNumber,
  loanCurrency: currency,
})

const ofDeposit = ({ availableBalance, currency, openingDate }: Partial<DepositProduct>): DepositDetails => ({
  balance: availableBalance,
  depositCurrency: currency,
  depositDate: openingDate,
})

const sameFacts: Partial<Record<ProductKind, (listed: object) => ProductDetails>> = {
  [ProductType.Account]: ofAccount,
  [ProductType.CreditCard]: ofCard,
  [ProductType.Loan]: ofLoan,
  [ProductType.Deposit]: ofDeposit,
}

/** The fields of a listed product, renamed to those of its details. */
export const listedDetails = (type: ProductKind, listed: object): ProductDetails => ({
  ...sameFacts[type]?.(listed),
  ...listed,
})
