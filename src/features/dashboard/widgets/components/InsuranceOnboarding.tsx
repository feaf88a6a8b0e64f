import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { Permission, ProductType } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { parseUrl } from '@/core/navigation/deepLinks'
import { NAVIGATOR_INSURANCE_ONBOARDING } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { setInitialUrl } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsAwaited } from '@/core/state/useIsAwaited'
import type { InsuranceCriteria } from '@/features/products/holdings/types'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'
import { useInsuranceOnboarding } from '../useInsuranceOnboarding'

const key = 'insuranceOnboarding'

/** Whether the bank offers the customer one of its insurances, and shows it. */
const isInsuranceOffered = (
  { isValid = false, isEligibleForMotorInsurance = false }: InsuranceCriteria,
  isWithheld: (key: string) => boolean,
) =>
  (isEligibleForMotorInsurance && !isWithheld(ActionKeys.INSURANCE_ONBOARDING_MOTOR)) ||
  (isValid && !(isWithheld(ActionKeys.INSURANCE_ONBOARDING_TI) && isWithheld(ActionKeys.INSURANCE_ONBOARDING_CI)))

/** Invites to take out an insurance. */
export function InsuranceOnboarding(props: HomeWidgetProps) {
  const { themeColor } = props
  const { isActionRestricted } = useEntitlement()
  const { data, fetchProductInfo, loading, error } = useInsuranceOnboarding()
  const { accountLoanDeposit, card, insuranceOnboarding } = useSummaryState((all) => all)
  // It is asked once the other two have succeeded.
  const isAwaited = useIsAwaited(accountLoanDeposit, card, insuranceOnboarding)
  useInsuranceLink(data, props)

  if (!data && isAwaited && !isActionRestricted(ActionKeys.INSURANCE_APPLY)) return <Awaited />
  if (!data || !isInsuranceOffered(data, isActionRestricted)) return null
  return (
    <Permission restrictKeys={[ActionKeys.INSURANCE_APPLY]}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key,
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

/** Follows a link to the insurances that brought the customer into the app; any other link is over by now. */
function useInsuranceLink(data: InsuranceCriteria | null, { navigation, themeColor }: HomeWidgetProps) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const link = useAppSelector((state) => state.app.setup.deeplinkInitialUrl)
  const isDue = isFocused && parseUrl(link, true).query.type === ProductType.InsuranceOnboarding
  const follow = useEffectEvent(() => {
    if (!isFocused || !link || !data?.isValid) return
    if (isDue) navigation.navigate(NAVIGATOR_INSURANCE_ONBOARDING, { emptyProductDetails: { key, themeColor } })
    dispatch(setInitialUrl(''))
  })
  useEffect(() => follow(), [data, isDue])
}
