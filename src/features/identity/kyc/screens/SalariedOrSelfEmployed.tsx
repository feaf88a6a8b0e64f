import { useTranslation } from 'react-i18next'
import { BannerVariant, InlineBanner } from '@/core/components'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { ROUTE_KYC_EDIT_EMPLOYMENT, ROUTE_KYC_UNKNOWN_EMPLOYMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { EMPLOYMENT_STATUS } from '../constants'
import { employmentFacts, isNonResident } from '../profile'
import { useEfrIdentityDetails, useHolderName, useKycStep } from '../useKycStep'

/** Confirms the employer or the customer's own company on record. */
export default function SalariedOrSelfEmployed({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { profile, update, next } = useKycStep('employment')
  const holder = useHolderName()
  const identity = useEfrIdentityDetails()
  const { isSelfEmployed, isSponsorMismatch, l2VisaProfession } = employmentFacts(profile, identity)
  const company = profile.company || profile.employerName
  const change = () => navigation.navigate(ROUTE_KYC_UNKNOWN_EMPLOYMENT)
  const confirm = () => {
    const answers = {
      newStatus: isSelfEmployed ? EMPLOYMENT_STATUS.SELF_EMPLOYED : EMPLOYMENT_STATUS.EMPLOYED,
      newCompany: isSelfEmployed ? company : '',
      newemployerName: isSelfEmployed ? '' : profile.employerName || company,
      newCompanyCode: undefined,
      l2VisaProfession,
      addressProofRequired: identity.efrAddressProofRequired,
    }
    if (!isSponsorMismatch) return next(answers)
    update(answers)
    change()
  }
  const sponsor = !isNonResident(profile) && (identity.efrVisaSponsor || profile.visaSponsorName)
  return (
    <KycQuestionLayout
      step="employment"
      title={t('codes.kyc.employment.title')}
      heading={t(
        isSponsorMismatch
          ? 'codes.kyc.employment.employer.employmentDetails'
          : 'codes.kyc.employment.employer.updateEmployment',
      )}
      intro={t(
        isSponsorMismatch
          ? 'codes.kyc.employment.employer.employmentDetailsDesc'
          : 'codes.kyc.employment.employer.helperText',
      )}
      action={{
        label: t(isSponsorMismatch ? 'codes.kyc.buttonText.continue' : 'codes.kyc.employment.employer.buttonYes'),
        onPress: confirm,
      }}
      secondary={isNonResident(profile) && { label: t('codes.kyc.employment.employer.buttonNo'), onPress: change }}
    >
      {isSponsorMismatch && (
        <InlineBanner variant={BannerVariant.WARNING} message={t('codes.kyc.employment.employer.mismatchError')} />
      )}
      <OcrDataReviewCard
        flat
        hidePictureSlot
        name={holder}
        otherData={[
          { label: t('codes.kyc.employment.employer.companyName'), value: company },
          ...(sponsor ? [{ label: t('codes.kyc.employment.employer.sponsorName'), value: sponsor }] : []),
        ]}
        onEdit={() => navigation.navigate(ROUTE_KYC_EDIT_EMPLOYMENT)}
      />
    </KycQuestionLayout>
  )
}
