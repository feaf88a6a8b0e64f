import { newestOf } from '@/core/journey/sources'
import { useAppSelector } from '@/core/state/useAppSelector'
import { availableIn, identifierOf } from '@/features/products/holdings/investments'
import { useAccLoanDep, useInvestment } from '@/features/products/holdings/useProductSummary'
import type { InvestmentTransfer, SelectedAccount } from './types'

/** A transfer with what can be taken out of the investment by now. */
export function useNewestTransfer<Transfer extends InvestmentTransfer>(transfer: Transfer): Transfer {
  const { id, investmentAccount } = transfer
  const { investmentProducts: metals = [] } = useAccLoanDep()
  const { investmentProducts: atBroker } = useInvestment()
  const product = (id === 'trading' ? atBroker : metals).find(
    (one) => identifierOf(one) === investmentAccount.identifier,
  )
  return product
    ? { ...transfer, investmentAccount: { ...investmentAccount, available: availableIn(product) } }
    : transfer
}

/** The bank account that the first step has chosen, with what it holds by now. */
export function useNewestAccount(chosen: SelectedAccount) {
  const { response } = useAppSelector((state) => state.products.investment.trading.deposit.sourceAccounts)
  return newestOf(chosen, response?.source?.accounts)
}
