import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { reportClick } from '@/core/analytics/reportClick'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ListRow, useForm } from '@/core/components'
import { BankIcon, BriefcaseIcon, GlobeIcon, HomeIcon } from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import { backToDashboard } from '@/core/navigation/navigationService'
import { BusinessIndustriesChecklist } from '@/features/applicant/employment/BusinessIndustriesChecklist'
import { CrsDeclarationPage } from '../../declarations/CrsDeclarationPage'
import type { CrsDeclaration } from '../../declarations/state'
import { KycQuestionLayout } from '../KycQuestionLayout'
import { EMPLOYMENT_STATUS, KYCEventCodes, RESIDENT_TYPE } from '../constants'
import type { StepName } from '../steps'
import { useKycStep } from '../useKycStep'
import '../texts'

function Industries({ step, heading }: { step: StepName; heading: TextKey }) {
  const { t } = useTranslation()
  const { next } = useKycStep(step)
  const form = useForm({ list: undefined as string[] | undefined }, { list: (list) => !list && t('kit.required') })
  const submit = form.submit(({ list }) => {
    reportClick(list?.length ? KYCEventCodes.HIGH_RISK : KYCEventCodes.LOW_RISK)
    next({ listOfHighRiskCompanies: list })
  })
  return (
    <KycQuestionLayout step={step} heading={t(heading)} onContinue={submit}>
      <BusinessIndustriesChecklist {...form.choice('list')} />
    </KycQuestionLayout>
  )
}

export const HighRiskBusiness = () => <Industries step="business" heading={'codes.kyc.highRisk.question'} />
export const SponsorHighRiskBusiness = () => (
  <Industries step="sponsorBusiness" heading={'codes.kyc.sponsor.highRiskQuestion'} />
)

export function CrsInKycJourney() {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { profile, next, progress } = useKycStep('tax')
  const submit = (crsDetailsFinal: CrsDeclaration) => {
    addEventParam(ExtraEventParams.CRS_DETAILS, crsDetailsFinal.taxResidency)
    next({ crsDetailsFinal })
  }
  return (
    <CrsDeclarationPage
      progress={progress}
      onExit={backToDashboard}
      saved={profile.crsDetailsFinal ?? profile.crsDetails}
      showPlaceOfBirthInput={!profile.crsDetails?.countryOfBirth}
      label={t('codes.kyc.buttonText.continue')}
      onSubmit={submit}
    />
  )
}

export function ResidencyStatus() {
  const { t } = useTranslation()
  const { next } = useKycStep('residence')
  const answer = (uaeResident: string, event: string) => () => {
    reportClick(event)
    next({ uaeResident })
  }
  return (
    <KycQuestionLayout
      step="residence"
      title={t('codes.kyc.residency.title')}
      heading={t('codes.kyc.residency.question')}
    >
      <View testID="residencyStatus">
        <ListRow
          icon={<HomeIcon />}
          title={t('codes.kyc.residency.labels.uaeResidentTitle')}
          text={t('codes.kyc.residency.labels.uaeResidentSubTitle')}
          onPress={answer(RESIDENT_TYPE.RESIDENT, KYCEventCodes.UAE_RESIDENT)}
        />
        <ListRow
          icon={<GlobeIcon />}
          title={t('codes.kyc.residency.labels.notUaeResidentTitle')}
          text={t('codes.kyc.residency.labels.notUaeResidentSubTitle')}
          onPress={answer(RESIDENT_TYPE.NON_RESIDENT, KYCEventCodes.UAE_NON_RESIDENT)}
        />
      </View>
    </KycQuestionLayout>
  )
}

export function SponsorEmployment() {
  const { t } = useTranslation()
  const { next } = useKycStep('sponsorEmployment')
  return (
    <KycQuestionLayout
      step="sponsorEmployment"
      testID="sponsorEmployment"
      title={t('codes.kyc.sponsor.employmentTitle')}
      heading={t('codes.kyc.sponsor.employmentStatusQuestion')}
    >
      <View>
        <ListRow
          icon={<BankIcon />}
          title={t('codes.kyc.sponsor.selfEmployed')}
          onPress={() => next({ sponsorEmploymentType: EMPLOYMENT_STATUS.SELF_EMPLOYED })}
        />
        <ListRow
          icon={<BriefcaseIcon />}
          title={t('codes.kyc.sponsor.salaried')}
          onPress={() => next({ sponsorEmploymentType: EMPLOYMENT_STATUS.EMPLOYED })}
        />
      </View>
    </KycQuestionLayout>
  )
}
