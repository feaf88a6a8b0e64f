import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { Read } from '@/core/state/defineRequest'
import type { ProductDetails } from '../shared/types'
import { accountDetails, cardDetails, depositDetails, policyDetails, loanDetails } from '../state'

/** `kind` is the branch of a deposit, or the type of a policy. */
const source = <Payload, Details>(
  read: Read<Payload, Details>,
  payloadOf: (number: string, kind: string) => Payload,
) => ({
  // The types use different field names, so every response is a valid `ProductDetails`.
  read: read as unknown as Read<unknown, ProductDetails>,
  payloadOf: payloadOf as (number: string, kind: string) => unknown,
})

const account = source(accountDetails, (number) => number)

/** The requests for the details, by product type. */
const sources: Partial<Record<ProductKind, typeof account>> = {
  [ProductType.Account]: account,
  [ProductType.OzaPimAccounts]: account,
  [ProductType.CreditCard]: source(cardDetails, (number) => number),
  [ProductType.Loan]: source(loanDetails, (number) => number),
  [ProductType.Deposit]: source(depositDetails, (accountNumber, branch) => ({ accountNumber, branch })),
  [ProductType.Insurance]: source(policyDetails, (policyId, type) => ({ policyId, type })),
}

/** For other types, the list already contains all details. */
export const hasFurtherDetails = (type: ProductKind) => type in sources

export const sourceOf = (type: ProductKind) => sources[type] ?? account
