import { ResultPage } from '@/core/components'
import { ROUTE_REFERRAL_AND_EARN_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getErrorMessage } from '../referrals'

export default function ReferralErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_REFERRAL_AND_EARN_ERROR>) {
  const { header, subtitle, buttonLabel } = getErrorMessage(route.params?.errorCode)
  return (
    <ResultPage
      variant="error"
      title={header}
      text={subtitle}
      action={{ label: buttonLabel, onPress: () => navigation.goBack() }}
    />
  )
}
