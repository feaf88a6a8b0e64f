import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LottieUrlView, RadioField, TextField, useForm } from '@/core/components'
import { Pills } from '@/core/journey/Pills'
import {
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_WEIGHT,
} from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CodeField } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { filled, nameRules } from '../../common/fieldRules'
import { termOf, useWords } from '../../common/useWords'
import { EMAIL_TYPE, HEAVIEST_BAND, OLDEST_AGE, petContent, weightBounds } from '../petInsuranceConstants'
import { petAge, petBreed } from '../state'
import { usePetStep } from '../usePetStep'
import '../texts'

export function PetTypeScreen() {
  const w = useWords('petInsurance.petType')
  const { pet, frame, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_TYPE, 0.3)
  const form = useForm({ petType: pet.petType, name: pet.name ?? '' }, { petType: filled, name: nameRules })
  const option = (text: string, animation: string) => ({
    value: text.toUpperCase(),
    label: termOf(text),
    icon: (
      <View style={styles.animal}>
        <LottieUrlView url={pictureUrl(animation)} autoPlay loop style={styles.animal} />
      </View>
    ),
  })
  // A cat's breed is none of a dog's.
  const next = form.submit((values) =>
    save({ ...values, ...(values.petType !== pet.petType && { breed: '' }) }, ROUTE_INSURANCE_PET_AGE_BREED),
  )
  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <RadioField
        options={[option('Dog', petContent.singleDog), option('Cat', petContent.singleCat)]}
        {...form.choice('petType')}
      />
      <TextField label={w('inputName')} maxLength={20} {...form.text('name')} />
    </Step>
  )
}

export function PetAgeBreedScreen() {
  const w = useWords('petInsurance.petAgeBreed')
  const { pet, frame, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_AGE_BREED, 0.35)
  const ages = useRead(petAge)
  const breeds = useRead(petBreed)
  const ofItsKind = breeds.response?.filter(({ petType }) => petType === pet.petType) ?? null
  const form = useForm(
    { age: pet.age, breedType: pet.breedType ?? 'PURE', breed: pet.breed },
    { age: filled, breed: (breed, values) => values.breedType === 'PURE' && filled(breed, values) },
  )
  const { age, breed, breedType } = form.values
  const next = form.submit((values) => {
    const changes = { ...values, breed: breedType === 'PURE' ? breed : '' }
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
          { value: 'PURE', label: w('pureBreed') },
          { value: 'MIXED', label: w('mixedBreed') },
        ]}
        {...form.choice('breedType')}
      />
      {breedType === 'PURE' && (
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

export function PetOwnerScreen() {
  const w = useWords('petInsurance.petOwner')
  const { pet, frame, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_OWNER, 0.4)
  const [ownerType = '', setOwnerType] = useState(pet.ownerDetails?.ownerType)
  const [owner, dependantType] = ownerType.split('_')
  const dependants = Object.entries({
    DEPENDANT_SPOUSE: 'spouse',
    DEPENDANT_PARENTS: 'parent',
    DEPENDANT_CHILDREN: 'children',
  })
  return (
    <Step
      frame={frame}
      heading={w('heading', { petName: pet.name })}
      onNext={() => save({ ownerDetails: { ownerType } }, ROUTE_INSURANCE_PET_WEIGHT)}
      loading={waiting}
      disabled={owner !== 'SELF' && !dependantType}
    >
      <RadioField
        options={[
          { value: 'SELF', label: w('self') },
          { value: 'DEPENDANT', label: w('dependent') },
        ]}
        value={owner}
        onChange={setOwnerType}
      />
      {owner === 'DEPENDANT' && (
        <RadioField
          label={w('subheading')}
          options={dependants.map(([value, key]) => ({ value, label: w(key) }))}
          value={ownerType}
          onChange={setOwnerType}
        />
      )}
    </Step>
  )
}

export function PetWeightScreen() {
  const w = useWords('petInsurance.petWeight')
  const { pet, frame, save, refer, waiting } = usePetStep(ROUTE_INSURANCE_PET_WEIGHT, 0.5)
  const [unit, setUnit] = useState<keyof typeof weightBounds>('Kg')
  const [weight, setWeight] = useState(pet.weight)
  const bands = [...weightBounds[unit], undefined].map((to, at) => {
    const from = weightBounds[unit][at - 1]
    return { value: at + 1, label: w(from && to ? 'between' : to ? 'upTo' : 'above', { from, to, unit: w(unit) }) }
  })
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
        options={['Kg', 'Lbs'] as const}
        textOf={(one) => w(one)}
        isChosen={(one) => one === unit}
        onChoose={setUnit}
      />
      <RadioField options={bands} value={weight} onChange={setWeight} />
    </Step>
  )
}

const styles = StyleSheet.create({ animal: { width: 56, height: 56 } })
