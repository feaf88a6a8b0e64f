import { Loaded, Page, PageHeading } from '@/core/components'
import { ClockIcon, StarIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_ONBOARDING_PRODUCT_PAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardIllustration } from '../../shared/pictures'
import type { EligibleCards } from '../application'
import { EligibleCardItem } from '../components/EligibleCardItem'
import { getOBEligibleCards } from '../state'

export default function CardSelection({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const offer = useRead(getOBEligibleCards, undefined, {
    onSuccess: (data) => {
      const [only, another] = data.cards
      if (only && !another && navigation.isFocused())
        navigation.replace(ROUTE_CARD_ONBOARDING_PRODUCT_PAGE, { item: { ...only, data } })
    },
  })
  const why = offer.response?.hasAllCards ? 'errorAllCards' : 'errorNoOffer'
  const empty = {
    title: text(`cardSelection.${why}Title`),
    text: text(`cardSelection.${why}Desc`),
    picture: <CardIllustration sign={offer.response?.hasAllCards ? <StarIcon /> : <ClockIcon />} />,
  }
  const tagOf = ({ journeyType }: EligibleCards) =>
    text(journeyType === 'ETB' ? 'productPage.popularWithUsersTag' : 'productPage.recommendedTag')
  return (
    <Page title={text('title')}>
      <Loaded state={offer} isEmpty={(data) => !data.cards.length} empty={empty}>
        {(data) => (
          <>
            <PageHeading heading={text('cardSelection.heading')} />
            {data.cards.map((card) => (
              <EligibleCardItem
                key={card.variantId}
                item={card}
                tag={card.recommended ? tagOf(data) : undefined}
                onCardSelect={() =>
                  navigation.navigate(ROUTE_CARD_ONBOARDING_PRODUCT_PAGE, { item: { ...card, data } })
                }
              />
            ))}
          </>
        )}
      </Loaded>
    </Page>
  )
}
