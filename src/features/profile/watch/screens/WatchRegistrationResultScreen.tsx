import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { KeyIn } from '@/core/i18n/textKeys'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_MANAGE_DEVICES,
  ROUTE_REGISTER_WATCH_SCREEN,
  type ROUTE_WATCH_REG_SUCCESS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BioRegStatus } from '../state'

export default function WatchRegistrationResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_WATCH_REG_SUCCESS_SCREEN>) {
  const { successStatus = BioRegStatus.SUCCESS } = route.params
  const { t } = useTranslation()
  useBackKey(backToDashboard)

  const button = (key: KeyIn<'codes.watchRegistration'>, onPress: () => void) => ({
    label: t(`codes.watchRegistration.${key}`),
    onPress,
  })
  const manageDevices = button('manageDevices', () =>
    navigation.replace(ROUTE_MANAGE_DEVICES, { navigationFunc: backToDashboard }),
  )

  if (successStatus === BioRegStatus.SUCCESS)
    return (
      <ResultPage
        title={t('codes.watchRegistration.successMessage')}
        text={t('codes.watchRegistration.successText')}
        action={button('done', backToDashboard)}
      />
    )
  if (successStatus === BioRegStatus.ERROR_MAX_DEVICES)
    return (
      <ResultPage
        variant="warning"
        title={t('codes.watchRegistration.alreadyRegisteredfailureMessage')}
        text={t('codes.watchRegistration.makeRoom')}
        secondary={button('doItLater', backToDashboard)}
        action={manageDevices}
      />
    )
  return (
    <ResultPage
      variant="error"
      title={t('codes.watchRegistration.failureMessage')}
      secondary={manageDevices}
      action={button('tryAgain', () => navigation.replace(ROUTE_REGISTER_WATCH_SCREEN))}
    />
  )
}
