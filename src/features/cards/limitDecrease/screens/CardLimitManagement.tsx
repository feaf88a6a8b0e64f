import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, PageFooter, Permission, SkeletonRows, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { AmountField } from '@/core/journey/AmountField'
import { ReviewList } from '@/core/journey/ReviewList'
import { validAmount } from '@/core/journey/amountRules'
import {
  ROUTE_CARD_LIMIT_DECREASE,
  ROUTE_CARD_LIMIT_DECREASE_REVIEW,
  ROUTE_SERVICE_REQUEST_SCREEN,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useRead } from '@/core/state/useRead'
import { CardChoice, CardItem } from '../../shared/CardItems'
import { aed, type AnyCard, isActivePrimary } from '../../shared/card'
import { useOwnCards, useViewedCard } from '../../shared/hooks'
import { decreaseCardLimitEnquiry, type LimitRange } from '../state'

const STEP = 100

/** The highest multiple of the step below this limit. */
const stepBelow = (limit: number) => Math.ceil(limit / STEP) * STEP - STEP

export default function CardLimitManagement({ navigation, route }: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE>) {
  const text = useSegmentTexts('productCreditCard.creditCards.decreaseLimit')
  const viewed = useViewedCard()
  const card = route.params.hideCardSelection ? viewed : route.params.card
  const { state, creditCards } = useOwnCards({ skip: Boolean(card) })
  const { encryptedCardNumber: cardNumber = '', totalCreditLimit } = card ?? {}
  const range = useRead(decreaseCardLimitEnquiry, { cardNumber, totalCreditLimit }, { skip: !card })
  if (!card)
    return (
      <CardChoice
        title={text('title')}
        state={state}
        items={creditCards.filter(isActivePrimary)}
        onChoose={(chosen) => navigation.push(ROUTE_CARD_LIMIT_DECREASE, { card: chosen })}
      />
    )
  return (
    <Page title={text('title')}>
      <CardItem item={card} />
      <Loaded
        state={range}
        isEmpty={({ currentLimit, minimumLimit = 0 }) => minimumLimit > stepBelow(currentLimit)}
        empty={{ title: text('lowestTitle'), text: text('lowestDesc') }}
        skeleton={<SkeletonRows count={2} rowHeight={90} />}
      >
        {(known) => <NewLimit card={card} {...known} />}
      </Loaded>
      <Permission restrictKeys={[ActionKeys.SERVICE_REQUEST_CREATE]}>
        <ListRow
          title={text('higherTitle')}
          text={text('higherDesc')}
          onPress={() => navigation.navigate(ROUTE_SERVICE_REQUEST_SCREEN)}
        />
      </Permission>
    </Page>
  )
}

function NewLimit({ card, currentLimit, minimumLimit }: LimitRange & { card: AnyCard }) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.decreaseLimit')
  const navigation = useNavigation()
  const limits = {
    currency: 'AED',
    min: Math.ceil(Number(minimumLimit) / STEP) * STEP,
    max: stepBelow(currentLimit),
    multipleOf: STEP,
  }
  const form = useForm({ limit: '' }, { limit: validAmount(limits) }, { keeps: card.encryptedCardNumber })
  const review = form.submit(({ limit }) =>
    navigation.navigate(ROUTE_CARD_LIMIT_DECREASE_REVIEW, {
      decreaseLimitParams: { card, currentLimit, newLimit: Number(limit) },
    }),
  )
  return (
    <>
      <ReviewList rows={[{ label: text('currentLimitLabel'), value: aed(currentLimit) }]} />
      <AmountField label={text('newCreditLimitLabel')} {...limits} {...form.text('limit')} />
      <PageFooter action={{ label: t('common.continue'), onPress: review }} />
    </>
  )
}
