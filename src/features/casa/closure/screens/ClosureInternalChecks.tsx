import { ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

export default function ClosureInternalChecks() {
  const text = useTexts('codes.casa.accountClosure.screen2')
  return <ResultPage variant="inProgress" title={text('someInternal')} text={text('stay')} />
}
