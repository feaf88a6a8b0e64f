import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListRow, Page } from '@/core/components'
import { ClockIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_HOME_CONTENT_BENEFITS,
  ROUTE_INSURANCE_HOME_COVER_OPTION,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
} from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { JourneyRow } from '../../shared/components/JourneyRow'
import { nextValueStep } from '../covers'
import { clearAllData, selectCoverDetail, selectOwnerShipDetail, setHomeInJourney, whereYouLeft } from '../state'

export default function HomeJourneySelectionScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding')
  const dispatch = useDispatch()
  const left = useRead(whereYouLeft).response
  // The customer answers again what the bank hasn't saved, starting with the covers.
  const step = left?.id && (nextValueStep(left.covers) ?? ROUTE_INSURANCE_HOME_COVER_OPTION)
  const resume = (at: FreeRoute) => {
    dispatch(clearAllData())
    dispatch(setHomeInJourney({ quoteId: left?.id }))
    dispatch(selectOwnerShipDetail({ ownerShipId: left?.ownershipType }))
    dispatch(selectCoverDetail({ covers: left?.covers }))
    navigation.navigate(at)
  }
  return (
    <Page title={w('home_insurance')} heading={w('journeys.heading')}>
      <View>
        <JourneyRow id="buyNew" onPress={() => navigation.navigate(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS)} />
        <JourneyRow
          id="retrieveQuote"
          onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE)}
        />
        {step && <ListRow icon={<ClockIcon />} title={w('journeys.whereLeft')} onPress={() => resume(step)} />}
      </View>
    </Page>
  )
}
