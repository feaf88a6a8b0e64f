import { loansClickEvents } from '@/core/analytics/journeys'
import { Page } from '@/core/components'
import { useVerifyCustomerJourney } from '../../application/steps'
import { useLoanJourney } from '../../shared/journey'
import { Consents } from '../../shared/pieces'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function NtbConsent() {
  const lt = useLoanTranslation()
  const { uuid } = useLoanJourney()
  const { verify, loading } = useVerifyCustomerJourney()
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.1}
      heading={lt('welcome.ntbTitle')}
      action={{
        label: lt('actions.agreeAndBegin'),
        onPress: () => verify({ uuid }),
        loading,
        analyticsId: loansClickEvents.GENERIC_CONSENT_AGREE_AND_PROCEED,
      }}
    >
      <Consents />
    </Page>
  )
}
