import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useParty } from '../../shared/AccountSelectWithModal'
import { showCasaError } from '../../shared/errorCodes'
import { useSegment } from '../../shared/segment'
import { depositRows } from '../depositRows'
import { redeemDeposit } from '../state'
import { useDeposit } from '../useDeposit'

export default function RedeemDepositInConclusionScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION>) {
  const text = useTexts('codes.casa.deposits.redeemDeposit.screen2')
  const onReceipt = useTexts('codes.casa.deposits.redeemDeposit.redeemSuccess')
  const { productDetails, ...entered } = route.params
  const { deposit, price, unlessEnded } = useDeposit(productDetails)
  const redemption =
    entered.redemptionMode === 'FULL' ? { ...entered, amount: Number(deposit.currentBalance) } : entered
  const { isIslamic } = useSegment()
  const to = useParty(redemption.liqudationAccount, text('transferTo'))
  const redeemed = {
    label: onReceipt('redeemed'),
    value: getCurrencyFormattedString(redemption.amount, deposit.depositCurrency),
    note: onReceipt(isIslamic ? 'excludedIslamic' : 'excluded'),
  }
  const { send, waiting } = useOrder(redeemDeposit, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS, { ...receipt, summary: { to, rows: [redeemed] } }),
    onError: unlessEnded(showCasaError),
  })
  return (
    <ReviewPage
      title={text('heading')}
      summary={{
        caption: text('youAreRedeeming'),
        amount: redemption.amount,
        currency: deposit.depositCurrency,
        to,
        rows: depositRows(text, deposit),
      }}
      price={price}
      action={{ label: text('redeemDeposit'), onPress: () => send(redemption), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text(isIslamic ? 'earlyIslamic' : 'early')} />
    </ReviewPage>
  )
}
