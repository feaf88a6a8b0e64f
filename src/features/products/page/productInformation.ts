import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { Read } from '@/core/state/defineRequest'
import type { ProductDetails } from '../shared/types'
import { accountDetails, cardDetails, depositDetails, policyDetails, loanDetails } from '../state'

/** `kind` is the branch of a deposit and the sort of a policy. */
const source = <Payload, Details>(
  read: Read<Payload, Details>,
  payloadOf: (number: string, kind: string) => Payload,
) => ({
  // Each type names its fields apart, so the bank's record serves as it is.
  read: read as unknown as Read<unknown, ProductDetails>,
  payloadOf: payloadOf as (number: string, kind: string) => unknown,
})

const account = source(accountDetails, (number) => number)

/** Where the details of each type come from. */
const sources: Partial<Record<ProductKind, typeof account>> = {
  [ProductType.Account]: account,
  [ProductType.OzaPimAccounts]: account,
  [ProductType.CreditCard]: source(cardDetails, (number) => number),
  [ProductType.Loan]: source(loanDetails, (number) => number),
  [ProductType.Deposit]: source(depositDetails, (accountNumber, branch) => ({ accountNumber, branch })),
  [ProductType.Insurance]: source(policyDetails, (policyId, type) => ({ policyId, type })),
}

/** The list already tells all there is about products of other types. */
export const hasFurtherDetails = (type: ProductKind) => type in sources

export const sourceOf = (type: ProductKind) => sources[type] ?? account
