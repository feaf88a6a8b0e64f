import { textsIn } from '@/core/i18n/texts'
import { ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'

const referralText = textsIn('codes.oza.referral')

export function useReferAction() {
  const navigation = useNavigation()
  return {
    label: referralText('home.button'),
    onPress: () => navigation.navigate(ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL),
  }
}
