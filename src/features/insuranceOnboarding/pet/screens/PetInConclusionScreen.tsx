import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_PET_INCONCLUSION, ROUTE_INSURANCE_PET_PAYMENT_SUMMARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { describePlan } from '../plans'
import { usePetRows, usePetStep } from '../usePetStep'

export default function PetInConclusionScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.petInsurance')
  const { pet, chosen, frame } = usePetStep(ROUTE_INSURANCE_PET_INCONCLUSION, 0.92)
  const rows = usePetRows(pet)
  const own = useTexts('codes.insuranceOnboarding.petInsurance.inConclusion')
  return (
    <Step
      frame={frame}
      heading={own('heading', { petName: pet.name })}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_PET_PAYMENT_SUMMARY)}
    >
      <ReviewList
        rows={[
          ...rows,
          { label: w('petMicroChip.petInputID'), value: pet.microChipID },
          { label: own('plan'), value: chosen.plan && describePlan(w, chosen.plan).planName },
        ]}
      />
    </Step>
  )
}
