import { View } from 'react-native'
import { ListRow, Page, Section } from '@/core/components'
import { ClockIcon, DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_PET_DOCUMENT_LIST,
  ROUTE_INSURANCE_PET_PDF,
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS,
  ROUTE_INSURANCE_PET_TYPE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { InsuranceBenefitsLayout } from '../../common/components/InsuranceBenefitsLayout'
import { JourneyRow, SavedQuotes } from '../../common/components/JourneyRow'
import { Points } from '../../common/components/pieces'
import { useWords } from '../../common/useWords'
import { petBenefitsKey, petContent, petDocumentKey, petRetrieveKey, petSteps } from '../petInsuranceConstants'
import { petDetailsStartFromLeft, petPolicies, petRetrieveQuote } from '../state'
import { useBeginPet, usePetRows } from '../usePetStep'
import '../texts'

export function PetJourneySelectionScreen({ navigation }: ScreenProps) {
  const w = useWords()
  const begin = useBeginPet()
  const left = useRead(petDetailsStartFromLeft).response
  const insured = useRead(petPolicies).response ?? []
  const lastStep = left?.resumeRouteId
  // The plan that had been chosen is chosen again.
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

export function PetDocumentListScreen() {
  const w = useTexts(petBenefitsKey)
  const documents = useTexts(petDocumentKey)
  const common = useWords()
  const begin = useBeginPet()
  return (
    <InsuranceBenefitsLayout
      title={common('pet_insurance_heading')}
      heading={w('heading')}
      description={w('description')}
      highLightedFeatures={[1, 2, 3].map((at) => ({ title: w(`coverage${at}`) }))}
      kfsUrl={petContent.kfsUrl}
      kfsRoute={ROUTE_INSURANCE_PET_PDF}
      onClickCta={() => begin({}, ROUTE_INSURANCE_PET_TYPE)}
    >
      <Section title={documents('heading')}>
        <Points points={[1, 2, 3].map((at) => ({ icon: <DocumentIcon />, title: documents(`doc${at}`) }))} />
      </Section>
    </InsuranceBenefitsLayout>
  )
}

export function PetRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useWords()
  return (
    <SavedQuotes
      state={useRead(petRetrieveQuote)}
      describe={({ petDetails, quoteId, createdDate }) => ({
        title: petDetails?.name ?? w('pet_insurance_heading'),
        reference: quoteId,
        createdDate,
      })}
      onChoose={(quote) => navigation.navigate(ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS, { quote })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_PET_DOCUMENT_LIST)}
    />
  )
}

export function PetRetrieveQuoteDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS>) {
  const w = useTexts(petRetrieveKey)
  const begin = useBeginPet()
  const { quoteId, petDetails } = route.params.quote
  const rows = usePetRows(petDetails)
  return (
    <Page
      title={w('title')}
      action={{ label: w('seePlans'), onPress: () => begin(petDetails ?? {}, ROUTE_INSURANCE_PET_QUOTE_OPTIONS) }}
    >
      <ReviewList rows={[{ label: w('reference'), value: quoteId }, ...rows]} />
    </Page>
  )
}
