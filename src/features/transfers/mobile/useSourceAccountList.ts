import { ProductStatus } from '@/core/components/products/productTypes'
import { useRead } from '@/core/state/useRead'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { getAEDAccountList } from '@/features/products/shared/productUtilities'
import { getSourceAccounts } from './state'

/** The customer's accounts in dirhams. One without a status counts as active. */
export function useSourceAccountList() {
  const listing = useRead(getSourceAccounts, TransferType.M2M)
  const { accounts, suggestedAccount } = listing.response?.source ?? {}
  const known = accounts?.map((account) => ({ status: ProductStatus.ACTIVE, ...account }))
  return { listing, accounts: getAEDAccountList(known), suggested: suggestedAccount }
}
