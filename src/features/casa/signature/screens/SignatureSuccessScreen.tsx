import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'

export default function SignatureSuccessScreen() {
  const text = useTexts('codes.oza.signatureCapture.successScreen')
  return (
    <ReceiptPage
      title={text('main')}
      text={text('desc')}
      doneLabel={text('secondaryButton')}
      onDone={backToDashboard}
    />
  )
}
