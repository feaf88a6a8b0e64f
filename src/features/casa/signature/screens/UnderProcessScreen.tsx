import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'

export default function UnderProcessScreen() {
  const text = useTexts('codes.oza.signatureCapture.underProcess')
  return (
    <ResultPage
      variant="inProgress"
      header={<PageHeader title={text('header')} />}
      title={text('main')}
      text={text('desc')}
      action={{ label: text('button'), onPress: backToDashboard }}
    />
  )
}
