import { useDispatch } from 'react-redux'
import { Page, Text } from '@/core/components'
import { BankIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_ONBOARDING_CAROUSAL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { clearAllDataRequest, setWealthNTBClient } from '@/features/casa/onboarding/wealthBundle/state'
import { Emblem } from '../components/Emblem'
import { useExit } from '../useExit'

export default function BeforeWeStartScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.investment')
  const dispatch = useDispatch()
  const proceed = () => {
    dispatch(clearAllDataRequest())
    dispatch(setWealthNTBClient({ isNTBWealthJourney: true }))
    navigation.navigate(ROUTE_CASA_ONBOARDING_CAROUSAL)
  }
  return (
    <Page
      {...useExit('initiateWealthJourney')}
      title={w('headerTitle')}
      picture={<Emblem icon={<BankIcon />} />}
      heading={w('beforeWeStart.beforeStart')}
      action={{ label: w('proceed'), onPress: proceed }}
    >
      <Text variant="subtitle2Bold">{w('beforeWeStart.openAccount')}</Text>
      <Text heighted>{w('beforeWeStart.elegibilityOrder')}</Text>
    </Page>
  )
}
