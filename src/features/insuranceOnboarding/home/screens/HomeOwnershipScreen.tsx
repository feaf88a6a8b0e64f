import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE,
  ROUTE_INSURANCE_HOME_PROPERTY_TYPE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { OWNERSHIP_DATA } from '../covers'
import { selectOwnerShipDetail } from '../state'
import { useHomeStep } from '../useHomeStep'

export default function HomeOwnershipScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.typeOfOwner')
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, dispatch } = useHomeStep(0.1)
  const { TENANT, MYSELF, SPOUSE, CO_OWNED } = OWNERSHIP_DATA
  const ownerShipData = [
    ['imTenant', TENANT],
    ['imOwner', MYSELF],
    ['mySpouse', SPOUSE],
    ['coOwned', CO_OWNED],
  ] as const
  const choose = (ownerShipId: string) => {
    addEventParam('Owner', ownerShipId)
    if (ownerShipId !== answers.ownerShipId) dispatch(selectOwnerShipDetail({ ownerShipId }))
  }
  return (
    <Step
      frame={frame}
      heading={w('ownerType')}
      disabled={!answers.ownerShipId}
      onNext={() =>
        navigation.navigate(
          answers.ownerShipId === TENANT ? ROUTE_INSURANCE_HOME_PROPERTY_TYPE : ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE,
        )
      }
    >
      <RadioField
        options={ownerShipData.map(([key, value]) => ({
          value,
          label: w(key),
          text: w(`${key}Info`),
          testID: `Radio${value}`,
        }))}
        value={answers.ownerShipId}
        onChange={choose}
      />
    </Step>
  )
}
