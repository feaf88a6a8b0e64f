import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { backToDashboard } from '@/core/navigation/navigationService'
import { CrsDeclarationPage } from '../../declarations/components/CrsDeclarationPage'
import type { CrsDeclaration } from '../../declarations/state'
import { useKycStep } from '../useKycStep'

export default function CrsInKycJourney() {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { profile, about, next, progress } = useKycStep('tax')
  const submit = (crsDetailsFinal: CrsDeclaration) => {
    addEventParam(ExtraEventParams.CRS_DETAILS, crsDetailsFinal.taxResidency)
    next({ crsDetailsFinal })
  }
  return (
    <CrsDeclarationPage
      progress={progress}
      onExit={backToDashboard}
      keeps={about}
      saved={profile.crsDetailsFinal ?? profile.crsDetails}
      showPlaceOfBirthInput={!profile.crsDetails?.countryOfBirth}
      label={t('codes.kyc.buttonText.continue')}
      onSubmit={submit}
    />
  )
}
