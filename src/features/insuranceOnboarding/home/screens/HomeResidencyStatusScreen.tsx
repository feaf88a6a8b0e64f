/*
 * Asks whether the customer lives in the property or rents it out, then goes on to the property
 * type. The choice is written to the journey's state at once and read back from there as the
 * selected option, so the screen holds nothing itself.
 */
import { InfoMessageRow, RadioField } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_PROPERTY_TYPE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { RESIDENCY_DATA } from '../covers'
import { selectResidencyDetail } from '../state'
import { useHomeStep } from '../useHomeStep'

const residencyData = (w: Translate<'liveIn' | 'rentedOut'>) => [
  { value: RESIDENCY_DATA.ILIVE_IN, label: w('liveIn') },
  { value: RESIDENCY_DATA.RENTED_ITOUT, label: w('rentedOut') },
]

/**
 * The state, the action and the address order all read this answer as redidentId, so the spelling
 * can only be changed in all of them together.
 */
export default function HomeResidencyStatusScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.isRentedProperty')
  const { answers, frame, dispatch } = useHomeStep(0.1)
  return (
    <Step
      frame={frame}
      heading={w('propertyRented')}
      disabled={!answers.redidentId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_PROPERTY_TYPE)}
    >
      <RadioField
        options={residencyData(w)}
        value={answers.redidentId}
        onChange={(redidentId) => dispatch(selectResidencyDetail({ redidentId }))}
      />
      <InfoMessageRow infoMessage={w('insuranceCover')} />
    </Step>
  )
}
