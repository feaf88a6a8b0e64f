import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LottieUrlView, RadioField, Section, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { Pills } from '@/core/journey/Pills'
import {
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_WEIGHT,
} from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import type { TextsOf } from '@/core/i18n/textKeys'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CodeField } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { filled, nameProblem, nameRules } from '../../common/fieldRules'
import { termOf } from '../../common/useWords'
import {
  BREED_TYPE,
  EMAIL_TYPE,
  HEAVIEST_BAND,
  OLDEST_AGE,
  OWNER_TYPE,
  PET_WEIGHT,
  PET_WEIGHT_KG,
  petAgeKey,
  petImages,
  petOwnerKey,
  petTypeKey,
  petWeightKey,
  WEIGHT,
} from '../petInsuranceConstants'
import { petAge, petBreed } from '../state'
import { usePetStep } from '../usePetStep'
import '../texts'

export function PetTypeScreen() {
  const w = useTexts(petTypeKey)
  const { pet, frameWith, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_TYPE, 0.3)
  const form = useForm({ petType: pet.petType, name: pet.name ?? '' }, { petType: filled, name: nameRules })
  const option = ({ text, img }: (typeof petImages)[number]) => ({
    value: text.toUpperCase(),
    label: termOf(text),
    icon: (
      <View style={styles.animal}>
        <LottieUrlView url={pictureUrl(img)} autoPlay loop style={styles.animal} />
      </View>
    ),
  })
  // A cat's breed is none of a dog's.
  const changes = { ...form.values, ...(form.values.petType !== pet.petType && { breed: '' }) }
  const next = form.submit(() => save(changes, ROUTE_INSURANCE_PET_AGE_BREED))
  const { petType, name } = form.values
  const chooseType = (type?: string) => {
    if (type === petType) return
    form.set('petType', type)
    form.set('name', '')
  }
  return (
    <Step
      frame={frameWith(form.isValid ? changes : {})}
      heading={w('heading')}
      onNext={next}
      loading={waiting}
      disabled={!form.isValid}
    >
      <RadioField options={petImages.map(option)} value={petType} onChange={chooseType} />
      <Section title={w('petName')}>
        <TextField
          label={w('inputName')}
          maxLength={20}
          {...form.text('name')}
          error={name !== '' && nameProblem(name)}
        />
      </Section>
    </Step>
  )
}

export function PetAgeBreedScreen() {
  const w = useTexts(petAgeKey)
  const { pet, frame, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_AGE_BREED, 0.35)
  const ages = useRead(petAge)
  const breeds = useRead(petBreed)
  const ofItsKind = breeds.response?.filter(({ petType }) => !petType || petType.toUpperCase() === pet.petType) ?? null
  const form = useForm(
    { age: pet.age, breedType: pet.breedType ?? BREED_TYPE.PURE, breed: pet.breed },
    { age: filled, breed: (breed, values) => values.breedType === BREED_TYPE.PURE && filled(breed, values) },
  )
  const { age, breed, breedType } = form.values
  const next = form.submit((values) => {
    const changes = { ...values, breed: breedType === BREED_TYPE.PURE ? breed : '' }
    return age === OLDEST_AGE ? refer(changes, EMAIL_TYPE.EMAIL_PET_AGE) : save(changes, ROUTE_INSURANCE_PET_OWNER)
  })
  return (
    <Step frame={frame} heading={w('heading', { petName: pet.name })} onNext={next} loading={waiting}>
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

const petOwner = (w: TextsOf<'codes.insuranceOnboarding.petInsurance.petOwner'>) => [
  { value: OWNER_TYPE.SELF, label: w('self') },
  { value: OWNER_TYPE.DEPENDANT, label: w('dependent') },
]
const dependantType = (w: TextsOf<'codes.insuranceOnboarding.petInsurance.petOwner'>) => [
  { value: OWNER_TYPE.DEPENDANT_SPOUSE, label: w('spouse') },
  { value: OWNER_TYPE.DEPENDANT_PARENTS, label: w('parent') },
  { value: OWNER_TYPE.DEPENDANT_CHILDREN, label: w('children') },
]

export function PetOwnerScreen() {
  const w = useTexts(petOwnerKey)
  const { pet, frameWith, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_OWNER, 0.4)
  const [ownerType = '', setOwnerType] = useState(pet.ownerDetails?.ownerType)
  const [petOwnerType, petDependantType] = ownerType.split('_')
  const changes = ownerType ? { ownerDetails: { ownerType } } : {}
  return (
    <Step
      frame={frameWith(changes)}
      heading={w('heading', { petName: pet.name })}
      onNext={() => save(changes, ROUTE_INSURANCE_PET_WEIGHT)}
      loading={waiting}
      disabled={petOwnerType !== OWNER_TYPE.SELF && !petDependantType}
    >
      <RadioField options={petOwner(w)} value={petOwnerType} onChange={setOwnerType} />
      {petOwnerType === OWNER_TYPE.DEPENDANT && (
        <RadioField label={w('subheading')} options={dependantType(w)} value={ownerType} onChange={setOwnerType} />
      )}
    </Step>
  )
}

export function PetWeightScreen() {
  const w = useTexts(petWeightKey)
  const { pet, frame, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_WEIGHT, 0.5)
  const [unit, setUnit] = useState(WEIGHT.KG)
  const [weight, setWeight] = useState(pet.weight)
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
      frame={frame}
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

const styles = StyleSheet.create({ animal: { width: 56, height: 56 } })
