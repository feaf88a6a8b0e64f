import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { useOnMount } from '@/core/navigation/useOnMount'
import { sendRequest } from '@/core/state/defineRequest'
import { customToFixed } from '@/core/utils/amounts'
import type { PaymentReceipt } from '../../routes'
import { CURRENCY } from '../../sdk/vevoEnums'
import { backToWallet } from '../../shared/backToWallet'
import { saveVevoPaymentTransactionDetails } from '../../shared/channel'
import { VevoLogo } from '../../shared/pictures'

type Props = {
  receipt: PaymentReceipt
  texts: 'vevo.sendMoney.payByQr' | 'vevo.sendMoney.payByMobileNo'
  info: KeyIn<Props['texts']>
  identifier: string
  benMobileNumber?: string
}

export function PaymentSuccess({ receipt, texts, info, identifier, benMobileNumber = '' }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { transactionRefNo, transactionAmount, transactionType, payeeName, balance } = receipt
  useOnMount(() => {
    const record = {
      transactionType,
      benName: payeeName,
      benMobileNumber,
      amount: customToFixed(transactionAmount),
      balance,
      status: 'success',
    } as const
    void sendRequest(dispatch, saveVevoPaymentTransactionDetails, record, { isBackground: true })
  })
  return (
    <ReceiptPage
      title={t(`${texts}.successMessage`)}
      text={t(`${texts}.${info}` as TextKey)}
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
