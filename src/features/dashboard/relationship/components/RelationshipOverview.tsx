import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Permission, ProductType, TapToRefresh, Widget } from '@/core/components'
import type { ProductKind } from '@/core/components/products/productTypes'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PRODUCT_LIST_VIEW, ROUTE_REWARDS_LANDING_PAGE } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { requestRelSummaryHave, requestRelSummaryOwe, requestRewards } from '@/features/products/holdings/relationship'
import { getProductInfo } from '@/features/products/shared/productInfo'
import { getNavtigateTo } from '@/features/products/shared/productUtilities'
import { ClearProductDetails, clearTransactions } from '@/features/products/state'
import '../texts'

/** The customer's assets, debts and reward points, refetched on every focus. */
export function RelationshipOverview() {
  const label = useTexts('dashboard.relationship')
  const segmentText = useSegmentBasedTranslation()
  const { isActionRestricted } = useEntitlement()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { relSummary, rewards } = useAppSelector((state) => state.dashboard.widgets)

  const owesInSight = ![ActionKeys.CARDS_VIEW, ActionKeys.LOANS_VIEW].every(isActionRestricted)
  const fetchTotals = () => {
    dispatch(requestRelSummaryHave())
    if (owesInSight) dispatch(requestRelSummaryOwe())
  }
  const fetchRewards = () => void dispatch(requestRewards())
  useOnFocus(() => {
    fetchTotals()
    fetchRewards()
  })

  /** Replaces the product's class in the lists with its name. */
  const named = <Product extends object>(type: ProductKind, products: Product[] = []) =>
    products.map((product) => ({ ...product, assetCode: getProductInfo(type, product, segmentText).name, product }))

  const open = (row: object, type: ProductKind) => {
    const { product = row } = row as { product?: object }
    const { apiIdentifier } = getProductInfo(type, product, segmentText)
    // Cards and loans may lack the number that their page needs. For those, and for certificates, the list opens.
    const target =
      (apiIdentifier && getNavtigateTo(type, undefined, product)) ||
      linkTo(ROUTE_PRODUCT_LIST_VIEW, { productSelectedInfo: { type } })
    dispatch(ClearProductDetails())
    dispatch(clearTransactions())
    navigation.navigate(target.route, target.params)
  }

  const { have, owe } = relSummary
  const has = useLast(have.data)
  const owes = useLast(owe.data)
  const points = useLast(rewards.data)
  const { acc, dep, vml } = has?.products ?? {}
  const { crd, lon } = owes?.products ?? {}
  const seen = <List,>(key: string, list: List) => (isActionRestricted(key) ? undefined : list)
  return (
    <View style={styles.cards}>
      <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]}>
        {have.error || owe.error ? (
          <TapToRefresh title={label('totalsFailed')} onTap={fetchTotals} />
        ) : (
          <Widget.RelationshipSummary
            onSelect={open}
            data={{
              have: {
                isLoading: have.isLoading && !has,
                data: {
                  snapshot: has?.snapshot,
                  products: {
                    acc: named(ProductType.Account, acc),
                    dep: named(ProductType.Deposit, seen(ActionKeys.DEPOSITS_VIEW, dep)),
                    vml: seen(ActionKeys.VELMORATAVINOR_VIEW, vml),
                  },
                },
              },
              owe: owesInSight && {
                isLoading: owe.isLoading && !owes,
                data: {
                  snapshot: owes?.snapshot,
                  products: {
                    crd: named(ProductType.CreditCard, seen(ActionKeys.CARDS_VIEW, crd)),
                    lon: named(ProductType.Loan, seen(ActionKeys.LOANS_VIEW, lon)),
                  },
                },
              },
            }}
            labels={{
              iHaveLabel: label('iHave'),
              iOweLabel: label('iOwe'),
              have: {
                accountsLabel: label('accounts'),
                depositsLabel: label('deposits'),
                velmoraTavrinorLabel: label('certificates'),
                certificatesLabel: label('certificate'),
              },
              owe: {
                creditCardsLabel: label('cards'),
                loansLabel: segmentText('dashboard.relationship.loans'),
                untilLabel: label('until'),
              },
            }}
          />
        )}
      </Permission>
      <Permission restrictKeys={[ActionKeys.ORVANAREWARDS_VIEW]}>
        {rewards.error ? (
          <TapToRefresh title={label('rewardsFailed')} onTap={fetchRewards} />
        ) : (
          <Widget.Rewards
            data={{ isLoading: rewards.isLoading && !points, data: points }}
            onSelect={() => navigation.navigate(ROUTE_REWARDS_LANDING_PAGE)}
            labels={{ title: label('rewards'), points: label('points'), aed: label('worth') }}
          />
        )}
      </Permission>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { marginTop: spacing.md, gap: spacing.lg },
})
