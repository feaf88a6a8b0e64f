import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS, type ROUTE_VEVO_REVIEW_MOBILE_NO_PAY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { payByMobileNoVevo } from '../../sdk/requests'
import { COUNTRY_CODE, CURRENCY_CODE } from '../../sdk/vevoEnums'
import { PaymentReview } from '../components/PaymentReview'
import { withCountryCode } from '../payees'

export default function VevoMobilePayReviewScreen({ route }: ScreenProps<typeof ROUTE_VEVO_REVIEW_MOBILE_NO_PAY>) {
  const { payeeName, payeeMobileNo, payeeType, amount, remarks } = route.params
  const number = withCountryCode(payeeMobileNo)
  return (
    <PaymentReview
      order={payByMobileNoVevo}
      payment={{
        amount,
        remarks,
        currency: CURRENCY_CODE,
        countryCode: COUNTRY_CODE,
        mobileNumber: payeeMobileNo,
        payeeUserType: payeeType,
      }}
      entry={route.params}
      to={payeeName ? { name: payeeName, identifier: number } : { name: number }}
      record={{ transactionType: 'P2PM', benName: payeeName, benMobileNumber: `0${payeeMobileNo}` }}
      onPaid={(receipt) => finishJourney(ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS, { ...receipt, payeeMobileNo })}
    />
  )
}
