import { TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_PET_MICROCHIP,
  ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD,
} from '@/core/navigation/routeNames'
import { Step } from '../../shared/components/Step'
import { InsuranceInfoSheet, Picture } from '../../shared/components/pieces'
import { filled, fits } from '../../shared/fieldRules'
import { petContent } from '../petInsuranceConstants'
import { usePetStep } from '../usePetStep'

export default function PetMicrochipScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.petMicroChip')
  const { pet, frame, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_MICROCHIP, 0.8)
  const form = useForm(
    { microChipID: pet.microChipID ?? '' },
    { microChipID: [filled, fits(/^\d{15}$/, 'validation.microChipID')] },
    { keeps: pet.petId },
  )
  return (
    <Step
      frame={frame}
      heading={w('heading', { petName: pet.name })}
      intro={w('subDesc')}
      onNext={form.submit((values) => save(values, ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD))}
      loading={waiting}
      disabled={!form.isValid}
    >
      <TextField label={w('petInputID')} keyboardType="number-pad" maxLength={15} {...form.text('microChipID')} />
      <InsuranceInfoSheet label={w('findID')} title={w('modalTitle')} text={w('modalDesc')}>
        <Picture path={petContent.microChipID} height={200} />
      </InsuranceInfoSheet>
    </Step>
  )
}
