import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Loaded, Page, PageFooter, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_LIMIT_DECREASE,
  ROUTE_CARD_LIMIT_DECREASE_FAIL,
  ROUTE_CARD_LIMIT_DECREASE_REVIEW,
  ROUTE_CARD_LIMIT_DECREASE_SUCCESS,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { aed, type AnyCard, isActivePrimary } from '../shared/card'
import { CardChoice, CardItem } from '../shared/CardItems'
import { useCardTexts, useOwnCards, useViewedCard } from '../shared/hooks'
import { Done, Failed } from '../shared/Outcome'
import { decreaseCardLimitChange, decreaseCardLimitEnquiry, type LimitRange } from './state'
import './texts'

const section = 'creditCards.decreaseLimit'
const STEP = 100

/** The highest limit, in whole steps, that is lower than this one. */
const stepBelow = (limit: number) => Math.ceil(limit / STEP) * STEP - STEP

export function CardLimitManagement({ navigation, route }: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE>) {
  const text = useCardTexts(section)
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
      >
        {(known) => <NewLimit card={card} {...known} />}
      </Loaded>
    </Page>
  )
}

function NewLimit({ card, currentLimit, minimumLimit }: LimitRange & { card: AnyCard }) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const navigation = useNavigation()
  const limits = {
    currency: 'AED',
    min: minimumLimit,
    max: stepBelow(currentLimit),
    multipleOf: STEP,
  }
  const form = useForm({ limit: '' }, { limit: validAmount(limits) })
  const review = form.submit(({ limit }) =>
    navigation.navigate(ROUTE_CARD_LIMIT_DECREASE_REVIEW, {
      decreaseLimitParams: { card, currentLimit, newLimit: Number(limit) },
    }),
  )
  return (
    <>
      <ReviewList rows={[{ label: text('currentLimitLabel'), value: aed(currentLimit) }]} />
      <AmountField label={text('newCreditLimitLabel')} {...limits} {...form.text('limit')} />
      <PageFooter action={{ label: t('kit.continue'), onPress: review }} />
    </>
  )
}

export function LimitDecreaseReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE_REVIEW>) {
  const text = useCardTexts(section)
  const { card, currentLimit, newLimit } = route.params.decreaseLimitParams
  const { send, waiting } = useOrder(decreaseCardLimitChange, {
    onSuccess: () => finishJourney(ROUTE_CARD_LIMIT_DECREASE_SUCCESS, route.params),
    onError: () => navigation.navigate(ROUTE_CARD_LIMIT_DECREASE_FAIL),
  })
  const { name, identifier } = describeSource(card)
  const rows = [
    { label: text('card'), value: name, note: identifier },
    { label: text('currentLimitLabel'), value: aed(currentLimit) },
  ]
  return (
    <ReviewPage
      summary={{ amount: newLimit, currency: 'AED', caption: text('newCreditLimitLabel'), rows }}
      action={{ onPress: () => send({ cardNumber: card.encryptedCardNumber, newLimit }), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('note')} />
    </ReviewPage>
  )
}

export function LimitDecreaseSuccess({ route }: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE_SUCCESS>) {
  const text = useCardTexts(section)
  return (
    <Done title={text('sucessTitle')} action={{ label: text('doneBtn'), onPress: backToDashboard }}>
      <ReviewList
        rows={[
          { label: text('newCreditLimitLabel'), value: aed(route.params.decreaseLimitParams.newLimit), strong: true },
        ]}
      />
    </Done>
  )
}

export function LimitDecreaseFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      variant="error"
      title={text('errorTitle')}
      text={text('errorDesc')}
      secondary={{ label: text('doneBtn'), onPress: backToDashboard }}
      action={{ label: text('tryAgainBtn'), onPress: () => navigation.navigate(ROUTE_CARD_LIMIT_DECREASE) }}
    />
  )
}
