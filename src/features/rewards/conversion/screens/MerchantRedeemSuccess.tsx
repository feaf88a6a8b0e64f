/*
 * Shows the result of a merchant conversion, with the credited amount next to the merchant's logo.
 * The wording depends on whether the transaction is complete and whether it was a gift.
 */
import { textsIn, translate } from '@/core/i18n/texts'
import { ROUTE_REWARDS_MERCHANT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FETCH_REWARDS_MERCHANT_REDEEM_SUCCESS, useContent } from '../../shared/content'
import { Redeemed } from '../../shared/results'
import { ConversionTile, Logo } from '../../shared/tiles'
import { isGift } from '../conversions'
import { creditOf } from '../merchant'

const text = textsIn('productRewards.merchantRedeem')

export default function MerchantRedeemSuccess({
  route: { params },
}: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_SUCCESS>) {
  const { data, merchantData } = params
  const content = useContent(FETCH_REWARDS_MERCHANT_REDEEM_SUCCESS, merchantData.id).response
  // The strict comparison means a missing transactionComplete counts as complete; an explicit
  // false selects the incomplete wording. That wording is the same for own and gift conversions.
  // In the complete case the text stays undefined until the CMS content has arrived.
  const words =
    data.transactionComplete === false
      ? { title: text('success.incompleteTitle'), text: text('success.incompleteDesc', { name: merchantData.title }) }
      : { title: text(isGift(params) ? 'success.giftTitle' : 'success.title'), text: content?.successDescription }
  return (
    <Redeemed data={data} button={translate('common.done')} {...words}>
      <ConversionTile left={<Logo uri={merchantData.image} />} {...creditOf(params)} />
    </Redeemed>
  )
}
