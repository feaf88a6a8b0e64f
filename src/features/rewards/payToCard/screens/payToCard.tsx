import { ICON_SIZE, Icon, InfoMessageRow, ListRow, Loaded, Page, Section } from '@/core/components'
import { CardIcon, CashIcon, DocumentIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource, useSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_TO_CARD_FAIL,
  ROUTE_ORVANA_TO_CARD_REVIEW,
  ROUTE_ORVANA_TO_CARD_SUCCESS,
  ROUTE_ORVANA_TO_CARD_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { maskNumber } from '@/core/utils/masks'
import { cards } from '@/features/products/holdings/state'
import { Emphasised } from '../../components/Emphasised'
import { PointsEntry } from '../../components/PointsEntry'
import { NotRedeemed, Redeemed, lookInStatement } from '../../components/results'
import { Conversion, ConversionTile } from '../../components/tiles'
import { CASH_CONVERSION, fetchOrvanaToCashRate, postOrvanaToCashRedeem } from '../../state'
import '../../texts'
import { getFilteredCreditCards } from '../payableCards'
import type { ConversionDetails } from '../routes'

const text = textsIn('productRewards.payToCard')

const cashOf = ({ convertedCardCash, currency = 'AED' }: ConversionDetails) =>
  getCurrencyFormattedString(convertedCardCash, currency)

export function ConversionDetail({ navigation }: ScreenProps) {
  const rate = useRead(fetchOrvanaToCashRate, { conversionType: CASH_CONVERSION })
  const listing = useRead(cards)
  const payable = listing.response ? getFilteredCreditCards(listing.response.products?.crd) : undefined
  const [card, setCard] = useSource(payable, { suggested: payable?.[0] })

  const review = (redeemingAmount: number, convertedCardCash: number) => {
    if (!card) return
    const { cardNo, encryptedCardNumber } = card
    const selectedCreditCardAccount = { cardNo, encryptedCardNumber, cardDescription: describeSource(card).name }
    navigation.navigate(ROUTE_ORVANA_TO_CARD_REVIEW, {
      conversionDetails: {
        redeemingAmount,
        convertedCardCash,
        currency: rate.response?.currency,
        selectedCreditCardAccount,
      },
    })
  }
  const words = {
    inputLabel: text('conversion.orvanaPointInputPlaceholder'),
    roundOffMessage: text('conversion.roundOffMessage'),
    boxLabel: text('conversion.amountConversionLabel'),
  }

  return (
    <Page title={text('conversion.title')}>
      <Loaded
        state={{ ...listing, response: payable }}
        empty={{ title: text('conversion.noCard'), text: text('conversion.noCardDesc') }}
      >
        {(sources) => (
          <>
            <SourcePicker
              label={text('conversion.cardLabel')}
              state={listing}
              sources={sources}
              value={card}
              onChange={setCard}
            />
            <Loaded state={rate}>
              {(terms) => (
                <PointsEntry autoFocus rate={{ currency: 'AED', ...terms }} words={words} onContinue={review} />
              )}
            </Loaded>
            <ListRow
              icon={<DocumentIcon />}
              title={translate('productRewards.orvanaTnc.pageTitle')}
              onPress={() => navigation.navigate(ROUTE_ORVANA_TO_CARD_TNC)}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}

export function Review({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_CARD_REVIEW>) {
  const { conversionDetails } = route.params
  const { redeemingAmount, selectedCreditCardAccount: card } = conversionDetails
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
      <InfoMessageRow infoMessage={text('review.informationBox')} />
    </ReviewPage>
  )
}

export function Success({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_CARD_SUCCESS>) {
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

export const Fail = () => (
  <NotRedeemed
    canRetry
    title={text('fail.title')}
    text={text('fail.subTitle')}
    button={text('fail.backToRewardsBtn')}
  />
)
