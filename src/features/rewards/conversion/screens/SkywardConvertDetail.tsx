/*
 * Lets the user enter how many points to convert to miles, then opens the review with the amount,
 * the miles and the rate. It serves both own and gift conversions, which isGift tells apart from
 * the route params. Unlike the merchant counterpart it needs no CMS content, as its texts and
 * colours are local.
 */
import { Icon, ICON_SIZE } from '@/core/components'
import { PlaneIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import {
  ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL,
  ROUTE_ORVANA_SKYWARDS_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AmountStep } from '../components/conversionSteps'
import { isGift } from '../conversions'
import { AIRLINE_BLUE, skywards } from '../skywards'

const text = textsIn('productRewards.skywards')

export default function SkywardConvertDetail({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL>) {
  const member = route.params
  // Passed to AmountStep for the user's own card only. For a gift the step gets the number through
  // `keeps` instead, without a way to change it.
  const own = {
    words: 'productRewards.skywards.convertSkywards',
    number: member.skywardNumber,
    // popTo returns to the card entry screen and hands the current number back as its initial
    // value.
    onChange: () => navigation.popTo(ROUTE_ORVANA_SKYWARDS_ENTER_CARD, { existingSkywardNumber: member.skywardNumber }),
  }
  return (
    <AmountStep
      programme={skywards('convertSkywards.skywardsInputLabel')}
      own={isGift(member) ? undefined : own}
      keeps={isGift(member) ? member.skywardNumber : undefined}
      words={{
        inputLabel: translate('productRewards.entry.inputLabel'),
        roundOffMessage: text('convertSkywards.roundOffMessage'),
        boxLabel: text('convertSkywards.skywardMilesBoxLabel'),
      }}
      look={{
        ground: AIRLINE_BLUE,
        label: '#FFFFFF',
        value: '#FFFFFF',
        mark: (
          <Icon size={ICON_SIZE.XL} colour="#FFFFFF">
            <PlaneIcon />
          </Icon>
        ),
      }}
      onContinue={(redeemAmount, convertedSkywardMiles, rate) =>
        navigation.navigate(ROUTE_ORVANA_SKYWARDS_REVIEW, { ...member, redeemAmount, convertedSkywardMiles, rate })
      }
    />
  )
}
