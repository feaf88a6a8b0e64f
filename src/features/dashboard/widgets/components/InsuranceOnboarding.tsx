import { Permission, ProductType } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useIsLoading } from '@/core/state/useIsLoading'
import type { InsuranceCriteria } from '@/features/products/holdings/types'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'
import { useInsuranceOnboarding } from '../useInsuranceOnboarding'

/** Whether the bank offers an insurance that this tile shows. */
const isInsuranceOffered = (
  { isValid = false, isEligibleForMotorInsurance = false }: InsuranceCriteria,
  isWithheld: (key: string) => boolean,
) =>
  (isEligibleForMotorInsurance && !isWithheld(ActionKeys.INSURANCE_ONBOARDING_MOTOR)) ||
  (isValid && !(isWithheld(ActionKeys.INSURANCE_ONBOARDING_TI) && isWithheld(ActionKeys.INSURANCE_ONBOARDING_CI)))

/** Invites the customer to buy an insurance. */
export function InsuranceOnboarding(props: HomeWidgetProps) {
  const { themeColor } = props
  const { isActionRestricted } = useEntitlement()
  const { data, fetchProductInfo, loading, error } = useInsuranceOnboarding()
  const { accountLoanDeposit, card, insuranceOnboarding } = useSummaryState((all) => all)
  // It is fetched after the other two have succeeded.
  const isAwaited = useIsLoading(accountLoanDeposit, card, insuranceOnboarding)

  if (!data && isAwaited && !isActionRestricted(ActionKeys.INSURANCE_APPLY)) return <Awaited />
  if (!data || !isInsuranceOffered(data, isActionRestricted)) return null
  return (
    <Permission restrictKeys={[ActionKeys.INSURANCE_APPLY]}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key: 'insuranceOnboarding',
          texts: 'products.insuranceOnboarding',
          summary: { count: 0 },
          products: [],
          themeColor,
          type: ProductType.InsuranceOnboarding,
        }}
        loading={loading}
        error={error}
        applyRestrictKeys={[ActionKeys.INSURANCE_APPLY]}
        onReloadTile={fetchProductInfo}
      />
    </Permission>
  )
}
