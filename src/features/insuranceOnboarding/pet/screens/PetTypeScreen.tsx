import { StyleSheet, View } from 'react-native'
import { LottieUrlView, RadioField, Section, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_PET_AGE_BREED, ROUTE_INSURANCE_PET_TYPE } from '@/core/navigation/routeNames'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Step } from '../../shared/components/Step'
import { filled, nameProblem, nameRules } from '../../shared/fieldRules'
import { termOf } from '../../shared/terms'
import { petImages } from '../petInsuranceConstants'
import type { PetApplication } from '../state'
import { usePetStep } from '../usePetStep'

/** Another animal gets an application of its own, without the previous one's answers. */
const newPet: PetApplication = {
  petId: 0,
  age: undefined,
  breedType: undefined,
  breed: undefined,
  weight: undefined,
  ownerDetails: undefined,
  microChipID: undefined,
}

export default function PetTypeScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.petType')
  const { pet, frameWith, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_TYPE, 0.3)
  const form = useForm(
    { petType: pet.petType, name: pet.name ?? '' },
    { petType: filled, name: nameRules },
    { keeps: false },
  )
  const option = ({ text, img }: (typeof petImages)[number]) => ({
    value: text.toUpperCase(),
    label: termOf(text),
    icon: (
      <View style={styles.animal}>
        <LottieUrlView url={pictureUrl(img)} autoPlay loop style={styles.animal} />
      </View>
    ),
  })
  const [others, keepOthers] = useKept<Record<string, PetApplication>>(CUSTOMER, 'others', {})
  const { petType, name } = form.values
  const [before, now] = [`${pet.petType} ${pet.name}`, `${petType} ${name}`]
  const isAnother = now !== before && Boolean(pet.age || others[now])
  const changes = { ...(isAnother && { ...newPet, ...others[now] }), ...form.values }
  const next = form.submit(() => {
    const { resumeRouteId: _, ...previous } = pet
    if (isAnother) keepOthers({ ...others, [before]: previous })
    save(changes, ROUTE_INSURANCE_PET_AGE_BREED)
  })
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

const styles = StyleSheet.create({ animal: { width: 56, height: 56 } })
