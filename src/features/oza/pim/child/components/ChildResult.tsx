import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { Film } from '@/features/campaigns/shared/pictures'

type Props = ResultPageProps & {
  animationUrl: string
  /** The label of the button to the home page. With an `action`, it is the second button. */
  homeLabel: string
}

/** The result page of a child's journey. */
export function ChildResult({ animationUrl, homeLabel, action, ...result }: Props) {
  useBackKey(backToDashboard)
  const home = { label: homeLabel, onPress: backToDashboard }
  return (
    <ResultPage
      {...result}
      picture={<Film url={animationUrl} loop={false} width={220} height={220} />}
      action={action ?? home}
      secondary={action && home}
    />
  )
}
