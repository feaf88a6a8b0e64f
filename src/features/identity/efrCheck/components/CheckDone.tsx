import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { CheckOptions } from '../routes'

export function CheckDone({ title, text, picture, successRoute }: CheckOptions & ResultPageProps) {
  const { t } = useTranslation()
  const goOn = () => finishJourney(successRoute ?? ROUTE_DASHBOARD, undefined)
  useBackKey(goOn)
  const label = t(successRoute ? 'efrCheck.pending.success.buttonLabel' : 'efrCheck.livenessCheck.success.buttonLabel')
  return <ResultPage picture={picture} title={title} text={text} action={{ label, onPress: goOn }} />
}
