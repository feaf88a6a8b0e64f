import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useKept } from '@/core/navigation/answers'
import type { ROUTE_KYC_EID_OCR_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useUpToDate } from '@/core/state/useUpToDate'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { isDocumentExpired } from '../../shared/documents'
import { ReadingCard } from '../../shared/ReadingCard'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { documentKinds, type Field, isDay, labelOf, requiredFields } from '../documentKinds'
import type { KycReading } from '../profile'
import { editDocument } from '../state'
import { useKycStep } from '../useKycStep'

export default function ReviewOcr({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EID_OCR_REVIEW>) {
  const { kind, ocrData, photos, editedOCRData } = route.params
  const { t } = useTranslation()
  const { profile, next } = useKycStep(kind)
  const { fields, answer, edit } = documentKinds[kind]
  // Corrections are stored by photo, because the same photos are misread again when the customer returns to them.
  const [corrected, keep] = useKept<KycReading>(photos, 'corrected')
  const read = { ...ocrData, ...(editedOCRData ?? corrected) }
  const keepCorrection = useEffectEvent((edited?: KycReading) => edited && keep(edited))
  useEffect(() => void keepCorrection(editedOCRData), [editedOCRData])
  const correctionOf = (reading: KycReading) => ({
    profileId: profile.id,
    documentKey: kind,
    editedOCRData: { ...reading, ...Object.fromEntries(fields.map((field) => [field, reading[field] ?? ''])) },
  })
  const goOn = () => next({ [answer]: { ...read, nationality: read.nationalityCode } })
  const correcting = useUpToDate(editDocument, correctionOf(ocrData), { onSuccess: goOn, onLost: showRepeatable })
  const openEdit = () => navigation.navigate(edit, { kind, ocrData: read })

  const isExpired = isDocumentExpired(read.expiry_date)
  const confirm = () => {
    if (fields.some((field) => requiredFields.includes(field) && !read[field])) return openEdit()
    return correcting.bringUpToDate(correctionOf(read))
  }
  const shown = (field: Field) => {
    if (isDay(field)) return getFormattedDate(read[field])
    if (field === 'nationalityCode') return getCountryName(read[field])
    return labelOf(kind, field) === 'idNumber' ? formatEidNo(read[field] ?? '') : read[field]
  }
  const rows = fields.filter((field) => field !== 'name_front' && field !== 'gender')
  return (
    <KycQuestionLayout
      step={kind}
      title={t(`codes.kyc.documents.${kind}`)}
      heading={t(
        isExpired ? 'codes.oza.shared.errors.expired.errorMessage' : 'codes.oza.efrOnboarding.documents.preview.header',
      )}
      intro={t(
        isExpired ? 'codes.oza.shared.errors.expired.errorDetails' : 'codes.oza.efrOnboarding.documents.preview.intro',
      )}
      action={{
        label: t('codes.oza.efrOnboarding.documents.preview.confirm'),
        onPress: confirm,
        disabled: isExpired,
        loading: correcting.waiting,
      }}
      secondary={{ label: t('codes.oza.efrOnboarding.documents.preview.retake'), onPress: () => navigation.goBack() }}
    >
      <ReadingCard
        name={read.name_front}
        gender={read.gender}
        details={Object.fromEntries(rows.map((field) => [labelOf(kind, field), shown(field)]))}
        onEdit={openEdit}
      />
    </KycQuestionLayout>
  )
}
