import { ROUTE_REVIEW_PAY_BY_QR, type ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getBeneficiaryUserTypeFromQr } from '@/core/utils/payeeQr'
import { VevoPayAmountEntry } from '../components/VevoPayAmountEntry'

export default function VevoPayByQrAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY>) {
  const { code } = route.params
  return (
    <VevoPayAmountEntry
      payee={{
        id: code.qrCodeString,
        name: code.payeeName,
        identifier: code.payeeCity,
        type: getBeneficiaryUserTypeFromQr(code.qrCodeString),
      }}
      fixedAmount={Number(code.amount) > 0 ? code.amount : undefined}
      onNext={(entry) => navigation.navigate(ROUTE_REVIEW_PAY_BY_QR, { code, ...entry })}
    />
  )
}
