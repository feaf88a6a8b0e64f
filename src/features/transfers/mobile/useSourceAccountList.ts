import { useRead } from '@/core/state/useRead'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { getAEDAccountList } from '@/features/products/shared/productUtilities'
import { getSourceAccounts } from './state'

/** The customer's accounts in dirhams. */
export function useSourceAccountList() {
  const listing = useRead(getSourceAccounts, TransferType.M2M)
  const { accounts, suggestedAccount } = listing.response?.source ?? {}
  return { listing, accounts: getAEDAccountList(accounts), suggested: suggestedAccount }
}
