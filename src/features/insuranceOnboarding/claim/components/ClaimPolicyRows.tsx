import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, ListRow, LogoLoader } from '@/core/components'
import { CarIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { INSURANCE_JOURNEY } from '../../shared/constants'
import { isDateExpired } from '../../shared/formats'
import { clearAllJourneyData, type PortfolioPolicy } from '../../shared/state'
import { termOf } from '../../shared/terms'
import { motorClaimDetails, type MotorClaimProgress, saveMotorClaimJourney } from '../state'
import { claimStepLeft, claimSteps } from '../steps'
import '../texts'
import { claimStatusOf } from '../tracker'
import { usePolicyAnalytics } from '../usePolicyAnalytics'

export const carNameOf = ({ vehicleMake = '', vehicleModel = '' }: PortfolioPolicy) =>
  `${vehicleMake} ${vehicleModel}`.trim()

/** A claim that has been started can be continued even after its policy has expired. */
export const canBeClaimedOn = ({ insuranceType, claimStatus, claimId, policyExpiryDate }: PortfolioPolicy) =>
  insuranceType === INSURANCE_JOURNEY.MOTOR_INSURANCE &&
  (Boolean(claimStatus || claimId) || !isDateExpired(policyExpiryDate))

/** Motor policies. Each one opens a new claim, its saved claim, or the status of its claim. */
export function ClaimPolicyRows({ policies }: { policies: PortfolioPolicy[] }) {
  const w = useTexts('codes.insuranceOnboarding.motorClaim')
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const reportPolicy = usePolicyAnalytics()

  const begin = (claim: MotorClaimProgress) => {
    dispatch(clearAllJourneyData())
    dispatch(saveMotorClaimJourney(claim))
    // Opens the earlier steps as well, so that Back leads to their input.
    for (const step of claimSteps.slice(0, claimSteps.indexOf(claimStepLeft(claim)) + 1)) navigation.navigate(step)
  }
  const resuming = useLazyRead(motorClaimDetails)
  const resume = async ({ claimId, resumeRouteId, policyNumber }: PortfolioPolicy) => {
    const saved = await resuming.send({ claimId })
    if (saved.ok) begin({ claimId, resumeRouteId, ...saved.response, policyNumber, cancelJourney: true })
  }

  const onPressCard = (policy: PortfolioPolicy) => {
    const { policyNumber, claimStatus, claimId } = policy
    reportPolicy(policy)
    if (claimStatus) navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB, { policy })
    else if (claimId) resume(policy)
    else begin({ claimId: 0, policyNumber })
  }
  const stateOf = ({ claimStatus, claimId }: PortfolioPolicy) =>
    claimStatus
      ? w('claimIs', { status: termOf(claimStatusOf(claimStatus)) })
      : w(claimId ? 'continueClaim' : 'newClaim')

  return (
    <>
      <InfoMessageRow infoMessage={w('claimsAre')} />
      <View>
        {policies.map((policy) => (
          <ListRow
            key={policy.policyNumber}
            icon={<CarIcon />}
            title={carNameOf(policy)}
            text={`${policy.policyNumber}\n${stateOf(policy)}`}
            onPress={() => onPressCard(policy)}
          />
        ))}
      </View>
      {resuming.waiting && <LogoLoader />}
    </>
  )
}
