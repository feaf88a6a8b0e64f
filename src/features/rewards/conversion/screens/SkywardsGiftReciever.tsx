/*
 * Collects the receiver of a gifted miles conversion and opens the detail screen with the
 * receiver, the card number and the journey type.
 */
import { textsIn } from '@/core/i18n/texts'
import {
  ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL,
  ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ReceiverStep } from '../components/memberSteps'
import { RewardsJourneys } from '../conversions'
import { skywards } from '../skywards'

const text = textsIn('productRewards.skywards')

export default function SkywardsGiftReciever({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE>) {
  // The defaults cover both missing params and params without a journeyType. The type must go
  // along, since the later screens ask isGift about their params.
  const { journeyType = RewardsJourneys.ORVANA_GIFT_SKYWARDS } = route.params ?? {}
  return (
    <ReceiverStep
      programme={skywards()}
      rejected={text('giftReciever.invalidReceiver')}
      pickRecentLabel={text('giftReciever.pickRecentLabel')}
      onValid={(beneDetails, skywardNumber) =>
        navigation.navigate(ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL, { journeyType, beneDetails, skywardNumber })
      }
    />
  )
}
