/*
 * Warns the applicant that their employment can't be served and offers a single button as the way
 * on. That button passes setNavStackWitIndex a two-route list, the carousel first and the contact
 * info after it, instead of navigating from the current screen.
 */
import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { ROUTE_CASA_ONBOARDING_CAROUSAL, ROUTE_CASA_ONBOARDING_CONTACT_INFO } from '@/core/navigation/routeNames'
import { setNavStackWitIndex } from '../../navigation'

export default function EmploymentNotSupportedScreen() {
  const { t } = useTranslation()
  const restart = () => setNavStackWitIndex([ROUTE_CASA_ONBOARDING_CAROUSAL, ROUTE_CASA_ONBOARDING_CONTACT_INFO])
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader />}
      title={t('codes.casa.onboarding.employmentInfo.error')}
      text={t('codes.casa.onboarding.employmentInfo.errorDetails')}
      action={{ label: t('codes.casa.onboarding.employmentInfo.goBackToHome'), onPress: restart }}
    />
  )
}
