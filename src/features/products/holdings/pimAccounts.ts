import { sumAmounts } from '@/core/utils/amounts'
import type { AccountProduct, PimAccount } from './types'

/** The classes of a child's accounts: the current one, and one for each goal. */
export const AccountType = { PRIMARY_ACCOUNT: 'CURPIM', WISP_SAVER_ACCOUNT: 'MSPIM' } as const

const isOf = (type: string) => (account: AccountProduct) => account.accountType?.accountType === type

/** The children's main accounts, each with what the same child has saved towards goals. */
export function getOzaPimAccounts(accounts: AccountProduct[]): PimAccount[] {
  const goals = accounts.filter(isOf(AccountType.WISP_SAVER_ACCOUNT))
  return accounts.filter(isOf(AccountType.PRIMARY_ACCOUNT)).map((account) => {
    const ownGoals = goals.filter(({ customerCif }) => customerCif === account.customerCif)
    const savingGoals = sumAmounts(ownGoals.map(({ availableBalance }) => availableBalance))
    return { ...account, savingGoals, total: sumAmounts([account.availableBalance, savingGoals]) }
  })
}
