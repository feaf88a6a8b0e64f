import type { ROUTE_VEVO_PAY_BY_QR_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PaymentSuccess } from '../components/PaymentSuccess'

const VevoPayByQrSuccessScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_VEVO_PAY_BY_QR_SUCCESS>) => (
  <PaymentSuccess
    receipt={params}
    texts="vevo.sendMoney.payByQr"
    info={params.beneficiaryUserType === 'CONSUMER' ? 'successInfoCustomer' : 'successInfoMerchant'}
    identifier={params.payeeCity}
  />
)

export default VevoPayByQrSuccessScreen
