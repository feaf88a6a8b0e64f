/*
 * Shows why a merchant conversion failed. The below-minimum message is prepared here from the
 * merchant's own minimum and handed to ConversionFail together with the order's data.
 */
import { ROUTE_REWARDS_MERCHANT_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { fillMarks } from '../../shared/points'
import { ConversionFail } from '../components/conversionSteps'

export default function MerchantFail({ route }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_FAIL>) {
  const { data, pageTitle, merchantData, notEnoughPointsErrorDesc } = route.params
  // The template comes from the review's CMS content and can be an empty string if that content
  // had not loaded.
  const belowMinimum = fillMarks(notEnoughPointsErrorDesc, { minAmount: formatNumber(merchantData.minimumRequired) })
  return <ConversionFail words="productRewards.merchantRedeem.fail" {...{ data, pageTitle, belowMinimum }} />
}
