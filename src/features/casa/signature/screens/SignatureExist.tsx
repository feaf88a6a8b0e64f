/*
 * Tells customers whose signature is already held that there is nothing to capture, and leads them
 * to the dashboard.
 */
import { ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'

export default function SignatureExist() {
  const text = useTexts('codes.oza.signatureCapture.signatureExist')
  return (
    <ResultPage title={text('title')} text={text('des')} action={{ label: text('button'), onPress: backToDashboard }} />
  )
}
