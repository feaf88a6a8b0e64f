import { InfoMessageRow } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_ORVANA_TO_CARD_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { maskNumber } from '@/core/utils/masks'
import { fetchSupLimit } from '@/features/cards/control/state'
import { CardDue } from '@/features/products/cards/components/CardDue'
import { Emphasised } from '../../shared/Emphasised'
import { Redeemed } from '../../shared/results'
import { cashOf } from '../payToCardTexts'

const text = textsIn('productRewards.payToCard')

export default function PayToCardSuccess({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_CARD_SUCCESS>) {
  const { data, conversionDetails } = route.params
  const textOf = (key: KeyIn<'productRewards.payToCard.success'>) => text(`success.${key}`)
  const { cardNo, encryptedCardNumber = '' } = conversionDetails.selectedCreditCardAccount
  const card = maskNumber(cardNo)
  const isPending = data.transactionComplete === false
  const due = useRead(fetchSupLimit, { cardNumber: encryptedCardNumber }, { skip: isPending }).response
  const sentences = isPending
    ? `${textOf('thankYouDesc1')} <b>${textOf('thankYouDesc2')}</b> ${textOf('thankYouDesc3')}`
    : `<b>${cashOf(conversionDetails)}</b> ${textOf('successDesc1')} <b>\u2066${card}\u2069</b>. ${textOf('successDesc2')} <b>${textOf('successDesc3')}</b> ${textOf('successDesc4')}`
  return (
    <Redeemed
      data={data}
      title={textOf(isPending ? 'thankYouTitle' : 'successTitle')}
      button={textOf('backToOverviewBtn')}
    >
      <Emphasised text={sentences} align="center" />
      {due?.minimumPaymentDue !== undefined ? (
        <CardDue card={due} />
      ) : (
        <InfoMessageRow infoMessage={textOf('informationBox')} />
      )}
    </Redeemed>
  )
}
