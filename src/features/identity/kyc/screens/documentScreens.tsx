import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { DateField, RadioField, rules, TextField, useForm } from '@/core/components'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { recognitionForm } from '@/core/documents/recognitionForm'
import type { LocalFile } from '@/core/files/fileTypes'
import type { Multipart } from '@/core/files/multipart'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_KYC_EDIT_EIDA, ROUTE_KYC_EID_OCR_REVIEW, ROUTE_KYC_EID_UPLOAD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { bankDay, getFormattedDate, readDate } from '@/core/utils/dates'
import { UploadIdType } from '@/core/utils/documents'
import { formatEidNo } from '@/core/utils/texts'
import { CountryCodeField } from '@/features/applicant/fields'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { ReadingCard } from '../../shared/ReadingCard'
import { hasExpired } from '../../shared/documents'
import { tellUploadError } from '../../shared/tellUploadError'
import { KycQuestionLayout } from '../KycQuestionLayout'
import { documentKinds, type Field, labelOf } from '../documentKinds'
import { editDocument, ocrDocUpload, setKycDocuments } from '../state'
import { tellNotSent } from '../tellNotSent'
import { useKycStep } from '../useKycStep'
import '../texts'
import '../../shared/texts'

const isDay = (field: Field) => field.endsWith('_date')

export function UploadKycId({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EID_UPLOAD>) {
  const { kind } = route.params
  const dispatch = useDispatch()
  const { profile, progress } = useKycStep(kind)
  const { uploadType, review } = documentKinds[kind]
  const [taken] = useState(useAppSelector((state) => state.kyc.documents[kind]))
  const { send, waiting } = useAsk(ocrDocUpload, {
    onSuccess: (ocrData) => navigation.navigate(review, { kind, ocrData }),
    onError: tellUploadError,
  })
  const read = (_: Multipart, front?: LocalFile, back?: LocalFile) => {
    dispatch(setKycDocuments({ [kind]: { front, back } }))
    const form = recognitionForm(getOCRDocumentKey(uploadType).submitValue, front, back, {
      visaSponsorDoc: kind === uploadType ? undefined : true,
    })
    send({ form, profileId: profile.id })
  }
  return (
    <DocumentUploadView
      progress={progress}
      onExit={backToDashboard}
      textConfig={{ title: `codes.kyc.documents.${kind}`, heading: `codes.kyc.uploadDocument.${kind}` }}
      uploadType={uploadType === 'EIDA' ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
      initFront={taken?.front}
      initBack={taken?.back}
      loading={waiting}
      next={read}
    />
  )
}

export function ReviewOcr({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EID_OCR_REVIEW>) {
  const { kind, ocrData, editedOCRData } = route.params
  const { t } = useTranslation()
  const { profile, next } = useKycStep(kind)
  const { fields, answer, edit } = documentKinds[kind]
  const read = { ...ocrData, ...editedOCRData }
  const goOn = () => next({ [answer]: { ...read, nationality: read.nationalityCode } })
  const correcting = useOrder(editDocument, { onSuccess: goOn, onLost: tellNotSent })
  const openEdit = () => navigation.navigate(edit, { kind, ocrData: read })

  const isExpired = hasExpired(read.expiry_date)
  const confirm = () => {
    if (!read.name_front || !read.identity_number || !read.expiry_date) return openEdit()
    const edited = fields.some((field) => (read[field] ?? '') !== (ocrData[field] ?? ''))
    return edited ? correcting.send({ profileId: profile.id, documentKey: kind, editedOCRData: read }) : goOn()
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

export function EditKycOcrData({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EDIT_EIDA>) {
  const { kind, ocrData } = route.params
  const { t } = useTranslation()
  const { fields, review } = documentKinds[kind]
  const required = rules.required()
  const form = useForm(
    Object.fromEntries(fields.map((field) => [field, ocrData[field] ?? ''])) as Record<Field, string>,
    { name_front: required, identity_number: required, expiry_date: required },
  )
  const fieldOf = (field: Field) => {
    const label = t(`codes.oza.efrOnboarding.documents.preview.title.${labelOf(kind, field)}`)
    const choice = { label, ...form.choice(field) }
    if (field === 'nationalityCode') return <CountryCodeField key={field} {...choice} />
    if (field === 'gender')
      return (
        <RadioField
          key={field}
          {...choice}
          options={[
            { value: 'Male', label: t('codes.oza.efrOnboarding.documents.preview.male') },
            { value: 'Female', label: t('codes.oza.efrOnboarding.documents.preview.female') },
          ]}
        />
      )
    if (!isDay(field)) return <TextField key={field} label={label} maxLength={80} {...form.text(field)} />
    return (
      <DateField
        key={field}
        {...choice}
        value={choice.value ? readDate(choice.value).toDate() : null}
        maximumDate={field === 'expiry_date' ? undefined : new Date()}
        onChange={(day) => form.set(field, bankDay(day))}
      />
    )
  }
  return (
    <KycQuestionLayout
      step={kind}
      title={t(`codes.kyc.documents.${kind}`)}
      heading={t('codes.kyc.editDocument')}
      action={{
        label: t('lable.save'),
        onPress: form.submit((editedOCRData) => navigation.popTo(review, { editedOCRData })),
      }}
    >
      {fields.map(fieldOf)}
    </KycQuestionLayout>
  )
}
