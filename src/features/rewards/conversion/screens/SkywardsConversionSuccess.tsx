/*
 * Shows the result of a miles conversion, with the miles tile below the title. All wording comes
 * from the successPage texts.
 */
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_ORVANA_SKYWARDS_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Redeemed } from '../../shared/results'
import { ConversionTile } from '../../shared/tiles'
import { isGift } from '../conversions'
import { milesTile } from '../skywards'

const text = textsIn('productRewards.skywards')

export default function SkywardsConversionSuccess({
  route: { params },
}: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_SUCCESS>) {
  // Typing the key by its group lets the compiler reject a name that is not in successPage.
  const textOf = (key: KeyIn<'productRewards.skywards.successPage'>) => text(`successPage.${key}`)
  // An explicit false selects the incomplete wording; a missing flag counts as complete. The
  // complete text joins three descriptions with spaces, and a gift changes its title alone.
  const words =
    params.data.transactionComplete === false
      ? { title: textOf('incompleteTitle'), text: textOf('incompleteDesc') }
      : {
          title: textOf(isGift(params) ? 'giftTitle' : 'title'),
          text: `${textOf('desc1')} ${textOf('desc2')} ${textOf('desc3')}`,
        }
  return (
    <Redeemed data={params.data} button={textOf('doneBtnLabel')} {...words}>
      <ConversionTile {...milesTile(params)} />
    </Redeemed>
  )
}
