import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { PageHeaderProps } from '@/core/components/layouts/Page'
import { type CaptureTexts, DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { multipart, type Multipart } from '@/core/files/multipart'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { About } from '@/core/navigation/answers'
import { useNavigation } from '@/core/navigation/screenProps'
import { countryInWords } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import type { EidReading } from '../application'
import '../texts'

type CaptureProps = {
  texts: CaptureTexts
  variantId: string
  progress: number
  loading: boolean
  /** See `DocumentUploadView`. */
  holder?: About
  onForm: (form: Multipart) => void
}

/** Photographs both sides of an Emirates ID. */
export const EidCapture = ({ texts, variantId, onForm, ...page }: CaptureProps) => (
  <DocumentUploadView
    {...page}
    textConfig={texts}
    uploadType="DOUBLE_SIDED"
    next={(_, front, back) => onForm(multipart({ documentType: 'Identity Card', front, back, variantId }))}
  />
)

type ResultProps = PageHeaderProps & { ocrData: EidReading; loading: boolean; onConfirm: () => void }

/** Shows the fields that were read from the ID for confirmation. */
export function EidResultPage({ ocrData, loading, onConfirm, ...header }: ResultProps) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.eidResult')
  const navigation = useNavigation()
  return (
    <Page
      {...header}
      heading={text('subtitle')}
      secondary={{ label: text('rescanBtn'), onPress: () => navigation.goBack() }}
      action={{ label: t('common.confirm'), onPress: onConfirm, loading }}
    >
      <OcrDataReviewCard
        hidePictureSlot
        name={ocrData.fullName}
        gender={text(`gender.${ocrData.gender}`, { defaultValue: ocrData.gender })}
        otherData={[
          { label: text('eidNumberLabel'), value: formatEidNo(ocrData.emiratesIdNumber) },
          { label: text('expiryLabel'), value: getFormattedDate(ocrData.expiryDate) },
          { label: text('nationalityLabel'), value: countryInWords(ocrData.nationality) },
          { label: text('dobLabel'), value: getFormattedDate(ocrData.birthDate) },
        ]}
      />
    </Page>
  )
}
