import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { Permission, ProductType } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useLastResponse } from '@/core/state/useLastResponse'
import { accountActivationStatusRequest } from '@/features/customerStatus/state'
import type { AccountProduct } from '@/features/products/holdings/types'
import { useAccLoanDep, useCards } from '@/features/products/holdings/useProductSummary'
import { AccountActivationTracker } from './AccountActivationTracker'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'

/** The accounts are the most important part of the home, so the content below waits longer for them than for others. */
const PATIENCE = 30_000

const isEmpty = ({ currentBalance, availableBalance }: AccountProduct) =>
  !Number(currentBalance ?? 0) && !Number(availableBalance ?? 0)

/** Current and savings accounts. While the first account is being opened, the tracker is shown instead. */
export function Accounts(props: HomeWidgetProps) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { isActionRestricted } = useEntitlement()
  const { accountSummary, accountProducts, loading, error, fetchProductInfo } = useAccLoanDep(true)
  const { cardSummary, loading: areCardsAwaited } = useCards()
  const opening = useLastResponse((state) => state.dashboard.accountActivationStatus)

  const [first, ...others] = accountProducts
  const [showTracker, setShowTracker] = useKeyedState(true, `${first?.accountNo} ${opening?.state}`)
  const isBeingOpened =
    !isActionRestricted(ActionKeys.ACCOUNT_ACTIVATIONSTATUS_VIEW) && !others.length && Boolean(first && isEmpty(first))

  useEffect(() => {
    if (isFocused && isBeingOpened) dispatch(accountActivationStatusRequest())
  }, [isFocused, isBeingOpened, accountProducts, dispatch])

  // Customers who only have cards aren't invited to open an account.
  const hasOnlyCards = accountSummary.count === 0 && cardSummary.count !== 0
  return (
    <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]}>
      {loading && accountSummary.count === undefined && <Awaited patience={PATIENCE} />}
      {isBeingOpened && showTracker ? (
        <AccountActivationTracker account={accountProducts} showActivationTracker={setShowTracker} />
      ) : hasOnlyCards && !error ? (
        areCardsAwaited && cardSummary.count === undefined && <Awaited />
      ) : (
        <ProductTileContainer
          {...props}
          productInfo={{
            key: 'accountDetails',
            texts: 'products.accountDetails',
            summary: accountSummary,
            products: accountProducts,
            themeColor: props.themeColor,
            type: ProductType.Account,
          }}
          expected={3}
          loading={loading}
          error={error}
          applyRestrictKeys={[ActionKeys.ACCOUNTS_VIEW, ActionKeys.ACCOUNTS_APPLY]}
          onReloadTile={() => {
            if (!loading) fetchProductInfo()
          }}
        />
      )}
    </Permission>
  )
}
