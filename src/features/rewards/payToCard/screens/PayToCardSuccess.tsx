import { InfoMessageRow } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_ORVANA_TO_CARD_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { maskNumber } from '@/core/utils/masks'
import { Emphasised } from '../../shared/Emphasised'
import { Redeemed } from '../../shared/results'
import { cashOf } from '../payToCardTexts'

const text = textsIn('productRewards.payToCard')

export default function PayToCardSuccess({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_CARD_SUCCESS>) {
  const { data, conversionDetails } = route.params
  const say = (key: KeyIn<'productRewards.payToCard.success'>) => text(`success.${key}`)
  const card = maskNumber(conversionDetails.selectedCreditCardAccount.cardNo)
  const isPending = data.transactionComplete === false
  const sentences = isPending
    ? `${say('thankYouDesc1')} <b>${say('thankYouDesc2')}</b> ${say('thankYouDesc3')}`
    : `<b>${cashOf(conversionDetails)}</b> ${say('successDesc1')} <b>\u2066${card}\u2069</b>. ${say('successDesc2')} <b>${say('successDesc3')}</b> ${say('successDesc4')}`
  return (
    <Redeemed data={data} title={say(isPending ? 'thankYouTitle' : 'successTitle')} button={say('backToOverviewBtn')}>
      <Emphasised text={sentences} align="center" />
      <InfoMessageRow infoMessage={say('informationBox')} />
    </Redeemed>
  )
}
