import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_HOME_FAILURE_MESSAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useWords } from '../useWords'
import '../texts'

type Referral = { heading: string; subHeading: string }

/** The end of a journey that the app can't finish, with what happens instead. */
function Referred({ heading, subHeading, contact }: Referral & { contact?: string }) {
  const { t } = useTranslation()
  const w = useWords()
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="info"
      title={heading}
      text={subHeading}
      action={{ label: t('lable.done'), onPress: backToDashboard }}
    >
      <InfoMessageRow infoMessage={contact ?? w('writeToUs', { address: w('assuranceMail') })} />
    </ResultPage>
  )
}

export const InsuranceFailureMessageScreen = ({ route }: { route: { params: Referral } }) => (
  <Referred {...route.params} />
)

/** `tailorMade`: it is the building that is priced by hand, and not a single item. */
export function HomeCallBackErrorScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_HOME_FAILURE_MESSAGE>) {
  const w = useWords('quote.homeInsurance.errorMsg')
  return (
    <Referred
      heading={w('callYouBack')}
      subHeading={w(route.params.tailorMade ? 'showingInterest35Mi' : 'showingInterest75per')}
      contact={`${w('incaseOfAny')} ${w('emailId')}. ${w('staffShall')}`}
    />
  )
}
