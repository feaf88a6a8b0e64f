import { RadioField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_PET_AGE_BREED, ROUTE_INSURANCE_PET_OWNER } from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { Step } from '../../shared/components/Step'
import { CodeField } from '../../shared/components/pieces'
import { filled } from '../../shared/fieldRules'
import { BREED_TYPE, EMAIL_TYPE, OLDEST_AGE } from '../petInsuranceConstants'
import { petAge, petBreed } from '../state'
import { usePetStep } from '../usePetStep'

export default function PetAgeBreedScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.petAgeBreed')
  const { pet, frameWith, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_AGE_BREED, 0.35)
  const ages = useRead(petAge)
  const breeds = useRead(petBreed)
  const ofItsKind = breeds.response?.filter(({ petType }) => !petType || petType.toUpperCase() === pet.petType) ?? null
  const form = useForm(
    { age: pet.age, breedType: pet.breedType ?? BREED_TYPE.PURE, breed: pet.breed },
    { age: filled, breed: (breed, values) => values.breedType === BREED_TYPE.PURE && filled(breed, values) },
    { keeps: `${pet.petType} ${pet.petId}` },
  )
  const { age, breed, breedType } = form.values
  const changes = { age, breedType, breed: breedType === BREED_TYPE.PURE ? breed : '' }
  const next = form.submit(() =>
    age === OLDEST_AGE ? refer(changes, EMAIL_TYPE.EMAIL_PET_AGE) : save(changes, ROUTE_INSURANCE_PET_OWNER),
  )
  return (
    <Step frame={frameWith(changes)} heading={w('heading', { petName: pet.name })} onNext={next} loading={waiting}>
      <CodeField
        label={w('age')}
        list={ages}
        {...form.choice('age')}
        value={ages.response?.find(({ id }) => id === age)}
        onChange={({ id }) => form.set('age', id)}
      />
      <RadioField
        options={[
          { value: BREED_TYPE.PURE, label: w('pureBreed') },
          { value: BREED_TYPE.MIXED, label: w('mixedBreed') },
        ]}
        {...form.choice('breedType')}
      />
      {breedType === BREED_TYPE.PURE && (
        <CodeField
          label={w('breed')}
          list={{ ...breeds, response: ofItsKind }}
          {...form.choice('breed')}
          value={ofItsKind?.find(({ description }) => description === breed)}
          onChange={({ description }) => form.set('breed', description)}
        />
      )}
    </Step>
  )
}
