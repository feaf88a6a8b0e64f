import { Loaded, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useRead } from '@/core/state/useRead'
import { customerPortfolio } from '../../shared/state'
import { canBeClaimedOn, ClaimPolicyRows } from '../components/ClaimPolicyRows'

export default function MotorClaimPolicyListScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim')
  return (
    <Page title={w('documentList.title')}>
      <Loaded
        state={useRead(customerPortfolio)}
        empty={w('noMotorPolicy')}
        isEmpty={(policies) => !policies.some(canBeClaimedOn)}
      >
        {(policies) => <ClaimPolicyRows policies={policies.filter(canBeClaimedOn)} />}
      </Loaded>
    </Page>
  )
}
