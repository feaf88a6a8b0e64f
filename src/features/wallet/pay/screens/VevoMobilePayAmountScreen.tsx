import {
  type ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY,
  ROUTE_VEVO_REVIEW_MOBILE_NO_PAY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { VevoPayAmountEntry } from '../components/VevoPayAmountEntry'
import { withCountryCode } from '../payees'

export default function VevoMobilePayAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY>) {
  const { payeeName, payeeMobileNo, payeeType } = route.params
  return (
    <VevoPayAmountEntry
      payee={{ id: payeeMobileNo, name: payeeName, identifier: withCountryCode(payeeMobileNo), type: payeeType }}
      onNext={(entry) => navigation.navigate(ROUTE_VEVO_REVIEW_MOBILE_NO_PAY, { ...route.params, ...entry })}
    />
  )
}
