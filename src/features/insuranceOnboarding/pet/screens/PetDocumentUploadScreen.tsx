import { Icon, ICON_SIZE } from '@/core/components'
import { PawIcon } from '@/core/components/icons/drawings'
import { ROUTE_INSURANCE_PET_IMAGE_UPLOAD, ROUTE_INSURANCE_PET_INCONCLUSION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UploadImageType } from '@/core/utils/documents'
import { Capture } from '../../documents/components/Capture'
import type { Sides } from '../../documents/state'
import { usePetStep } from '../usePetStep'

export default function PetDocumentUploadScreen({ navigation }: ScreenProps) {
  const { pet, frame, upload, waiting } = usePetStep(ROUTE_INSURANCE_PET_IMAGE_UPLOAD, 0.9)
  const type = UploadImageType.PET_IMAGE
  const next = (sides: Sides) =>
    sides.frontDocument
      ? upload(type, sides, ROUTE_INSURANCE_PET_INCONCLUSION)
      : navigation.navigate(ROUTE_INSURANCE_PET_INCONCLUSION)
  return (
    <Capture
      isOptional
      frame={frame}
      section="codes.insuranceOnboarding.documentation.petImage"
      emptyIcon={
        <Icon chip size={ICON_SIZE.L}>
          <PawIcon />
        </Icon>
      }
      type={type}
      about={pet.petId}
      petName={pet.name}
      loading={waiting}
      onNext={next}
    />
  )
}
