import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_FAILURE_MESSAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Referred } from '../components/Referred'

/** `tailorMade`: the building itself is priced individually, not just an item. */
export default function HomeCallBackErrorScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_HOME_FAILURE_MESSAGE>) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.errorMsg')
  return (
    <Referred
      heading={w('callYouBack')}
      subHeading={w(route.params.tailorMade ? 'showingInterest35Mi' : 'showingInterest75per')}
      contact={`${w('incaseOfAny')} ${w('emailId')}. ${w('staffShall')}`}
    />
  )
}
