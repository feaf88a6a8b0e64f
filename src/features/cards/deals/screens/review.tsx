import { ListRow, Page, rules, useForm } from '@/core/components'
import { CashIcon, CheckIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_BOOK_A_DEAL_REVIEW,
  ROUTE_CARD_BOOK_A_DEAL_SUCCESS,
  type ROUTE_CARD_CASH_WTHDRAWAL_STEPS,
  ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { usePlanRows } from '../../plans/PlanPieces'
import { useCardTexts } from '../../shared/hooks'
import { backToOpener } from '../../shared/Outcome'
import { type BookADealParams, termsOf, withoutCardNumber } from '../booking'
import { useDestinationParty } from '../ChooseTransferTypeSheet'
import { postBookDeal } from '../state'
import '../texts'

const section = 'creditCards.maintainence.bookDeal'

export function CashWithdrawalSteps({ navigation, route }: ScreenProps<typeof ROUTE_CARD_CASH_WTHDRAWAL_STEPS>) {
  const text = useCardTexts(section)
  return (
    <Page
      title={text('screenTitle')}
      progress={0.25}
      heading={text('cashwithdrawalSteps.stepsTitle')}
      action={{
        label: text('cashwithdrawalSteps.continueCTAButton'),
        onPress: () => navigation.navigate(ROUTE_CARD_BOOK_A_DEAL_REVIEW, route.params),
      }}
    >
      {[CheckIcon, PhoneIcon, CashIcon].map((Drawing, at) => (
        <ListRow
          key={at}
          icon={<Drawing />}
          title={text(`cashwithdrawalSteps.step${at + 1}Info`)}
          text={text(`cashwithdrawalSteps.step${at + 1}Detail`)}
        />
      ))}
    </Page>
  )
}

function useDealSummary(deal: BookADealParams): Summary {
  const text = useCardTexts(section)
  const partyOf = useDestinationParty()
  return {
    amount: deal.dealAmount,
    currency: 'AED',
    caption: text(
      deal.transferType === 'CASH_WITHDRAWAL' ? 'review.youAreWithdrawingLabel' : 'review.youAreSendingLabel',
    ),
    from: describeSource(deal.creditCard),
    to: partyOf(deal),
    rows: usePlanRows(deal.dealAmount, deal.repaymentPeriod, true),
  }
}

export function DealReview({ route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_REVIEW>) {
  const text = useCardTexts(section)
  const deal = route.params.bookADealParams
  const { fullName = '' } = useSession().sessionInfo
  const form = useForm({ agreed: false }, { agreed: rules.required(text('review.mustAgree')) })
  const { sendWithCode } = useOrderWithCode(postBookDeal, {
    errorSection: 'cardDeal',
    lost: { btnText: text('review.seeDeals'), navTo: ROUTE_CARD_YOUR_DEALS },
    onSuccess: (extraData) =>
      finishJourney(ROUTE_CARD_BOOK_A_DEAL_SUCCESS, { bookADealParams: withoutCardNumber(deal), extraData }),
  })
  const benName =
    deal.transferType === 'OTHER_BANK_ACCOUNT'
      ? deal.destinationAccount.accountShortName
      : deal.creditCard.cardHolderName || fullName
  return (
    <ReviewPage
      summary={useDealSummary(deal)}
      footer={<ConsentLine {...form.choice('agreed')} links={{ terms: { tncType: termsOf(deal.repaymentPeriod) } }} />}
      action={{
        onPress: form.submit(() =>
          sendWithCode({ deal, benName }, { header: { progress: 1, headerText: text('screenTitle') } }),
        ),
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

export function DealSuccess({ route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_SUCCESS>) {
  const text = useCardTexts(section)
  const { bookADealParams: deal, extraData } = route.params
  const summary = useDealSummary(deal)
  return (
    <ReceiptPage
      title={text('success.title')}
      text={text(`success.${deal.transferType}`)}
      reference={extraData.referenceNo}
      summary={{ ...summary, rows: summary.rows?.slice(0, 2) }}
      onDone={backToOpener}
      shareable
    />
  )
}
