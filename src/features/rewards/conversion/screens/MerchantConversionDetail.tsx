/*
 * Lets the user enter how many points to convert for one merchant, then opens the review with the
 * amount, the converted value and the rate. The route params carry the member chosen earlier,
 * either the user's own account or a gift receiver, and isGift decides which of the two AmountStep
 * is given. Wording and colours come from the merchant's CMS content, so the step renders inside
 * WithContent.
 */
import { translate } from '@/core/i18n/texts'
import {
  ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL,
  ROUTE_REWARDS_MERCHANT_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FETCH_REWARDS_CONVERT_DETAIL, WithContent } from '../../shared/content'
import { Logo } from '../../shared/tiles'
import { AmountStep } from '../components/conversionSteps'
import { MerchantNoticeBanner } from '../components/MerchantNoticeBanner'
import { isGift } from '../conversions'
import { programmeOf } from '../merchant'

export default function MerchantConversionDetail({
  navigation,
  route: { params: member },
}: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL>) {
  // The whole params object is kept as `member` because onContinue spreads it into the review's
  // params. Gift fields such as the receiver would be lost if only these two were passed on.
  const { merchantData, merchantNumber } = member
  const own = {
    words: 'productRewards.merchantRedeem.conversionDetail',
    number: merchantNumber,
    // popTo goes back to the link screen already in the stack instead of opening a second one.
    // Both params are sent because that screen reads both.
    onChange: () =>
      navigation.popTo(ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT, {
        merchantData,
        existingMerchantNumber: merchantNumber,
      }),
  }
  return (
    <WithContent query={FETCH_REWARDS_CONVERT_DETAIL} of={merchantData}>
      {(content) => (
        <AmountStep
          programme={programmeOf(merchantData, content)}
          own={isGift(member) ? undefined : own}
          keeps={isGift(member) ? merchantNumber : undefined}
          words={{
            inputLabel: translate('productRewards.entry.inputLabel'),
            roundOffMessage: content.conversionRoundOffMessage,
            boxLabel: merchantData.conversionMerchantCurrency,
          }}
          look={{
            ground: content.conversionMerchantBgColor,
            border: content.conversionMerchantBoxBorderColor,
            label: content.conversionMerchantCurrencyTextColor,
            value: content.conversionMerchantValueColor,
            mark: <Logo uri={content.conversionMerchantLogo} />,
          }}
          onContinue={(redeemAmount, convertedMerchantPoints, rate) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_REVIEW, {
              ...member,
              redeemAmount,
              convertedMerchantPoints,
              rate,
            })
          }
        >
          <MerchantNoticeBanner {...content} />
        </AmountStep>
      )}
    </WithContent>
  )
}
