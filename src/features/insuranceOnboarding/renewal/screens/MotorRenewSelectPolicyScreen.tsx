import { ListPage, ListRow } from '@/core/components'
import { CarIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_MOTOR_RENEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useInsuranceRenewal } from '../useInsuranceRenewal'

export default function MotorRenewSelectPolicyScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.select_policy.motorInsurance.renew')
  const { state, vehicles } = useInsuranceRenewal()
  return (
    <ListPage
      title={w('title')}
      heading={w('heading')}
      state={state}
      items={state.response ? vehicles : undefined}
      empty={{ title: w('none'), text: w('noneText') }}
      row={({ policyNumber, vehicleMake, vehicleModel }) => (
        <ListRow
          icon={<CarIcon />}
          title={`${vehicleMake} ${vehicleModel}`}
          text={policyNumber}
          onPress={() => navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW, { policyNumber, fromInsPortfolio: false })}
        />
      )}
    />
  )
}
