import { ListRow, Loaded, Page } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import {
  ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE,
  ROUTE_ORVANA_TO_CARD_REVIEW,
  ROUTE_ORVANA_TO_CARD_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { cards } from '@/features/products/holdings/state'
import { type OnPoints, PointsEntry, PointsSkeleton } from '../../shared/PointsEntry'
import { useShortfall } from '../../shared/useShortfall'
import { cashTerms, fetchOrvanaToCashRate } from '../../state'
import { getFilteredCreditCards } from '../payableCards'

const text = textsIn('productRewards.payToCard')

export default function ConversionDetail({ navigation }: ScreenProps) {
  const rate = useRead(fetchOrvanaToCashRate, cashTerms)
  useShortfall(rate.response, (shortfall) => navigation.replace(ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE, shortfall))
  const listing = useRead(cards)
  const payable = listing.response ? getFilteredCreditCards(listing.response.products?.crd) : undefined
  const [card, setCard] = useSource(payable, { suggested: payable?.[0] })

  const review: OnPoints = (redeemingAmount, convertedCardCash, terms) => {
    if (!card) return
    const { cardNo, encryptedCardNumber } = card
    const selectedCreditCardAccount = { cardNo, encryptedCardNumber, cardDescription: describeSource(card).name }
    navigation.navigate(ROUTE_ORVANA_TO_CARD_REVIEW, {
      conversionDetails: {
        redeemingAmount,
        convertedCardCash,
        currency: terms.currency,
        selectedCreditCardAccount,
      },
      rate: terms,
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
              // Shows the amount owed, not the available credit.
              describe={({ currentBalance }) => ({ amount: currentBalance })}
            />
            <Loaded state={rate} skeleton={<PointsSkeleton />}>
              {(terms) => <PointsEntry autoFocus rate={terms} words={words} onContinue={review} />}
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
