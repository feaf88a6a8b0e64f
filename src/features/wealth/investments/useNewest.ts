import { newestOf } from '@/core/journey/sources'
import { useAppSelector } from '@/core/state/useAppSelector'
import { availableIn, identifierOf } from '@/features/products/holdings/investments'
import { useAccLoanDep, useInvestment } from '@/features/products/holdings/useProductSummary'
import { priced } from './investmentHelpers'
import type { InvestmentOrder, InvestmentTransfer, SelectedAccount } from './types'
import { useLiveRate } from './useLiveRate'

/** The transfer with the amount that can currently be withdrawn. */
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

/** The bank account chosen in the first step, with its current balance and rate. */
export function useNewestAccount(transfer: InvestmentTransfer, chosen: SelectedAccount): SelectedAccount {
  const { response } = useAppSelector((state) => state.products.investment.trading.deposit.sourceAccounts)
  const { rate = chosen.liveRate } = useLiveRate(transfer, chosen)
  return { ...newestOf(chosen, response?.source?.accounts), liveRate: rate }
}

/** The order with its current amounts, which change with the rate. */
export function useNewestOrder(order: InvestmentOrder) {
  const transfer = useNewestTransfer(order)
  return priced(transfer, useNewestAccount(transfer, order.selectedAccount), order.amount)
}
