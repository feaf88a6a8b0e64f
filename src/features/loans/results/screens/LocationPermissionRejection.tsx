import { ROUTE_LOANS_LOCATION_PERMISSION_REJECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openSettings } from '@/core/permissions/askDevice'
import { useLoanExit } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { LoanResult } from '../components/LoanResult'

export default function LocationPermissionRejection({
  route,
}: ScreenProps<typeof ROUTE_LOANS_LOCATION_PERMISSION_REJECTION>) {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
  const home = { label: lt('actions.backToDashBoard'), onPress: exit }
  // `openSettings` is missing in a browser.
  const buttons = openSettings
    ? { secondary: home, action: { label: lt('actions.locationServiceBtn'), onPress: () => openSettings?.() } }
    : { action: home }
  return <LoanResult variant="error" {...route.params} {...buttons} />
}
