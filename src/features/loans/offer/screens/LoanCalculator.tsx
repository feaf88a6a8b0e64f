import { useState } from 'react'
import { Icon, ListRow, LogoLoader, Section } from '@/core/components'
import { CalendarIcon, ClockIcon, CloseIcon, GiftIcon, SwapIcon, TasksIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_BUYOUT_SETTLEMENT,
  ROUTE_LOANS_EMI_CALENDAR,
  ROUTE_LOANS_GENERIC_SUCCESS,
  type ROUTE_LOANS_LOAN_CALCULATOR,
  ROUTE_LOANS_LOAN_DETAIL,
  ROUTE_LOANS_LOAN_SCHEDULE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead, unreported } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { bankDay, getFormattedDate } from '@/core/utils/dates'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture, useIsNewcomer } from '../../shared/journey'
import { DEFAULT_RESUME_DAYS, EMIRATI_ALLOWED_AGE, EXPAT_ALLOWED_AGE } from '../../shared/loansConstants'
import { isShortTerm, SEGMENT_TYPE } from '../../shared/loansEnums'
import { ActionCard, LoanInfoBanner } from '../../shared/pieces'
import { PromoDialog } from '../../shared/PromoDialog'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { calendarListOf, largestLoan } from '../calculateLoan'
import { breakdownRows, SummaryPanel } from '../components/figures'
import { NumberSlider } from '../components/NumberSlider'
import { getPromoBasedOffer, saveForLater } from '../state'
import type { Offer } from '../types'
import { useEMICalculator } from '../useEMICalculator'

export default function LoanCalculator({
  navigation,
  route,
  offer,
}: ScreenProps<typeof ROUTE_LOANS_LOAN_CALCULATOR> & { offer: Offer }) {
  const lt = useLoanTranslation()
  const isNewcomer = useIsNewcomer()
  const isResumed = useAppSelector((state) => state.loans.personalLoanJourney.configureOffer.getOffer.resumeJourney)
  const {
    isAccepted,
    choice,
    notAllowed,
    tenor,
    loan,
    standard,
    totalSaving,
    setTotalLoanAmountIncludingFees,
    setTenor,
    setStartDate,
    setPromotion,
    hasOwnPromotion,
  } = useEMICalculator(offer, route.params)
  const { amount, promotion } = choice
  const { minEligibility, maxEligibility, minTenor, leastTenor, maxTenor } = loan
  const [isPromoOpen, setIsPromoOpen] = useState(false)
  const promoting = useLazyRead(getPromoBasedOffer, {
    onSuccess: (found, promoCode) => setPromotion({ ...found, promoCode }),
    ...unreported,
  })
  const saving = useCapture(saveForLater, () =>
    finishJourney(ROUTE_LOANS_GENERIC_SUCCESS, {
      heading: lt('saved.heading'),
      message: lt('saved.message', { days: DEFAULT_RESUME_DAYS }),
      p1: lt(isNewcomer ? 'saved.byLink' : 'saved.onHome'),
    }),
  )

  const months = (count: number) => lt('common.months', { count })
  const most = largestLoan(offer, promotion)
  const isShort = isShortTerm(offer.journeyType)
  const age = offer.segment === SEGMENT_TYPE.EXPAT ? EXPAT_ALLOWED_AGE : EMIRATI_ALLOWED_AGE
  const amountError =
    (maxTenor < leastTenor && lt('configureLoanOffer.noTerm', { age })) ||
    (most < minEligibility && lt('configureLoanOffer.noRoom', { min: aed(minEligibility) })) ||
    ((amount < minEligibility || amount > most) &&
      lt('configureLoanOffer.between', { min: aed(minEligibility), max: aed(most) })) ||
    (loan.balanceAmount < 0 && lt('configureLoanOffer.tooSmall'))
  const isTooShort = tenor < minTenor || amount > maxEligibility
  const tenorError =
    !amountError &&
    (isTooShort || tenor > maxTenor) &&
    lt('configureLoanOffer.tenorBetween', { min: minTenor, max: maxTenor })
  const debts = offer.debtBeingSettled
    ? 'configureLoanOffer.debtConsolidationBanner.editDebts'
    : 'configureLoanOffer.debtConsolidationBanner.addDebts'
  const chooseDate = () =>
    navigation.navigate(ROUTE_LOANS_EMI_CALENDAR, {
      date: bankDay(loan.startDate),
      calendarList: calendarListOf(offer),
      onSelect: setStartDate,
    })

  return (
    <ContainerWithCustomHeader
      title={lt('configureLoanOffer.screenTitle')}
      progress={0.8}
      action={{
        label: lt('actions.continue'),
        onPress: () =>
          navigation.navigate(ROUTE_LOANS_LOAN_DETAIL, {
            choice,
            onPromotion: hasOwnPromotion ? setPromotion : undefined,
          }),
        disabled: Boolean(amountError || tenorError),
      }}
    >
      {isResumed && (
        <LoanInfoBanner message={lt(isAccepted ? 'configureLoanOffer.accepted' : 'configureLoanOffer.resumed')} />
      )}
      {notAllowed !== undefined && (
        <LoanInfoBanner
          key={amount}
          message={lt('configureLoanOffer.changed', { wanted: aed(notAllowed), amount: aed(amount) })}
        />
      )}
      <SummaryPanel loan={loan} standard={standard} showsDate={isShort} />
      <NumberSlider
        label={lt('configureLoanOffer.loanAmount')}
        prefix="AED"
        value={amount}
        onChange={setTotalLoanAmountIncludingFees}
        min={minEligibility}
        max={Math.max(minEligibility, maxEligibility)}
        step={500}
        labelOf={aed}
        error={amountError}
      />
      {maxTenor >= leastTenor && (
        <NumberSlider
          label={lt('configureLoanOffer.tenor')}
          value={tenor}
          onChange={setTenor}
          min={minTenor}
          max={maxTenor}
          labelOf={months}
          error={tenorError}
        />
      )}
      <ReviewList rows={breakdownRows(lt, offer, loan)} />
      {promotion ? (
        <ActionCard
          icon={<GiftIcon />}
          title={aed(totalSaving)}
          text={lt(promotion.promoCode ? 'configureLoanOffer.savings' : 'configureLoanOffer.savingsByOffer', {
            code: promotion.promoCode,
          })}
          value={
            <Icon touchable accessibilityLabel={lt('actions.removePromo')} onPress={() => setPromotion(null)}>
              <CloseIcon />
            </Icon>
          }
        />
      ) : (
        <ActionCard
          testID="addPromo"
          icon={<GiftIcon />}
          title={lt('welcome.promoText')}
          text={lt('welcome.promoDesc')}
          onPress={() => setIsPromoOpen(true)}
        />
      )}
      {!!offer.journeyType && !isShort && (most > minEligibility || !!offer.liabilitiesInformation?.debts?.length) && (
        <ActionCard
          icon={<SwapIcon />}
          title={lt(`${debts}.title`)}
          text={lt(`${debts}.description`)}
          onPress={() => navigation.navigate(ROUTE_LOANS_BUYOUT_SETTLEMENT)}
        />
      )}
      <Section gap="none">
        {!isShort && !!offer.firstSelectedDueDate && (
          <ListRow
            icon={<CalendarIcon />}
            title={lt('configureLoanOffer.myfirstEMIDate')}
            text={lt('tips.emiDateHelper')}
            value={getFormattedDate(loan.startDate)}
            onPress={chooseDate}
          />
        )}
        <ListRow
          icon={<TasksIcon />}
          title={lt('schedule.title')}
          onPress={() => navigation.navigate(ROUTE_LOANS_LOAN_SCHEDULE, { loanSchedule: loan.loanSchedule })}
        />
        <ListRow
          icon={<ClockIcon />}
          title={lt('actions.saveForLater')}
          onPress={() => saving.send(promotion ? promotion.promoCode : '')}
        />
      </Section>
      {saving.waiting && <LogoLoader />}
      {isPromoOpen && (
        <PromoDialog onDismiss={() => setIsPromoOpen(false)} applyPromo={promoting.send} waiting={promoting.waiting} />
      )}
    </ContainerWithCustomHeader>
  )
}
