import { RadioField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_PET_OWNER, ROUTE_INSURANCE_PET_WEIGHT } from '@/core/navigation/routeNames'
import { Step } from '../../shared/components/Step'
import { OWNER_TYPE } from '../petInsuranceConstants'
import { usePetStep } from '../usePetStep'

const petOwner = (w: TextsOf<'codes.insuranceOnboarding.petInsurance.petOwner'>) => [
  { value: OWNER_TYPE.SELF, label: w('self') },
  { value: OWNER_TYPE.DEPENDANT, label: w('dependent') },
]
const dependantType = (w: TextsOf<'codes.insuranceOnboarding.petInsurance.petOwner'>) => [
  { value: OWNER_TYPE.DEPENDANT_SPOUSE, label: w('spouse') },
  { value: OWNER_TYPE.DEPENDANT_PARENTS, label: w('parent') },
  { value: OWNER_TYPE.DEPENDANT_CHILDREN, label: w('children') },
]

export default function PetOwnerScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.petOwner')
  const { pet, frameWith, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_OWNER, 0.4)
  const [ownerType = '', setOwnerType] = useKept(pet.petId, 'ownerType', pet.ownerDetails?.ownerType)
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
