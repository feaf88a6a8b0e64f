/*
 * Lets a customer who is opening an account choose its currencies, between the risk profile and
 * the agreement. Nothing is ordered here: the choice goes to the store, and the agreement page
 * reads it from there and sends it with the signature.
 */
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_WEALTH_IMA, type ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { CurrencyChoice } from '../components/CurrencyChoice'
import { setAccountCurrencies } from '../state'
import { useWealthJourney } from '../useWealthJourney'

export default function WealthCurrencySelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION>) {
  const t = useTexts('codes.wealthOnboarding')
  const dispatch = useDispatch()
  const { asker, leave } = useWealthJourney()
  // Kept in the store and not in this page's state, since `WealthImaScreen` needs it, too. It also
  // outlasts this page, so the choice is still there on coming back.
  const chosen = useAppSelector((state) => state.wealthOnboarding.currencies)
  return (
    <Page title={t('stepper.account')} progress={0.7} onExit={leave} exitText={t('accountDetails.profileIsKept')}>
      <CurrencyChoice
        mode={asker.mode}
        heading={t(route.params.wasAssessed ? 'titles.account_details_cpra_done' : 'titles.account_details')}
        intro={t('titles.account_details_sub_txt')}
        chosen={chosen}
        onChange={(currencies) => dispatch(setAccountCurrencies(currencies))}
        action={{ label: t('next'), onPress: () => navigation.navigate(ROUTE_WEALTH_IMA) }}
      />
    </Page>
  )
}
