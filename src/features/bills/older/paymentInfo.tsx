import { useTranslation } from 'react-i18next'
import { EmptyState, Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { ReviewData } from '../paymentRules'
import type { BillerAccount, PaymentInfo } from '../types'

export const infoOf = (account: BillerAccount): PaymentInfo => ({
  serviceCode: account.serviceTypeCode,
  identifier: account.accountNumber,
  nickname: account.nickname,
  salikPin: account.salikPinCode,
  dpPublicKeyIndex: account.dpPublicKeyIndex,
  dpRandomNumber: account.dpRandomNumber,
  isAdhoc: !account.id,
})

/** The choices made so far, also in the formats that the shared components need. */
export function usePaymentInfo() {
  const info = useAppSelector((state) => state.beneficiaries.billpayment.payment.paymentInfo.selectedItem) ?? {}
  const {
    serviceCode,
    identifier,
    nickname,
    salikPin,
    dpPublicKeyIndex,
    dpRandomNumber,
    paidAmount,
    billRefNo,
    dueAmount,
  } = info
  const account: BillerAccount | undefined =
    serviceCode && identifier
      ? {
          serviceTypeCode: serviceCode,
          accountNumber: identifier,
          nickname,
          salikPinCode: salikPin,
          dpPublicKeyIndex,
          dpRandomNumber,
        }
      : undefined
  const payment: ReviewData | undefined =
    account && paidAmount ? { account, amount: paidAmount, billRefNo, dueAmount } : undefined
  return { info, account, payment }
}

/** Shown if a link has opened a step without the previous ones. */
export function NothingChosen() {
  const { t } = useTranslation()
  const start = () => finishJourney(ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION)
  return (
    <Page title={t('myBillPayments.billPayments')}>
      <EmptyState
        title={t('olderBills.nothingChosen')}
        action={{ label: t('lable.selectABeneficiary'), onPress: start }}
      />
    </Page>
  )
}
