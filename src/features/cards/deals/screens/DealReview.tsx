import { rules, useForm } from '@/core/components'
import { PhoneIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_BOOK_A_DEAL_REVIEW,
  ROUTE_CARD_BOOK_A_DEAL_SUCCESS,
  ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { useOfferedPlan } from '../../plans/useOfferedPlan'
import { termsOf, withoutCardNumber } from '../booking'
import { dealAmount, postBookDeal } from '../state'
import { useDealSummary } from '../useDealSummary'

export default function DealReview({ route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_REVIEW>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const { availableCredit, repaymentPeriod: chosen, ...entered } = route.params.bookADealParams
  const query = { availableCredit, cardNumber: entered.creditCard.encryptedCardNumber }
  const { plan: repaymentPeriod, problem, price } = useOfferedPlan(dealAmount, query, chosen, entered.dealAmount)
  const deal = { ...entered, repaymentPeriod }
  const { fullName = '' } = useSession().sessionInfo
  const form = useForm({ agreed: false }, { agreed: rules.required(text('review.mustAgree')) }, { keeps: false })
  const { sendWithCode } = useOrderWithCode(postBookDeal, {
    errorSection: 'cardDeal',
    lost: {
      btnText: text('review.seeDeals'),
      navTo: ROUTE_CARD_YOUR_DEALS,
      navData: { cardNumber: query.cardNumber },
    },
    onSuccess: (extraData, booked) =>
      finishJourney(ROUTE_CARD_BOOK_A_DEAL_SUCCESS, { bookADealParams: withoutCardNumber(booked.deal), extraData }),
  })
  const benName =
    deal.transferType === 'OTHER_BANK_ACCOUNT'
      ? deal.destinationAccount.accountShortName
      : deal.creditCard.cardHolderName || fullName
  return (
    <ReviewPage
      summary={useDealSummary(deal)}
      problem={problem}
      price={price}
      submit={form.submit}
      footer={<ConsentLine {...form.choice('agreed')} links={{ terms: { tncType: termsOf(repaymentPeriod) } }} />}
      action={{
        onPress: () => sendWithCode({ deal, benName }, { header: { progress: 1, headerText: text('screenTitle') } }),
      }}
    >
      {deal.transferType === 'CASH_WITHDRAWAL' && (
        <BenefitRow
          icon={<PhoneIcon />}
          title={text('review.withdrawalConclusionLabel')}
          text={text('review.withdrawalContactLabel')}
        />
      )}
    </ReviewPage>
  )
}
