import { textsIn } from '@/core/i18n/texts'
import {
  ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT,
  ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FETCH_REWARDS_GIFTEE_DATA, WithContent } from '../../shared/content'
import { ReceiverStep } from '../components/memberSteps'
import { RewardsJourneys } from '../conversions'
import { programmeOf } from '../merchant'

const text = textsIn('productRewards.merchantRedeem')

export default function AddMerchantGifteeAccount({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT>) {
  const { merchantData } = route.params
  const gift = { merchantData, journeyType: RewardsJourneys.ORVANA_GIFT_REDEEM }
  return (
    <WithContent query={FETCH_REWARDS_GIFTEE_DATA} of={merchantData}>
      {(content) => (
        <ReceiverStep
          programme={programmeOf(merchantData, content)}
          rejected={content.gifteeInvalidMember}
          pickRecentLabel={text('addGiftee.pickRecentLabel')}
          onValid={(beneDetails, merchantNumber) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL, { ...gift, beneDetails, merchantNumber })
          }
        />
      )}
    </WithContent>
  )
}
