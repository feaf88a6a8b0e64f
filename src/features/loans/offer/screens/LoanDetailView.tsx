import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { loansAnalyticsParams } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { errorFloatingMessage, InfoMessageRow, ListRow, rules, Section, useForm } from '@/core/components'
import { ScaleIcon, TasksIcon } from '@/core/components/icons/drawings'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_AFFORDABILITY_ASSESSMENT,
  ROUTE_LOANS_CONFIGURE_OFFER,
  ROUTE_LOANS_CONFIRMATION,
  ROUTE_LOANS_GENERIC_LANDING,
  ROUTE_LOANS_GENERIC_SUCCESS,
  ROUTE_LOANS_KEYFACTSHEET,
  ROUTE_LOANS_LOAN_DETAIL,
  ROUTE_LOANS_LOAN_SCHEDULE,
  ROUTE_LOANS_OZA_CONFIRMATION,
  ROUTE_LOANS_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type ApiFailure, isRefusal } from '@/core/state/requestState'
import { unreported, useLazyRead, useOrder } from '@/core/state/useOrder'
import { aed, formatCurrency } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { refusalText, reject, useIsNewcomer, useLookAtLanding } from '../../shared/journey'
import { DISCLAIMER_TYPE, isShortTerm } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { calculateLoan } from '../calculateLoan'
import { breakdownRows, percent } from '../components/figures'
import { useDisclaimer } from '../disclaimer'
import { applyForLoan, getPromoBasedOffer, issueLoan } from '../state'
import type { Issuance, Offer } from '../types'

const params = loansAnalyticsParams
/** Refusals that end the application, because no figures would be accepted any more. */
const ENDINGS = ['OFFER_EXPIRED', 'NO_APPLICATION']

export default function LoanDetailView({
  navigation,
  route,
  offer,
}: ScreenProps<typeof ROUTE_LOANS_LOAN_DETAIL> & { offer: Offer }) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const isNewcomer = useIsNewcomer()
  const lookAtLanding = useLookAtLanding()
  const [isApplied, setIsApplied] = useState(false)
  const { addEventParams } = useJourneyAnalytics()
  const { choice, onPromotion } = route.params
  const loan = calculateLoan(offer, choice)
  const { approxEMI, currentMonthlyPayment, ammountLeftForExpenditure, loanSchedule, totalLoanAmountIncludingFees } =
    loan
  const { disclaimerText, requiredDocuments } = useDisclaimer(offer, choice.amount, DISCLAIMER_TYPE.OFFER)
  const afterwards = useDisclaimer(offer, choice.amount, DISCLAIMER_TYPE.CONFIRMATION)
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) }, { keeps: false })
  const types = { productType: offer.productType, segment: offer.segment }
  const isShort = isShortTerm(offer.journeyType)

  function showResult(issuance: Issuance) {
    const { accountNumber = offer.accountNumber } = issuance
    // New applicants receive the money later, when they have an account.
    if (isNewcomer) return finishJourney(ROUTE_LOANS_GENERIC_LANDING)
    if (offer.uaeftsFlag)
      return finishJourney(ROUTE_LOANS_GENERIC_SUCCESS, {
        heading: lt('confirmationScreen.uaefts.title'),
        message: lt('confirmationScreen.uaefts.description'),
        p1: afterwards.disclaimerText,
        variant: 'inProgress',
        showFeedback: true,
      })
    if (isShort)
      return finishJourney(ROUTE_LOANS_OZA_CONFIRMATION, {
        data: { loanAmount: formatCurrency(loan.balanceAmount, 'AED'), currentAccount: accountNumber },
      })
    const { balanceAmount, startDate } = loan
    finishJourney(ROUTE_LOANS_CONFIRMATION, {
      ...issuance,
      ...{ accountNumber, balanceAmount, approxEMI, startDate, comments: afterwards.comments },
    })
  }
  const renewing = useLazyRead(getPromoBasedOffer, unreported)
  async function renewPromotion() {
    const { promoCode } = choice.promotion ?? {}
    if (!onPromotion || !promoCode) return
    const renewed = await renewing.send(promoCode)
    if (renewed.ok) onPromotion({ ...renewed.response, promoCode })
    else if (isRefusal(renewed.error)) onPromotion(null)
  }
  async function showRefusal(error: ApiFailure) {
    const [heading, reason] = [lt('loanDetail.notIssued'), refusalText(lt, error)]
    if (ENDINGS.includes(error.errorCode ?? '')) reject({ heading, p1: reason })
    else {
      // The same figures would be refused again, so the customer goes back to a new offer.
      if (!error.isLost) {
        await renewPromotion()
        navigation.navigate(ROUTE_LOANS_CONFIGURE_OFFER)
      }
      errorFloatingMessage(dispatch, `${heading}. ${reason}`, true)
    }
  }
  const issuing = useOrder(issueLoan, {
    onSuccess: showResult,
    onError: showRefusal,
    onLost: (_, { tell }) => (isNewcomer ? lookAtLanding() : tell()),
  })
  // Applying moves no money, so a lost application is handled like a refusal. Only the issuance moves money.
  const applying = useOrder(applyForLoan, {
    onSuccess: () => {
      setIsApplied(true)
      issuing.send()
    },
    onError: showRefusal,
    onLost: showRefusal,
  })

  const apply = form.submit(() => {
    // An accepted application isn't sent again. Its figures can't change on this screen.
    if (isApplied) return void issuing.send()
    const promocode = choice.promotion?.promoCode
    addEventParams([
      { key: params.SELECTED_TENOR, value: loan.tenor },
      { key: params.PROMO_CODE, value: promocode ?? '' },
      { key: params.SELECTED_LOAN_AMOUNT, value: loan.loanAmount },
      { key: params.TOTAL_LOAN_AMOUNT_INC_FEES, value: totalLoanAmountIncludingFees },
      { key: params.MAX_ELIGIBILITY, value: loan.maxEligibility },
      { key: params.MAX_ELIGIBILITY_CAP, value: loan.maxEligilibiltyBasedOnCap },
      { key: params.MAX_ELIGIBILITY_DSR, value: loan.maxEligilibiltyBasedOnDSR },
      { key: params.INTEREST_RATE, value: loan.interestRate },
    ])
    applying.send({
      agencyFee: loan.agencyFee,
      incrementalLoanAmount: totalLoanAmountIncludingFees - (offer.currentLoanOutstanding ?? 0),
      firstInstalmentDate: loan.startDate,
      insuranceFee: 0,
      maxEligibility: loan.maxEligibility,
      minEligibility: loan.minEligibility,
      monthlyInstallment: approxEMI,
      processingFee: loan.totalFee - loan.agencyFee,
      selectedTenor: loan.tenor,
      totalAmountPayable: loan.totalAmountPayable,
      totalLoanAmountIncludingFees,
      requiredDocuments,
      flatRate: loan.flatRate,
      promocode,
      debtBeingSettled: offer.debtBeingSettled ?? 0,
    })
  })

  const rows = [
    ...breakdownRows(lt, offer, loan),
    { label: lt('loanDetail.tenor'), value: lt('common.months', { count: loan.tenor }), onEdit: navigation.goBack },
    {
      label: lt('configureLoanOffer.interestRate'),
      value: percent(loan.interestRate),
      note: lt('loanDetail.flatRate', { rate: percent(loan.flatRate) }),
    },
    { label: lt('configureLoanOffer.myfirstEMIDate'), value: getFormattedDate(loan.startDate) },
    { label: lt('loanDetail.account'), value: offer.accountNumber },
    { label: lt('labels.promoCode'), value: choice.promotion?.promoCode },
    { label: lt('loanDetail.totalPayable'), value: aed(loan.totalAmountPayable), strong: true },
  ]
  const links = {
    terms: () => navigation.navigate(ROUTE_LOANS_TNC, { types }),
    kfs: () => navigation.navigate(ROUTE_LOANS_KEYFACTSHEET, { types }),
  }
  return (
    <ReviewPage
      title={lt('loanDetail.screenTitle')}
      progress={0.9}
      summary={{ amount: approxEMI, currency: 'AED', caption: lt('configureLoanOffer.monthlyInstallment'), rows }}
      footer={<ConsentLine {...form.choice('agreed')} text={lt('loanDetail.consent')} links={links} />}
      action={{ label: lt('actions.takeLoan'), onPress: apply, loading: applying.waiting || issuing.waiting }}
    >
      <Section gap="none">
        <ListRow
          icon={<TasksIcon />}
          title={lt('schedule.title')}
          onPress={() => navigation.navigate(ROUTE_LOANS_LOAN_SCHEDULE, { loanSchedule })}
        />
        <ListRow
          icon={<ScaleIcon />}
          title={lt('affordabilityAssessment.screenTitle')}
          onPress={() =>
            navigation.navigate(ROUTE_LOANS_AFFORDABILITY_ASSESSMENT, {
              salary: offer.salary,
              currentMonthlyPayment,
              approxEMI,
              ammountLeftForExpenditure,
            })
          }
        />
      </Section>
      <InfoMessageRow infoMessage={disclaimerText} />
      <InfoMessageRow infoMessage={lt('loanDetail.warning')} />
    </ReviewPage>
  )
}
