import {
  ROUTE_INSURANCE_PET_IMAGE_UPLOAD,
  ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD,
} from '@/core/navigation/routeNames'
import { UploadImageType } from '@/core/utils/documents'
import { Capture } from '../../documents/components/Capture'
import { usePetStep } from '../usePetStep'

export default function PetVaccinationCardUploadScreen() {
  const { pet, frame, upload, waiting } = usePetStep(ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD, 0.85)
  const type = UploadImageType.PET_VACCINE
  return (
    <Capture
      frame={frame}
      section="codes.insuranceOnboarding.documentation.petVaccination"
      type={type}
      about={pet.petId}
      petName={pet.name}
      loading={waiting}
      onNext={(sides) => upload(type, sides, ROUTE_INSURANCE_PET_IMAGE_UPLOAD)}
    />
  )
}
