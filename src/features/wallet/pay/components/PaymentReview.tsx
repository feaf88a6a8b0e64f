import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow } from '@/core/components'
import { authenticate } from '@/core/device/biometrics'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Party } from '@/core/journey/summary'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { VevoBiometricPopup } from '../../dashboard/sheets'
import { useVevoPaymentErrorNavigation } from '../../errors/errorNavigation'
import type { AttemptedPayment, PaymentEntry, PaymentReceipt } from '../../routes'
import type { PaymentAnswer } from '../../sdk/types'
import { CURRENCY } from '../../sdk/vevoEnums'
import { useLookInWallet } from '../../shared/hooks'
import { VevoLogo } from '../../shared/pictures'

type Props<Payment> = {
  order: Order<Payment, PaymentAnswer>
  payment: NoInfer<Payment>
  entry: PaymentEntry
  to: Party
  record: Omit<AttemptedPayment['requestParams'], 'balance'>
  onPaid: (receipt: PaymentReceipt) => void
}

export function PaymentReview<Payment>({ order, payment, entry, to, record, onPaid }: Props<Payment>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { amount: transactionAmount, remarks, balance } = entry
  const { navigateToErrorScreen } = useVevoPaymentErrorNavigation()
  const { send, waiting } = useOrder(order, {
    onSuccess: (response) =>
      onPaid({ ...response, transactionAmount, payeeName: record.benName, transactionType: record.transactionType }),
    onError: (error) => navigateToErrorScreen(error, { requestParams: { ...record, balance }, transactionAmount }),
    lost: useLookInWallet(),
  })

  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const [needsSetUp, setNeedsSetUp] = useState(false)
  const confirm = async () => {
    setIsSheetOpen(true)
    const { success, error } = await authenticate()
    setIsSheetOpen(false)
    if (success) send(payment)
    else if (error === 'lost') setNeedsSetUp(true)
    else if (!error?.endsWith('cancel'))
      errorFloatingMessage(
        dispatch,
        t(`vevo.sendMoney.${error === 'lockout' ? 'sensorLocked' : 'notRecognised'}`),
        true,
      )
  }

  return (
    <ReviewPage
      progress={0.75}
      summary={{
        amount: transactionAmount,
        currency: CURRENCY,
        from: { name: t('vevo digital wallet') },
        to,
        rows: [{ label: t('vevo.sendMoney.remarks'), value: remarks }],
      }}
      footer={<VevoLogo />}
      action={{ label: t('vevo.sendMoney.payNow'), loading: isSheetOpen || waiting, onPress: confirm }}
    >
      <InfoMessageRow infoMessage={t('vevo.sendMoney.isFinal')} />
      {needsSetUp && <VevoBiometricPopup onDismiss={() => setNeedsSetUp(false)} />}
    </ReviewPage>
  )
}
