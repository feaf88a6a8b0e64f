import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard } from '@/core/navigation/navigationService'
import { useWords } from '../useWords'
import '../texts'

/** The end of a journey that the app can't finish, with what happens instead. */
export function InsuranceFailureMessageScreen({
  route,
}: {
  route: { params: { heading: string; subHeading: string } }
}) {
  const { t } = useTranslation()
  const w = useWords()
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="info"
      title={route.params.heading}
      text={route.params.subHeading}
      action={{ label: t('lable.done'), onPress: backToDashboard }}
    >
      <InfoMessageRow infoMessage={w('writeToUs', { address: w('assuranceMail') })} />
    </ResultPage>
  )
}
