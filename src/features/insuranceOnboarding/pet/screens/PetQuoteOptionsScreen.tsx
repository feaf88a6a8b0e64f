import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, Loaded, OutlinedCard } from '@/core/components'
import { Carousel } from '@/core/components/carousels/Carousel'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_PET_EID_UPLOAD, ROUTE_INSURANCE_PET_QUOTE_OPTIONS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import type { Translate } from '@/core/utils/errorTexts'
import { InsuranceInfoSheet, Points } from '../../common/components/pieces'
import { PlanHead } from '../../common/components/PlanHead'
import { PromoCodeSheet } from '../../common/components/PromoCodeSheet'
import { Step } from '../../common/components/Step'
import { numberFormat } from '../../common/formats'
import { tellAsFailed } from '../../common/tellAsFailed'
import { petQuoteKey, planBenefits } from '../petInsuranceConstants'
import { type PetPlan, petQuote, petSavePlan, selectPetQuote } from '../state'
import { usePetStep } from '../usePetStep'
import '../texts'
import '../../common/texts'

export function PetQuoteOptionsScreen({ navigation }: ScreenProps) {
  const w = useTexts(petQuoteKey)
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const { pet, frame } = usePetStep(ROUTE_INSURANCE_PET_QUOTE_OPTIONS, 0.6)
  const quote = useRead(petQuote, { petId: pet.petId })
  const quoteId = quote.response?.quoteId ?? ''
  const [chosen, setChosen] = useState<PetPlan>()
  const checking = useOrder(petSavePlan, { onError: () => undefined, onLost: tellAsFailed })
  const proceeding = useOrder(petSavePlan, {
    onSuccess: (plan) => {
      addEventParam('PlanOpted', plan.id)
      dispatch(selectPetQuote({ quoteId, plan }))
      setChosen(undefined)
      navigation.navigate(ROUTE_INSURANCE_PET_EID_UPLOAD)
    },
    onLost: tellAsFailed,
  })
  const priceWith = async (promoCode: string, planId: string) => {
    const outcome = await checking.send({ quoteId, planId, promoCode })
    return outcome.ok ? outcome.response.premiumIncVAT : undefined
  }

  return (
    <Step frame={frame} heading={w('heading', { petName: pet.name })} intro={w('description')}>
      <Loaded state={quote}>{({ plans }) => <QuoteCarousel data={plans} handleNext={setChosen} />}</Loaded>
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

const learMoreDetails = (w: Translate, { id }: PetPlan) =>
  planBenefits[id].map((at) => ({ title: w(`learMoreInfo.option${at}`), text: w(`learMoreInfo.desc${at}`) }))

function PetPlanCard({ plan, handleNext }: { plan: PetPlan; handleNext: () => void }) {
  const w = useTexts(petQuoteKey)
  const coverageOptions = [
    { label: w('annualLimit'), value: numberFormat(plan.annualLimit) },
    { label: w('excess'), value: plan.excess ? numberFormat(plan.excess) : undefined },
  ]
  return (
    <OutlinedCard>
      <PlanHead name={w(plan.id)} total={plan.premiumIncVAT} />
      <ReviewList rows={coverageOptions} />
      <InsuranceInfoSheet label={w('learnMore')} title={w(plan.id)}>
        <Points points={learMoreDetails(w, plan)} />
      </InsuranceInfoSheet>
      <Button primary onPress={handleNext}>
        {w('choose', { name: w(plan.id) })}
      </Button>
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({
  // The dots stand above the cards, where a small phone shows them too.
  carousel: { flexDirection: 'column-reverse', gap: spacing.sm },
  dots: { alignSelf: 'center' },
})
