import { useState } from 'react'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { PASSCODE_KEY } from '@/core/device/storageKeys'
import { ROUTE_PASSCODE_CONFIRM, ROUTE_PASSCODE_ENTER, type ROUTE_PASSCODE_SELECT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { PASSCODE_MODE } from '../components/PasscodePad'
import { PasscodePage } from '../components/PasscodePage'

/** Lets the customer choose a passcode. Asks for the current one first, if there is one. */
export default function PasscodeSelectScreen({ navigation, route }: ScreenProps<typeof ROUTE_PASSCODE_SELECT>) {
  const [visits, setVisits] = useState(0)

  useOnFocus(async () => {
    // Resets the pad when the customer comes back from the confirmation.
    setVisits(visits + 1)
    // If the storage can't be read, there may be a passcode.
    const isSet = await SecureStorageUtils.getValue(PASSCODE_KEY).catch(() => true)
    if (isSet && route.params?.isOwner !== true) navigation.replace(ROUTE_PASSCODE_ENTER)
  })

  return (
    <PasscodePage
      key={visits}
      mode={PASSCODE_MODE.SELECT}
      onComplete={() => navigation.navigate(ROUTE_PASSCODE_CONFIRM)}
    />
  )
}
