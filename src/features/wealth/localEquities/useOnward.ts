import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { navWithReset } from '@/core/navigation/navigationService'
import { NAVIGATOR_IPO_SUBSCRIPTION } from '@/core/navigation/routeNames'
import { openOutside } from '@/core/platform/openOutside'
import { VELMORA_TRADE_APP } from './localEquitiesConstants'
import { clearAllVelmSecurityDataRequest } from './state'

function useGetApp() {
  const text = useTexts('codes.wealthOnboarding.localEquities.startTrading')
  const link = Platform.OS === 'ios' ? VELMORA_TRADE_APP.iosLink : VELMORA_TRADE_APP.androidLink
  return { label: text('getApp'), onPress: () => openOutside(link) }
}

/**
 * The main button for a customer with an account: it opens the trading app, or the IPO that the account was opened for.
 */
export function useOnward(isForIpo = false) {
  const text = useTexts('codes.wealthOnboarding.localEquities.confirmation')
  const dispatch = useDispatch()
  const getApp = useGetApp()
  const toIpo = () => {
    dispatch(clearAllVelmSecurityDataRequest())
    navWithReset({}, NAVIGATOR_IPO_SUBSCRIPTION)
  }
  return isForIpo ? { label: text('toIpo'), onPress: toIpo } : getApp
}
