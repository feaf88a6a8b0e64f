import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { useDeviceInfo } from '@/core/device/useDeviceInfo'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { tryOutside } from '@/core/platform/openOutside'
import './texts'

const walletPackageOf = (manufacturer: string) =>
  manufacturer.toLowerCase() === 'samsung' ? 'com.samsung.android.spay' : 'com.google.android.apps.walletnfcrel'

/** Returns false if the phone has no wallet app. */
async function openCardWalletApp(manufacturer: string) {
  if (Platform.OS === 'ios') return tryOutside('shoebox://')
  if (Platform.OS !== 'android') return false
  try {
    const { openApplication } = await import('expo-intent-launcher')
    openApplication(walletPackageOf(manufacturer))
    return true
  } catch {
    return false
  }
}

/** Opens the phone's wallet app, where the customer adds the card. */
export function useCardWalletApp() {
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence')
  const { manufacturer = '' } = useDeviceInfo()
  return async () => {
    if (Platform.OS === 'android' && !manufacturer) return
    if (!(await openCardWalletApp(manufacturer))) errorFloatingMessage(dispatch, text('walletAppNotFound'), true)
  }
}
