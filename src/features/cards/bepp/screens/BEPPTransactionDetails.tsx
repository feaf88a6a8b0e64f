import { useTranslation } from 'react-i18next'
import { Loaded, Page, PageFooter, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { useKept } from '@/core/navigation/answers'
import {
  ROUTE_CARD_BEPP_NOT_ELIGIBLE,
  ROUTE_CARD_BEPP_REPAYMENT_SELECTION,
  ROUTE_CARD_BEPP_REVIEW,
  ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { type DealOption, offeredNow } from '@/features/products/instalments/dealAmounts'
import { PlanField } from '../../plans/components/PlanPieces'
import { CardItem } from '../../shared/CardItems'
import { beppEnquiry, canBeConverted } from '../state'

const longestFirst = (plans: readonly DealOption[]) => [...plans].sort((one, other) => other.tenure - one.tenure)

export default function BEPPTransactionDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BEPP_TRANSACTION_DETAILS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const { creditCard } = route.params
  const cardNumber = creditCard.encryptedCardNumber ?? ''
  const offer = useRead(
    beppEnquiry,
    { cardNumber },
    {
      onSuccess: (answer) =>
        navigation.isFocused() &&
        !canBeConverted(creditCard, answer) &&
        navigation.replace(ROUTE_CARD_BEPP_NOT_ELIGIBLE),
    },
  )
  const limits = { currency: 'AED', max: offer.response?.maximumEligibleAmount }
  const form = useForm({ beppAmount: '' }, { beppAmount: validAmount(limits) }, { keeps: cardNumber })
  const { beppAmount } = form.values
  const plans = longestFirst(offer.response?.deals ?? [])
  const [picked, onRepaySelect] = useKept<DealOption>(cardNumber, 'plan')
  const repaymentItem = offeredNow(plans, picked) ?? plans[0]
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
            <PageFooter action={{ label: t('common.continue'), onPress: review }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}
