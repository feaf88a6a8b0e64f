import { InfoMessageRow } from '@/core/components'
import { translate } from '@/core/i18n/texts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { FETCH_REWARDS_VOUCHER_REVIEW, useContent, WithContent } from '../../shared/content'
import { lookInStatement } from '../../shared/results'
import { TermsNote } from '../../shared/terms'
import { Conversion, Logo } from '../../shared/tiles'
import { voucherRedemption } from '../../state'
import { failureTextOf, termsOf, worthOf } from '../voucherTexts'

export default function VoucherReview({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REVIEW>) {
  const { voucherData, rate } = route.params
  const words = useContent(FETCH_REWARDS_VOUCHER_REVIEW, voucherData.id).response
  const { sendWithCode } = useOrderWithCode(voucherRedemption, {
    onSuccess: (data) => finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS, { voucherData, rate, data }),
    onError: (data) => {
      const failure = { data, notEnoughPointsErrorDesc: words?.notEnoughPointsErrorDesc }
      if (failureTextOf(data)) finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failure)
      else navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failure)
    },
    lost: lookInStatement(),
  })
  const redeem = () =>
    sendWithCode(
      { conversionType: voucherData.conversionType, voucherId: rate.voucherId, pointsToRedeem: rate.points },
      { header: { headerText: voucherData.chooseJourneyPageTitle } },
    )
  return (
    <WithContent query={FETCH_REWARDS_VOUCHER_REVIEW} of={voucherData}>
      {(content) => (
        <ReviewPage
          summary={{}}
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
