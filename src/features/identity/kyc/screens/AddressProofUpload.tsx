import { useTranslation } from 'react-i18next'
import { FieldBox, FileUploadPicker, FileUploadType, RadioField, rules, TextField, useForm } from '@/core/components'
import type { LocalFile } from '@/core/files/fileTypes'
import { multipart } from '@/core/files/multipart'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { CountryCodeField } from '@/features/applicant/fields'
import { inLatinLetters } from '../../shared/fields'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { isNonResident, needsAddressProof } from '../profile'
import { addressUpload } from '../state'
import { useKycStep } from '../useKycStep'

const LINES = ['addressLine1', 'addressLine2', 'addressLine3'] as const
const acceptableAddressProofsTypes = ['utilityBill', 'rental', 'bank']

export default function AddressProofUpload() {
  const { t } = useTranslation()
  const { profile, about, next } = useKycStep('address')
  const allowAddressUpload = needsAddressProof(profile)
  const isAbroad = isNonResident(profile)
  const known = profile.addressFormDetails ?? profile.addressDetails
  // A customer who has moved into or out of the UAE starts with an empty address.
  const hasMoved = known?.country && isAbroad === (known.country === 'AE')
  const { addressLine1 = '', addressLine2 = '', addressLine3 = '', country = '' } = (!hasMoved && known) || {}
  const required = rules.required()
  const form = useForm(
    {
      addressLine1,
      addressLine2,
      addressLine3,
      country: isAbroad ? country : 'AE',
      proofType: '',
      proof: undefined as LocalFile | undefined,
    },
    {
      addressLine1: [required, inLatinLetters()],
      addressLine2: inLatinLetters(),
      addressLine3: [required, inLatinLetters()],
      country: required,
      ...(allowAddressUpload && { proofType: required, proof: required }),
    },
    { keeps: about },
  )
  const uploading = useOrder(addressUpload, { onLost: showRepeatable })
  const submit = form.submit(async ({ proofType, proof: file, ...addressFormDetails }) => {
    if (allowAddressUpload) {
      const { ok } = await uploading.send({
        profileId: profile.id,
        form: multipart({ documentType: 'ADDRESSPROOF', documentName: proofType, file }),
      })
      if (!ok) return
    }
    next({ addressFormDetails, addressProof: allowAddressUpload, addressProofType: proofType })
  })
  const { ref, error } = form.choice('proof')
  return (
    <KycQuestionLayout
      step="address"
      title={t('codes.kyc.addressProof.header')}
      heading={t('codes.kyc.addressProof.question')}
      onContinue={submit}
      loading={uploading.waiting}
    >
      {LINES.map((line) => (
        <TextField
          key={line}
          testID={line}
          label={t(`codes.kyc.addressProof.labels.${line}`)}
          maxLength={70}
          {...form.text(line)}
        />
      ))}
      {isAbroad && (
        <CountryCodeField
          testID="addressLine4"
          label={t('codes.kyc.addressProof.labels.country')}
          without={['AE']}
          {...form.choice('country')}
        />
      )}
      {allowAddressUpload && (
        <>
          <RadioField
            label={t('codes.kyc.addressProof.proof')}
            options={acceptableAddressProofsTypes.map((value) => ({
              value,
              label: t(`codes.kyc.addressProof.types.${value}.title`),
              text: t(`codes.kyc.addressProof.types.${value}.text`),
            }))}
            {...form.choice('proofType')}
          />
          <FieldBox ref={ref} error={error}>
            <FileUploadPicker
              type={FileUploadType.IMAGEANDPDF}
              title={t('codes.kyc.addressProof.add')}
              previewTitle={t('codes.kyc.addressProof.proof')}
              maxSize={5_000_000}
              compressionProps={{ maxWidth: 1600, maxHeight: 1600, quality: 85 }}
              initFileData={form.values.proof}
              onSelect={(file) => form.set('proof', file)}
              onRemove={() => form.set('proof', undefined)}
            />
          </FieldBox>
        </>
      )}
    </KycQuestionLayout>
  )
}
