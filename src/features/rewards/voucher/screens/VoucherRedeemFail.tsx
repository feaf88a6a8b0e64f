import { textsIn } from '@/core/i18n/texts'
import { Reference } from '@/core/journey/ReceiptPage'
import { ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { NotRedeemed } from '../../shared/results'
import { failureTextOf } from '../voucherTexts'

const text = textsIn('productRewards.voucherRedeem')

export default function VoucherRedeemFail({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL>) {
  const { data, notEnoughPointsErrorDesc } = route.params
  const { errorCode, message } = data
  const known = failureTextOf(data)
  const words = `failure.${known ?? 'generalError'}`
  return (
    <NotRedeemed
      canRetry={!known}
      title={text(`${words}Title`)}
      text={errorCode === 'NOT_ENOUGH_POINTS' ? notEnoughPointsErrorDesc : text(`${words}Desc`)}
      button={text('failure.backToRewardsLabel')}
    >
      {errorCode === 'SYSTEM_ERROR_DEBITED' && !!message && (
        <Reference reference={message} label={text('failure.transactionRefNumber')} />
      )}
    </NotRedeemed>
  )
}
