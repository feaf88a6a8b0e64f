import { ListRow } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_MOTOR_RENEW } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import '../../shared/texts'
import '../texts'
import { useInsuranceRenewal } from '../useInsuranceRenewal'

/** Offers to renew a motor policy that is due. */
export function MotorRenewalActionItem({ product }: { product: { policyNumber?: string } }) {
  const w = useTexts('codes.insuranceOnboarding')
  const navigation = useNavigation()
  const { vehicles, beingIssued } = useInsuranceRenewal()
  const isThis = ({ policyNumber }: { policyNumber: string }) => policyNumber === product.policyNumber
  if (beingIssued.some(isThis))
    return <ListRow icon={<RefreshIcon />} title={w('renewalPaid.title')} text={w('renewalPaid.text')} />
  const due = vehicles.find(isThis)
  if (!due) return null
  const renewal = due.quoteExists ? 'renewCtaInpolicyQuoted' : 'renewCtaInpolicy'
  return (
    <ListRow
      icon={<RefreshIcon />}
      title={w(due.daysToPolicyExpiry < 0 ? 'journeys.buyNew' : renewal)}
      onPress={() =>
        navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW, { policyNumber: due.policyNumber, fromInsPortfolio: true })
      }
    />
  )
}
