import { ResultPage } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS,
  ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

const referralText = textsIn('codes.oza.referral')

const ReferralCongratulationsScreen = ({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS>) => (
  <ResultPage
    title={referralText('success.congratulation')}
    text={`${referralText('success.success', { name: route.params?.name ?? '' })} ${referralText('success.info')}`}
    action={{
      label: referralText('success.button'),
      onPress: () => navigation.replace(ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL),
    }}
    secondary={{ label: referralText('success.back'), onPress: () => finishJourney() }}
  />
)

export default ReferralCongratulationsScreen
