import { useTranslation } from 'react-i18next'
import { FileUploadPicker, FileUploadType, Icon, ICON_SIZE } from '@/core/components'
import { CarIcon } from '@/core/components/icons/drawings'
import '@/core/documents/texts'
import type { LocalFile } from '@/core/files/fileTypes'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD } from '@/core/navigation/routeNames'
import { UploadImageType } from '@/core/utils/documents'
import { Capture } from '../../documents/components/Capture'
import type { Sides } from '../../documents/state'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimCarImagesUploadScreen() {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.documentation.motorImagesUpload')
  const { claim, frame, save, upload, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD)
  const [second, setSecond] = useKept<LocalFile>(claim.policyNumber, 'second')
  const next = ({ frontDocument }: Sides) => {
    const [first, other] = [frontDocument, second].filter(Boolean)
    return first ? upload(UploadImageType.CAR_IMAGE, { frontDocument: first, backDocument: other }) : save()
  }
  const car = (
    <Icon chip size={ICON_SIZE.L}>
      <CarIcon />
    </Icon>
  )
  // Unlike the two sides of a card, a single photo is enough.
  return (
    <Capture
      isOptional
      frame={frame}
      section="codes.insuranceOnboarding.documentation.motorImagesUpload"
      emptyIcon={car}
      type={UploadImageType.CAR_IMAGES}
      about={claim.policyNumber}
      loading={waiting}
      onNext={next}
    >
      <FileUploadPicker
        canRetake
        type={FileUploadType.IMAGE}
        title={w('backTitle')}
        subtitle={t('documents.capture.how')}
        previewTitle={w('backTitle')}
        icon={car}
        maxSize={2_000_000}
        compressionProps={{ maxWidth: 1600, maxHeight: 1600, quality: 85 }}
        initFileData={second}
        onSelect={setSecond}
        onRemove={() => setSecond(undefined)}
      />
    </Capture>
  )
}
