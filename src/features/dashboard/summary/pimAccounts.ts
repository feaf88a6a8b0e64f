import { sumAmounts } from '@/core/utils/amounts'
import { AccountType } from '@/features/oza/pim/shared/constants'
import type { AccountProduct, PimAccount } from './types'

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
