import { InfoMessageRow } from '@/core/components'
import { textsIn, translate } from '@/core/i18n/texts'
import { usePrice } from '@/core/journey/usePrice'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { FETCH_REWARDS_VOUCHER_REVIEW, useContent, WithContent } from '../../shared/content'
import { lookInStatement } from '../../shared/results'
import { TermsNote } from '../../shared/terms'
import { Conversion, Logo } from '../../shared/tiles'
import type { VoucherRate } from '../../shared/types'
import { fetchVoucherRates, voucherRedemption } from '../../state'
import { failureTextOf, termsOf, worthOf } from '../voucherTexts'

const text = textsIn('productRewards.voucherRedeem')

export default function VoucherReview({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REVIEW>) {
  const { voucherData, rate: chosen } = route.params
  const { conversionType } = voucherData
  const offered = (rates: VoucherRate[]) =>
    rates.find(({ voucherId, amount }) => voucherId === chosen.voucherId && amount === chosen.amount)
  const priceIn = (rates: VoucherRate[]) => {
    const { points, amount, currency, inStock } = offered(rates) ?? {}
    return [points, amount, currency, inStock]
  }
  const price = usePrice(fetchVoucherRates, { conversionType }, priceIn, { known: [chosen] })
  const now = offered(price.response ?? [])
  const rate = now ?? chosen
  const words = useContent(FETCH_REWARDS_VOUCHER_REVIEW, voucherData.id).response
  const failureOf = (data: ApiFailure) => ({ data, notEnoughPointsErrorDesc: words?.notEnoughPointsErrorDesc })
  const end = (data: ApiFailure) => finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failureOf(data))
  const { sendWithCode } = useOrderWithCode(voucherRedemption, {
    onSuccess: (data) => finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS, { voucherData, rate, data }),
    onError: (data) =>
      failureTextOf(data) ? end(data) : navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failureOf(data)),
    // After SYSTEM_ERROR it is unclear whether points were deducted. The bank also returns it when the price has
    // changed.
    onLost: (data, { tell }) => (failureTextOf(data) ? end(data) : tell()),
    lost: lookInStatement(),
  })
  const redeem = () =>
    sendWithCode(
      { conversionType, voucherId: rate.voucherId, pointsToRedeem: rate.points },
      { header: { headerText: voucherData.chooseJourneyPageTitle } },
    )
  return (
    <WithContent query={FETCH_REWARDS_VOUCHER_REVIEW} of={voucherData}>
      {(content) => (
        <ReviewPage
          summary={{}}
          problem={(!now || now.inStock === false) && text('choose.soldOut')}
          price={price}
          footer={<TermsNote onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_TNC, termsOf(content))} />}
          action={{ onPress: redeem }}
        >
          <Conversion
            points={rate.points}
            label={translate('productRewards.entry.fromPointsLabel')}
            to={{
              left: <Logo uri={voucherData.image} />,
              title: worthOf(rate),
              desc: voucherData.chooseJourneyPageTitle,
            }}
          />
          {!!content.reviewInfoText && <InfoMessageRow infoMessage={content.reviewInfoText} />}
        </ReviewPage>
      )}
    </WithContent>
  )
}
