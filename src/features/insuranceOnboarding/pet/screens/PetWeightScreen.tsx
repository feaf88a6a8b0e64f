import { useState } from 'react'
import { RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { Pills } from '@/core/journey/Pills'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_PET_QUOTE_OPTIONS, ROUTE_INSURANCE_PET_WEIGHT } from '@/core/navigation/routeNames'
import { Step } from '../../shared/components/Step'
import { termOf } from '../../shared/terms'
import { EMAIL_TYPE, HEAVIEST_BAND, PET_WEIGHT, PET_WEIGHT_KG, WEIGHT } from '../petInsuranceConstants'
import { usePetStep } from '../usePetStep'

export default function PetWeightScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.petWeight')
  const { pet, frameWith, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_WEIGHT, 0.5)
  const [unit, setUnit] = useState(WEIGHT.KG)
  const [weight, setWeight] = useKept(pet.petId, 'weight', pet.weight)
  const bands = (unit === WEIGHT.KG ? PET_WEIGHT_KG : PET_WEIGHT).map(({ id, description }) => ({
    value: id,
    label: termOf(description),
  }))
  const next = () =>
    weight === HEAVIEST_BAND
      ? refer({ weight }, EMAIL_TYPE.EMAIL_PET_WEIGHT)
      : save({ weight }, ROUTE_INSURANCE_PET_QUOTE_OPTIONS)
  return (
    <Step
      frame={frameWith({ weight })}
      heading={w('heading', { petName: pet.name })}
      onNext={next}
      loading={waiting}
      disabled={!weight}
    >
      <Pills
        label={w('unit')}
        options={Object.values(WEIGHT)}
        textOf={(one) => w(one, { defaultValue: one })}
        isChosen={(one) => one === unit}
        onChoose={setUnit}
      />
      <RadioField options={bands} value={weight} onChange={setWeight} />
    </Step>
  )
}
