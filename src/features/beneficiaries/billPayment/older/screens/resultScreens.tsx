/*
 * Shows the end of a bill payment: first the result, then the receipt on request. Both screens
 * take the payment from the store through usePaid, and show NothingChosen when it gives undefined.
 * Only the result screen looks at the route params, for a failure. Done on either screen calls
 * leave, which ends the journey and clears the store.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, ResultPage, Section } from '@/core/components'
import { ReceiptPage, Reference } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT,
  type ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BILL_CURRENCY } from '../../billerCodes'
import { billerComponent } from '../../billerKits'
import { totalOf } from '../../billTexts'
import { billPayment, clearBillPaymentBeneficiary } from '../../state'
import { NothingChosen, usePaymentInfo } from '../paymentInfo'
import { SavePayee } from '../SavePayee'

/** The payment that has just been made, and the way out that forgets it. */
function usePaid() {
  const dispatch = useDispatch()
  const { info, payment } = usePaymentInfo()
  const outcome = useAppSelector((state) => state.beneficiaries.billpayment.payment.pay.response)
  const leave = () => {
    // The journey ends before the store is cleared. Without the payment or its outcome usePaid
    // gives undefined, and a screen still open would turn into NothingChosen.
    finishJourney()
    dispatch(clearBillPaymentBeneficiary())
    dispatch(billPayment.clear())
  }
  // info is spread first, so the account, total and reference set here win over fields of the same
  // name in it.
  return payment && outcome
    ? { ...info, account: payment.account, total: totalOf(payment), reference: outcome.referenceNo, leave }
    : undefined
}

export function BillPaymentResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS>) {
  const { t } = useTranslation()
  const paid = usePaid()
  // The hooks above have to run on each render, so the early returns come after them.
  if (route.params.error)
    return (
      <ResultPage
        variant="error"
        title={t('olderBills.wentWrong')}
        text={route.params.reason}
        action={{ label: t('common.back'), onPress: () => navigation.goBack() }}
      />
    )
  if (!paid) return <NothingChosen />
  return (
    <ReceiptPage
      title={t('olderBills.debited')}
      summary={{ amount: paid.total, currency: BILL_CURRENCY, to: { name: paid.paidTo, identifier: paid.identifier } }}
      secondary={{
        label: t('olderBills.viewReceipt'),
        onPress: () => navigation.navigate(ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT),
      }}
      onDone={paid.leave}
    >
      {paid.isAdhoc && <SavePayee account={paid.account} />}
    </ReceiptPage>
  )
}

export function BillPaymentReceiptScreen() {
  const { t } = useTranslation()
  const paid = usePaid()
  if (!paid) return <NothingChosen />
  // The reference may be missing or empty. Its row is then left out, and the rest of the receipt
  // still shows.
  return (
    <Page title={t('olderBills.receipt')} action={{ label: t('lable.done'), onPress: paid.leave }}>
      {!!paid.reference && <Reference label={t('olderBills.reference')} reference={paid.reference} />}
      <Section title={t('olderBills.summary')}>
        <ReviewList
          rows={[
            { label: t('olderBills.paidTo'), value: paid.paidTo },
            { label: t(billerComponent(paid.serviceCode).label), value: paid.identifier },
          ]}
        />
      </Section>
    </Page>
  )
}
