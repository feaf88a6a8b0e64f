import { View } from 'react-native'
import { ListRow, Page, Section } from '@/core/components'
import { ClockIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_PET_DOCUMENT_LIST,
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
  ROUTE_INSURANCE_PET_TYPE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { JourneyRow } from '../../shared/components/JourneyRow'
import { Points } from '../../shared/components/pieces'
import { petSteps } from '../petInsuranceConstants'
import { petDetailsStartFromLeft, petPolicies } from '../state'
import { useBeginPet } from '../usePetStep'

export default function PetJourneySelectionScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding')
  const begin = useBeginPet()
  const left = useRead(petDetailsStartFromLeft).response
  const insured = useRead(petPolicies).response ?? []
  const lastStep = left?.resumeRouteId
  // The chosen plan isn't restored, so the customer chooses it again.
  const later = lastStep ? ROUTE_INSURANCE_PET_QUOTE_OPTIONS : ROUTE_INSURANCE_PET_TYPE
  const step = petSteps.find((one) => one === lastStep) ?? later
  return (
    <Page title={w('pet_insurance_heading')} heading={w('journeys.heading')}>
      <View>
        <JourneyRow id="buyNew" onPress={() => navigation.navigate(ROUTE_INSURANCE_PET_DOCUMENT_LIST)} />
        <JourneyRow id="retrieveQuote" onPress={() => navigation.navigate(ROUTE_INSURANCE_PET_RETRIEVE_QUOTE)} />
        {!!left?.petId && (
          <ListRow
            icon={<ClockIcon />}
            title={w('journeys.whereLeft')}
            text={left.name}
            onPress={() => begin(left, step)}
          />
        )}
      </View>
      {insured.length > 0 && (
        <Section title={w('petInsurance.insuredPets')}>
          <Points points={insured.map(({ petName = '', policyNumber }) => ({ title: petName, text: policyNumber }))} />
        </Section>
      )}
    </Page>
  )
}
