import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Loaded, Page, PageFooter, PageHeading } from '@/core/components'
import { ClockIcon, SparklesIcon, StarIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS,
  ROUTE_CARD_ONBOARDING_ETB_WELCOME,
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD,
  ROUTE_CARD_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { CardProductView } from '../../content/CardProductView'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'
import { useCardTexts } from '../../shared/hooks'
import { Bullets } from '../../shared/lists'
import { CardIllustration } from '../../shared/pictures'
import { afterEligibility } from '../afterEligibility'
import {
  type Application,
  type EligibleCard,
  type EligibleCards,
  hasOption,
  numberOfStepsOf,
  type ProductItem,
} from '../application'
import { EligibleCardItem } from '../components/EligibleCardItem'
import { getOBEligibleCards, postNextCardEligibility } from '../state'
import '../texts'

export function CardSelection({ navigation }: ScreenProps) {
  const text = useCardTexts('cardOnboarding')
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

const eventParamsOf = ({ cardName, data }: ProductItem, content: CardCmsRecord) =>
  Object.entries({
    totalCards: String(data.cards.length),
    journeyType: data.journeyType ?? 'ETP',
    cardType: hasOption(content, 'DIGITAL_CARD') ? 'DIGITAL' : 'PHYSICAL',
    minimumSalary: content.minSalaryRequired ?? '',
    entryPoint: 'Dashboard',
    productVariant: cardName,
    recommendedCard: data.cards[0]?.cardName ?? '',
    digitalCardOpted: '',
    appRefId: '',
  }).map(([key, value]) => ({ key, value }))

export function CardProductPage({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_PRODUCT_PAGE>) {
  const text = useCardTexts('cardOnboarding')
  const { addEventParams } = useJourneyAnalytics()
  const { item: productItem, onApply } = route.params
  const content = useCardContent('variantId', productItem.variantId)
  const report = useEffectEvent(() => content.response && addEventParams(eventParamsOf(productItem, content.response)))
  const productCode = content.response?.productCode
  useEffect(() => {
    if (productCode) report()
  }, [productCode])

  const begin = (cardData: CardCmsRecord) => {
    const application = { productItem, cardData, numberOfSteps: numberOfStepsOf(cardData) }
    if (productItem.data.journeyType === 'ETB') navigation.navigate(ROUTE_CARD_ONBOARDING_ETB_WELCOME, application)
    else navigation.navigate(firstStepOf(application), application)
  }
  const apply = (cardData: CardCmsRecord) =>
    onApply
      ? onApply(cardData)
      : navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, { cardData, onKFSAgree: () => begin(cardData) })
  return (
    <Page title={text('title')}>
      <Loaded state={content}>
        {(cardData) => (
          <>
            <CardProductView card={cardData} />
            <PageFooter action={{ label: text('cardSelection.applyCardBtn'), onPress: () => apply(cardData) }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}

const firstStepOf = ({ cardData }: Application) =>
  hasOption(cardData, 'RODE_ID') ? ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS : ROUTE_CARD_ONBOARDING_EID_UPLOAD

export function EtbWelcome({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_ETB_WELCOME>) {
  const { t } = useTranslation()
  const text = useCardTexts('cardOnboarding')
  return (
    <Page
      title={text('title')}
      picture={<CardIllustration sign={<SparklesIcon />} />}
      heading={text('welcome.heading')}
      intro={text('welcome.intro')}
      action={{ label: t('kit.continue'), onPress: () => navigation.navigate(firstStepOf(route.params), route.params) }}
    >
      <Bullets lines={[text('welcome.id'), text('welcome.employer'), text('welcome.account')]} />
    </Page>
  )
}

/** The salary doesn't reach the chosen card, and does reach these. */
export function NextBestCard({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD>) {
  const text = useCardTexts('cardOnboarding')
  const { nextBestCards, ...application } = route.params
  const { send, waiting } = useAsk(postNextCardEligibility)
  const { addEventParams } = useJourneyAnalytics()
  const itemOf = (card: EligibleCard) => ({ ...card, data: application.productItem.data })
  const take = async (card: EligibleCard, cardData: CardCmsRecord) => {
    addEventParams(eventParamsOf(itemOf(card), cardData))
    // The key facts close, so that the customer sees the check under way.
    navigation.popTo(ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD, route.params)
    const checked = await send({ appRefId: application.appRefId, variantId: card.variantId })
    if (checked.ok)
      afterEligibility(
        {
          ...application,
          productItem: itemOf(card),
          cardData,
          numberOfSteps: numberOfStepsOf(cardData),
          sendToRode: application.sendToRode && hasOption(cardData, 'RODE_ID'),
        },
        checked.response,
      )
  }
  const apply = (card: EligibleCard, cardData: CardCmsRecord) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS, { cardData, onKFSAgree: () => take(card, cardData) })
  return (
    <Page
      title={text('title')}
      heading={text('nextBest.heading')}
      intro={text('nextBest.intro', { card: application.cardData.title })}
    >
      {nextBestCards.map((card) => (
        <EligibleCardItem
          key={card.variantId}
          item={card}
          nextBestCard={{ onPressApplyCard: (cardData) => apply(card, cardData), waiting }}
          onCardSelect={() =>
            navigation.push(ROUTE_CARD_ONBOARDING_PRODUCT_PAGE, {
              item: itemOf(card),
              onApply: (cardData) => apply(card, cardData),
            })
          }
        />
      ))}
    </Page>
  )
}
