import { Icon, ICON_SIZE, InfoMessageRow, Section, Touchable } from '@/core/components'
import { CardIcon, CashIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_TO_CARD_FAIL,
  ROUTE_ORVANA_TO_CARD_REVIEW,
  ROUTE_ORVANA_TO_CARD_SUCCESS,
  ROUTE_ORVANA_TO_CARD_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { Emphasised } from '../../shared/Emphasised'
import { lookInStatement } from '../../shared/results'
import { Conversion, ConversionTile } from '../../shared/tiles'
import { useWorth } from '../../shared/useWorth'
import { CASH_CONVERSION, cashTerms, fetchOrvanaToCashRate, postOrvanaToCashRedeem } from '../../state'
import { cashOf } from '../payToCardTexts'

const text = textsIn('productRewards.payToCard')

export default function PayToCardReview({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_CARD_REVIEW>) {
  const { conversionDetails: entered, rate } = route.params
  const { redeemingAmount, selectedCreditCardAccount: card } = entered
  const worth = useWorth(fetchOrvanaToCashRate, cashTerms, redeemingAmount, rate)
  const conversionDetails = { ...entered, convertedCardCash: worth.converted }
  const { send, waiting } = useOrder(postOrvanaToCashRedeem, {
    onSuccess: (data) => finishJourney(ROUTE_ORVANA_TO_CARD_SUCCESS, { data, conversionDetails }),
    onError: () => navigation.navigate(ROUTE_ORVANA_TO_CARD_FAIL),
    lost: lookInStatement(),
  })
  const redeem = () =>
    send({ pointsToRedeem: redeemingAmount, cardNumber: card.encryptedCardNumber, conversionType: CASH_CONVERSION })
  return (
    <ReviewPage
      summary={{}}
      title={text('review.title')}
      heading={text('review.inConclusionTitle')}
      problem={worth.problem}
      price={worth.price}
      action={{ label: text('review.agreeBtn'), onPress: redeem, loading: waiting }}
    >
      <Conversion
        points={redeemingAmount}
        label={text('review.orvanaPointsLabel')}
        to={{
          left: (
            <Icon chip size={ICON_SIZE.L}>
              <CashIcon />
            </Icon>
          ),
          title: cashOf(conversionDetails),
          desc: text('review.redeemedLabel'),
        }}
      />
      <Section title={text('review.forPayingCard')}>
        <ConversionTile
          left={
            <Icon chip size={ICON_SIZE.L}>
              <CardIcon />
            </Icon>
          }
          title={card.cardDescription}
          desc={`${text('review.cardNumberLabel')}${card.cardNo}`}
        />
      </Section>
      <Touchable role="link" onPress={() => navigation.navigate(ROUTE_ORVANA_TO_CARD_TNC)}>
        <InfoMessageRow infoMessage={<Emphasised text={text('review.informationBox')} />} />
      </Touchable>
    </ReviewPage>
  )
}
