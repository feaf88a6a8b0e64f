import { useDispatch } from 'react-redux'
import {
  errorFloatingMessage,
  FileUploadPicker,
  FileUploadType,
  type PickedFile,
  useFormFields,
} from '@/core/components'
import { ROUTE_LOANS_EID_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { clearEditedOCR, eidUpload } from '../state'

const MAX_SIZE = 2_000_000
const compression = { maxWidth: 1024, maxHeight: 1024, quality: 95 }

export default function EIDUpload({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const [sides, setSide] = useFormFields<{ front?: PickedFile; back?: PickedFile }>({}, { keeps: false })
  const { front: frontImage, back: backImage } = sides
  const { send, waiting } = useCapture(eidUpload, () => navigation.navigate(ROUTE_LOANS_EID_REVIEW))
  const take = (side: keyof typeof sides, file?: PickedFile) => {
    // The corrections belong to the previous photos.
    dispatch(clearEditedOCR())
    setSide(side, file)
  }
  const upload = () => frontImage && backImage && send({ documentType: 'Identity Card', frontImage, backImage })
  return (
    <ContainerWithCustomHeader
      screenName="OCR_UPLOAD"
      title={lt('ocr.screenTitle')}
      progress={0.2}
      onBack={false}
      heading={lt('ocr.formTitle')}
      intro={lt('ocr.description')}
      action={{ label: lt('actions.continue'), onPress: upload, disabled: !frontImage || !backImage, loading: waiting }}
    >
      {(['front', 'back'] as const).map((side) => (
        <FileUploadPicker
          key={side}
          type={FileUploadType.IMAGE}
          title={lt(`ocr.${side}`)}
          previewTitle={lt(`ocr.${side}`)}
          subtitle={lt('ocr.filePickerDesc')}
          maxSize={MAX_SIZE}
          compressionProps={compression}
          onSelect={(file) => take(side, file)}
          onRemove={() => take(side)}
          onError={(error) =>
            error === 'EXCEEDED_MAX_SIZE' && errorFloatingMessage(dispatch, lt('ocr.fileExceedError'), true)
          }
        />
      ))}
    </ContainerWithCustomHeader>
  )
}
