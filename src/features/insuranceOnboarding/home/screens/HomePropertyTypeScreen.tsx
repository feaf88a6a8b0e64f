/*
 * Asks for the type of the property and leads on to the choice of covers. The answer lives in the
 * journey's state and not in the screen, so one given earlier is selected again on return, and the
 * button stays disabled until there is one.
 */
import { RadioField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_COVER_OPTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { PROPERTY_DATA } from '../covers'
import { selectPropertyDetail } from '../state'
import { propertyTypeFormatter } from '../useHomeQuoteRows'
import { useHomeStep } from '../useHomeStep'

/**
 * PROPERTY_DATA alone decides which options there are and in which order. The test ids are built
 * from its values, so changing a value changes them too.
 */
const propertyData = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) =>
  Object.values(PROPERTY_DATA).map((value) => ({
    value,
    label: propertyTypeFormatter(w, value),
    testID: `Radio${value}PropertyType`,
  }))

export default function HomePropertyTypeScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const { answers, frame, dispatch } = useHomeStep(0.1)
  return (
    <Step
      frame={frame}
      heading={w('propertyType.typeofProperty')}
      disabled={!answers.propertyId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_COVER_OPTION)}
    >
      <RadioField
        options={propertyData(w)}
        value={answers.propertyId}
        onChange={(propertyId) => dispatch(selectPropertyDetail({ propertyId }))}
      />
    </Step>
  )
}
