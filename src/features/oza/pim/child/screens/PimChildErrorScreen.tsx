import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_PIM_CHILD_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Film } from '@/features/campaigns/shared/pictures'
import { getPimChildErrorDetails } from '../errors'

export default function PimChildErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIM_CHILD_ERROR>) {
  const { t } = useTranslation()
  const { errorCode, animationUrl, hideBackHomeButton } = route.params
  const { errorMessage, errorDetails, buttonLabel } = getPimChildErrorDetails(t, errorCode)
  return (
    <ResultPage
      variant="error"
      picture={animationUrl ? <Film url={animationUrl} width={180} height={180} /> : undefined}
      title={errorMessage}
      text={errorDetails}
      action={{ label: buttonLabel, onPress: () => navigation.goBack() }}
      secondary={
        hideBackHomeButton ? undefined : { label: t('codes.oza.pim.child.backToHome'), onPress: backToDashboard }
      }
    />
  )
}
