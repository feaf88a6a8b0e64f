/*
 * Shows a miles conversion for confirmation and sends the order with a one-time code. useWorth
 * values the entered points again, and its result is the figure displayed, ordered and passed on.
 * Success finishes the journey, while a failure opens over the review or finishes the journey, as
 * keepsReview decides.
 */
import { textsIn, translate } from '@/core/i18n/texts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_SKYWARDS_REVIEW,
  ROUTE_ORVANA_SKYWARDS_SUCCESS,
  ROUTE_SKYWARDS_FAIL,
  ROUTE_SKYWARDS_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { lookInStatement } from '../../shared/results'
import { TermsNote } from '../../shared/terms'
import { Conversion } from '../../shared/tiles'
import { useWorth } from '../../shared/useWorth'
import { rewardsExchangeRate, skywardsRedemption } from '../../state'
import { ConversionLoader, keepsReview, MemberTile } from '../components/conversionSteps'
import { showNumber } from '../components/memberSteps'
import { PlaneAnimation } from '../components/PlaneAnimation'
import { AIRLINE_BLUE, milesTile, skywards } from '../skywards'

const text = textsIn('productRewards.skywards')

const SkywardsLoader = () => (
  <ConversionLoader title={text('loader.title')} desc={text('loader.desc')} footerNote={text('loader.footerNote')}>
    <PlaneAnimation colour={AIRLINE_BLUE} />
  </ConversionLoader>
)

export default function SkywardsReview({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_REVIEW>) {
  const { title, field, conversionType } = skywards()
  const { rate, ...entered } = route.params
  // The rate from the amount step is passed in here and kept out of `entered`, so it is not sent
  // with the order.
  const worth = useWorth(rewardsExchangeRate, { conversionType }, entered.redeemAmount, rate)
  // The spread comes first so that the newly computed miles override those from the route.
  const conversion = { ...entered, convertedSkywardMiles: worth.converted }
  // The failure screen needs no more than the data, as it reads the minimum from the store. With
  // navigate the review stays in the stack to return to.
  const { sendWithCode } = useOrderWithCode(skywardsRedemption, {
    onSuccess: (data, converted) => finishJourney(ROUTE_ORVANA_SKYWARDS_SUCCESS, { ...converted, data }),
    onError: (data) =>
      keepsReview(data)
        ? navigation.navigate(ROUTE_SKYWARDS_FAIL, { data })
        : finishJourney(ROUTE_SKYWARDS_FAIL, { data }),
    lost: lookInStatement(),
  })
  return (
    <ReviewPage
      summary={{}}
      progress={1}
      problem={worth.problem}
      price={worth.price}
      footer={<TermsNote onPress={() => navigation.navigate(ROUTE_SKYWARDS_TNC)} />}
      action={{
        // Sends the conversion as rebuilt in the current render, with the same miles the tile
        // shows.
        onPress: () =>
          sendWithCode(conversion, { header: { headerText: title }, loadingComponent: <SkywardsLoader /> }),
      }}
    >
      <Conversion
        points={conversion.redeemAmount}
        label={translate('productRewards.entry.fromPointsLabel')}
        to={milesTile(conversion)}
      />
      <MemberTile
        receiver={conversion.beneDetails}
        line={`${text('giftReciever.toTileLabel')} | ${showNumber(field, conversion.skywardNumber)}`}
      />
    </ReviewPage>
  )
}
