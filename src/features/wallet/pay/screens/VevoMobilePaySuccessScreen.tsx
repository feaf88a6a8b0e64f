import type { ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PaymentSuccess } from '../components/PaymentSuccess'
import { withCountryCode } from '../payees'

const VevoMobilePaySuccessScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS>) => (
  <PaymentSuccess
    receipt={params}
    texts="vevo.sendMoney.payByMobileNo"
    info="successInfo"
    identifier={withCountryCode(params.payeeMobileNo)}
    benMobileNumber={`0${params.payeeMobileNo}`}
  />
)

export default VevoMobilePaySuccessScreen
