import { useTranslation } from 'react-i18next'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { documentNumber } from '@/core/utils/texts'
import { getOCRDocumentKey, reviewOCRDataStructure } from '@/features/profile/docVault/kinds'
import { Step } from '../components/Step'
import { useDocumentKind, useLocalEquities } from '../hooks'
import { ocrFields } from '../localEquitiesFormHelpers'
import { restartUpload } from '../restartUpload'
import type { OcrResult } from '../types'

function shown(reading: OcrResult, field: keyof OcrResult) {
  const value = reading[field]
  if (field === 'nationality') return (value && getCountryName(value)) || value
  if (field === 'identityNumber') return documentNumber(value)
  return (field.startsWith('dateOf') && getFormattedDate(value)) || value
}

export default function LocalEquitiesReviewDocumentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.uploadDocument')
  const kind = useDocumentKind()
  const reading = useLocalEquities().documentUpload.response
  return (
    <Step
      title={t('docVault.reviewOCRData.header')}
      progress={0.25}
      onBack={() => restartUpload(navigation)}
      heading={t('docVault.reviewOCRData.title')}
      intro={t('docVault.reviewOCRData.subTitle', { documentType: t(getOCRDocumentKey(kind).displayValue) })}
      secondary={{ label: text('reuploadEID'), onPress: () => navigation.goBack() }}
      action={{
        label: t('docVault.uploadDocument.submitBtnLabel'),
        onPress: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT),
        disabled: !reading,
      }}
    >
      {reading && (
        <OcrDataReviewCard
          hidePictureSlot
          picture={reading.user_pic ?? reading.photo}
          name={reading.engFullName}
          gender={reading.gender && text(`gender.${reading.gender}`, { defaultValue: reading.gender })}
          otherData={reviewOCRDataStructure(kind, ocrFields)
            .map(({ label, valueKey }) => ({ label: t(label, { defaultValue: '' }), value: shown(reading, valueKey) }))
            .filter(({ value }) => value)}
        />
      )}
    </Step>
  )
}
