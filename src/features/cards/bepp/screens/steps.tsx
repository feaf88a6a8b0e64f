import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded, Page, PageFooter, rules, useForm, useUserSegment } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_BEPP_BOOK_FAIL,
  ROUTE_CARD_BEPP_BOOKING_SUCCESS,
  ROUTE_CARD_BEPP_NOT_ELIGIBLE,
  ROUTE_CARD_BEPP_REPAYMENT_SELECTION,
  ROUTE_CARD_BEPP_REVIEW,
  ROUTE_CARD_BEPP_TNC,
  ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { isIslamic } from '@/core/utils/segments'
import type { DealOption } from '@/features/products/instalments/dealAmounts'
import { PlanField, PlanListPage, usePlanRows } from '../../plans/PlanPieces'
import { isActivePrimary } from '../../shared/card'
import { CardChoice, CardItem } from '../../shared/CardItems'
import { useCardTexts, useOwnCards, useViewedCard } from '../../shared/hooks'
import { beppBooking, beppEnquiry, canBeConverted, LEAST_TO_CONVERT } from '../state'
import '../texts'

const section = 'creditCards.bepp'

export function BEPPCardSelection({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  const { state, creditCards } = useOwnCards()
  return (
    <CardChoice
      title={text('journeyTitle')}
      state={state}
      items={creditCards.filter(isActivePrimary)}
      onChoose={(creditCard) => navigation.navigate(ROUTE_CARD_BEPP_TRANSACTION_DETAILS, { creditCard })}
    />
  )
}

const longestFirst = (plans: readonly DealOption[]) => [...plans].sort((one, other) => other.tenure - one.tenure)

export function BEPPTransactionDetails({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BEPP_TRANSACTION_DETAILS>) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const viewed = useViewedCard()
  const creditCard = route.params.creditCard ?? viewed ?? {}
  const offer = useRead(
    beppEnquiry,
    { cardNumber: creditCard.encryptedCardNumber ?? '' },
    {
      onSuccess: (answer) =>
        navigation.isFocused() &&
        !canBeConverted(creditCard, answer) &&
        navigation.replace(ROUTE_CARD_BEPP_NOT_ELIGIBLE),
    },
  )
  const limits = { currency: 'AED', min: LEAST_TO_CONVERT, max: offer.response?.maximumEligibleAmount }
  const form = useForm({ beppAmount: '' }, { beppAmount: validAmount(limits) })
  const { beppAmount } = form.values
  const plans = longestFirst(offer.response?.deals ?? [])
  const [repaymentItem = plans[0], onRepaySelect] = useState<DealOption>()
  const review = form.submit(
    () =>
      repaymentItem &&
      navigation.navigate(ROUTE_CARD_BEPP_REVIEW, { beppParams: { beppAmount, repaymentItem, creditCard } }),
  )
  return (
    <Page title={text('journeyTitle')}>
      <CardItem item={creditCard} />
      <Loaded state={offer}>
        {() => (
          <>
            <AmountField label={text('amountLabel')} {...limits} {...form.text('beppAmount')} />
            <PlanField
              amount={beppAmount}
              plan={repaymentItem}
              onSelect={() =>
                navigation.navigate(ROUTE_CARD_BEPP_REPAYMENT_SELECTION, {
                  beppAmount,
                  repaymentPeriod: plans,
                  onRepaySelect,
                })
              }
            />
            <PageFooter action={{ label: t('kit.continue'), onPress: review }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}

export function BEPPRepaymentSelection({ route }: ScreenProps<typeof ROUTE_CARD_BEPP_REPAYMENT_SELECTION>) {
  return <PlanListPage {...route.params} amount={route.params.beppAmount} />
}

export function BEPPReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BEPP_REVIEW>) {
  const text = useCardTexts(section)
  const { beppParams } = route.params
  const { beppAmount, repaymentItem, creditCard } = beppParams
  const rows = usePlanRows(beppAmount, repaymentItem, true)
  const form = useForm({ agreed: false }, { agreed: rules.required(text('mustAgree')) })
  const { send, waiting } = useOrder(beppBooking, {
    onSuccess: ({ referenceNo }) => finishJourney(ROUTE_CARD_BEPP_BOOKING_SUCCESS, { beppParams, referenceNo }),
    onError: () => navigation.navigate(ROUTE_CARD_BEPP_BOOK_FAIL),
  })
  const { name, identifier } = describeSource(creditCard)
  return (
    <ReviewPage
      summary={{
        amount: beppAmount,
        currency: 'AED',
        caption: text('youAreConvertingTitle'),
        rows: [...rows, { label: text('card'), value: name, note: identifier }],
      }}
      footer={
        <ConsentLine {...form.choice('agreed')} links={{ terms: () => navigation.navigate(ROUTE_CARD_BEPP_TNC) }} />
      }
      action={{ onPress: form.submit(() => send(beppParams)), loading: waiting }}
    />
  )
}

export function BEPPTnc() {
  const text = useCardTexts(section)
  const hasProfit = isIslamic(useUserSegment().userSegments)
  return (
    <Page title={text('terms2')} isTextOnly>
      <TNCViewer
        isLoaderRequired
        tncType={hasProfit ? 'cards-balance-conversion-islamic' : 'cards-balance-conversion'}
      />
    </Page>
  )
}
