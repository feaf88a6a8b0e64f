import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, Loaded, OutlinedCard } from '@/core/components'
import { Carousel } from '@/core/components/carousels/Carousel'
import { spacing } from '@/core/components/spacing/Spacer'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_PET_EID_UPLOAD, ROUTE_INSURANCE_PET_QUOTE_OPTIONS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isRefusal, isRejected } from '@/core/state/requestState'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { PlanHead } from '../../shared/components/PlanHead'
import { PromoCodeSheet } from '../../shared/components/PromoCodeSheet'
import { Step } from '../../shared/components/Step'
import { InsuranceInfoSheet, Points } from '../../shared/components/pieces'
import { numberFormat } from '../../shared/formats'
import { EMAIL_TYPE } from '../petInsuranceConstants'
import { describePlan } from '../plans'
import { type PetPlan, petQuote, type PetQuote, petSavePlan, selectPetQuote } from '../state'
import { usePetStep } from '../usePetStep'

export default function PetQuoteOptionsScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.quoteOptions')
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const { pet, frame, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_QUOTE_OPTIONS, 0.6)
  const referPet = () => refer({}, EMAIL_TYPE.EMAIL_PET_AGE)
  const quote = useRead(
    petQuote,
    { petId: pet.petId },
    {
      onSuccess: ({ plans }) => !plans?.length && referPet(),
      // The insurer doesn't price this pet.
      onError: (error) => isRejected(error) && referPet(),
    },
  )
  const quoteId = quote.response?.quoteId ?? ''
  const [chosen, setChosen] = useState<PetPlan>()
  const [promoted, setPromoted] = useState<Partial<PetPlan>>()
  const checking = useOrder(petSavePlan, { onError: () => undefined, onLost: showRepeatable })
  const proceeding = useOrder(petSavePlan, {
    onSuccess: (saved, { promoCode }) => {
      if (!chosen) return
      const plan = { ...chosen, ...(promoCode && promoted), ...saved }
      addEventParam('PlanOpted', plan.id)
      dispatch(selectPetQuote({ quoteId, plan, promoCode }))
      setChosen(undefined)
      navigation.navigate(ROUTE_INSURANCE_PET_EID_UPLOAD)
    },
    onLost: showRepeatable,
  })
  const priceWith = async (promoCode: string, planId: PetPlan['id']) => {
    const outcome = await checking.send({ quoteId, planId, promoCode })
    if (!outcome.ok) return isRefusal(outcome.error) ? false : undefined
    setPromoted(outcome.response)
    return outcome.response.premiumIncVAT || false
  }

  return (
    <Step frame={frame} heading={w('heading', { petName: pet.name })} intro={w('description')}>
      <Loaded state={waiting ? { loading: true } : quote}>
        {({ plans = [] }: PetQuote) => <QuoteCarousel data={plans} handleNext={setChosen} />}
      </Loaded>
      {chosen && (
        <PromoCodeSheet
          total={chosen.premiumIncVAT}
          priceWith={(code) => priceWith(code, chosen.id)}
          isChecking={checking.waiting}
          isProceeding={proceeding.waiting}
          onProceed={(promoCode) => proceeding.send({ quoteId, planId: chosen.id, promoCode })}
          onDismiss={() => setChosen(undefined)}
        />
      )}
    </Step>
  )
}

function QuoteCarousel({ data, handleNext }: { data: PetPlan[]; handleNext: (plan: PetPlan) => void }) {
  return (
    <Carousel
      data={data}
      dotColor={useTheme().get('action')}
      style={styles.carousel}
      dotsStyle={styles.dots}
      renderItem={({ item }) => <PetPlanCard plan={item} handleNext={() => handleNext(item)} />}
    />
  )
}

const learMoreDetails = (w: TextsOf<'codes.insuranceOnboarding.petInsurance.quoteOptions'>, benefits: number[]) =>
  benefits.map((at) => ({ title: w(`learMoreInfo.option${at}`), text: w(`learMoreInfo.desc${at}`) }))

function PetPlanCard({ plan, handleNext }: { plan: PetPlan; handleNext: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.quoteOptions')
  const { planName, benefits } = describePlan(useTexts('codes.insuranceOnboarding.petInsurance'), plan)
  const coverageOptions = [
    { label: w('annualLimit'), value: numberFormat(plan.annualLimit) },
    { label: w('excess'), value: plan.excess ? numberFormat(plan.excess) : undefined },
  ]
  return (
    <OutlinedCard>
      <PlanHead name={planName} total={plan.premiumIncVAT} />
      <ReviewList rows={coverageOptions} />
      {benefits.length > 0 && (
        <InsuranceInfoSheet label={w('learnMore')} title={planName}>
          <Points points={learMoreDetails(w, benefits)} />
        </InsuranceInfoSheet>
      )}
      <Button primary onPress={handleNext}>
        {w('choose', { name: planName })}
      </Button>
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({
  // Places the dots above the cards, so that they are visible on a small phone.
  carousel: { flexDirection: 'column-reverse', gap: spacing.sm },
  dots: { alignSelf: 'center' },
})
