/*
 * Shows why a miles conversion failed, including a message that names the minimum amount.
 */
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_SKYWARDS_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatNumber } from '@/core/utils/amounts'
import { fillMarks } from '../../shared/points'
import { ConversionFail } from '../components/conversionSteps'

const text = textsIn('productRewards.skywards')

export default function SkywardsFail({ route }: ScreenProps<typeof ROUTE_SKYWARDS_FAIL>) {
  // The minimum comes from the stored exchange rate response, not from the route, so the review
  // passes just the order's data. It is undefined when no response is stored.
  const minimum = useAppSelector((state) => state.rewards.skywardsRedeem.rewardsExchangeRate.response?.minimumValue)
  return (
    <ConversionFail
      words="productRewards.skywards.errorPage"
      data={route.params.data}
      pageTitle={text('journeyTitle')}
      belowMinimum={fillMarks(text('errorPage.cl1004Desc'), { minAmount: formatNumber(minimum) })}
    />
  )
}
