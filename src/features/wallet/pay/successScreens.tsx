import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import type { ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS, ROUTE_VEVO_PAY_BY_QR_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { customToFixed } from '@/core/utils/amounts'
import { backToWallet } from '../backToWallet'
import { saveVevoPaymentTransactionDetails } from '../channel'
import { VevoLogo } from '../components/pictures'
import type { PaymentReceipt } from '../routes'
import { CURRENCY } from '../sdk/vevoEnums'
import { withCountryCode } from './payees'
import '../texts'

type Props = { receipt: PaymentReceipt; texts: string; info: string; identifier: string; benMobileNumber?: string }

function PaymentSuccess({ receipt, texts, info, identifier, benMobileNumber = '' }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { transactionRefNo, transactionAmount, transactionType, payeeName, balance } = receipt
  useOnOpen(() => {
    const record = {
      transactionType,
      benName: payeeName,
      benMobileNumber,
      amount: customToFixed(transactionAmount),
      balance,
    }
    dispatch(saveVevoPaymentTransactionDetails.request({ ...record, status: 'success' }))
  })
  return (
    <ReceiptPage
      title={t(`${texts}.successMessage`)}
      text={t(`${texts}.${info}`)}
      reference={transactionRefNo}
      summary={{
        amount: transactionAmount,
        currency: CURRENCY,
        from: { name: t('vevo digital wallet') },
        to: { name: payeeName, identifier },
      }}
      footer={<VevoLogo />}
      doneLabel={t(`${texts}.successBottomCta`)}
      onDone={backToWallet}
    />
  )
}

export const VevoMobilePaySuccessScreen = ({
  route: { params },
}: ScreenProps<typeof ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS>) => (
  <PaymentSuccess
    receipt={params}
    texts="vevo.sendMoney.payByMobileNo"
    info="successInfo"
    identifier={withCountryCode(params.payeeMobileNo)}
    benMobileNumber={`0${params.payeeMobileNo}`}
  />
)

export const VevoPayByQrSuccessScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_VEVO_PAY_BY_QR_SUCCESS>) => (
  <PaymentSuccess
    receipt={params}
    texts="vevo.sendMoney.payByQr"
    info={params.beneficiaryUserType === 'CONSUMER' ? 'successInfoCustomer' : 'successInfoMerchant'}
    identifier={params.payeeCity}
  />
)
