import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, ListRow, Page, SkeletonRows } from '@/core/components'
import { HeartIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE,
  ROUTE_CARD_CANCELLATION_REASONS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { maskNumber } from '@/core/utils/masks'
import { getIcon } from '../../content/getIcon'
import { useCardBenefits } from '../../content/useCardContent'
import { CardIllustration } from '../../shared/pictures'
import { cardCancellationInquiry } from '../state'

/** Shows what the customer would lose, and then checks whether the card can be cancelled. */
export default function CardCancellationEntrypoint({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CANCELLATION_ENTRYPOINT>) {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  const card = route.params.productDetails
  const encryptedCardNumber = card.encryptedCardNumber ?? ''
  const { send, waiting } = useLazyRead(cardCancellationInquiry, {
    onSuccess: ({ outstandingBalance = 0, reasons = [] }) => {
      if (outstandingBalance > 0)
        navigation.navigate(ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE, { card, outstandingBalance })
      else if (reasons.length) navigation.navigate(ROUTE_CARD_CANCELLATION_REASONS, { encryptedCardNumber, reasons })
      else errorFloatingMessage(dispatch, text('reasons.notLoaded'), true)
    },
  })
  return (
    <Page
      title={text('screenTitle')}
      picture={<CardIllustration sign={<HeartIcon />} />}
      heading={text('heading')}
      intro={text('subHeading', { card: maskNumber(card.cardNo) })}
      secondary={{ label: text('proceed'), onPress: () => send({ cardNumber: encryptedCardNumber }), loading: waiting }}
      action={{ label: text('keep'), onPress: () => navigation.goBack() }}
    >
      <CardBenefitsPreview productCode={card.assetCode} />
    </Page>
  )
}

function CardBenefitsPreview({ productCode }: { productCode?: string }) {
  const { cardBenefits, loading } = useCardBenefits(productCode)
  if (loading) return <SkeletonRows count={2} />
  return (
    <View>
      {cardBenefits.slice(0, 2).map(({ icon, title, subTitle }) => (
        <ListRow key={title} icon={getIcon(icon)} title={title} text={subTitle} />
      ))}
    </View>
  )
}
