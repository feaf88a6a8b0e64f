import { createElement } from 'react'
import { useTranslation } from 'react-i18next'
import { AppHeader, Button, CHIP_SIZE, Icon, ICON_SIZE, Layout, LogoLoader, UserMessage } from '@/core/components'
import { FingerprintIcon } from '@/core/components/icons/drawings'
import { getBiometricIcon } from '@/core/device/biometricIcon'
import { useAppReady } from '@/core/device/useAppReady'
import { navigate } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_POST_LOGIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} from '@/core/navigation/routeNames'
import { BIOMETRIC_USAGE_VARIANT } from '../../types'
import { type BiometricScreenProps, getBiometricUsageConfig } from '../usage'

/** The phone could know the customer's face or finger, but does not yet: tells how to change that. */
export default function BiometricEnablePromptScreen({ route }: BiometricScreenProps) {
  const { biometricVariant } = route.params ?? {}
  const { t } = useTranslation()
  const { ready, biometric } = useAppReady()
  if (!ready) return <LogoLoader />

  const texts = `biometric.${biometric.support}.enable`
  const goBack = () => {
    if (biometricVariant === BIOMETRIC_USAGE_VARIANT.LOGIN)
      navigate(NAVIGATOR_PRE_LOGIN, { screen: ROUTE_NEW_OR_EXISTING_USER_SCREEN })
    else if (biometricVariant === BIOMETRIC_USAGE_VARIANT.VEVO) {
      const screen = getBiometricUsageConfig(biometricVariant).onWithoutBiometricClickRoute
      navigate(NAVIGATOR_POST_LOGIN, { screen: ROUTE_DASHBOARD, params: { screen } })
    }
  }
  return (
    <Layout.Scrollable header={<AppHeader headerText={t(`${texts}.headerText`)} hideRight />}>
      <UserMessage
        variant={
          <Icon chip chipSize={CHIP_SIZE.XL} size={ICON_SIZE.XL} themeVariant="accent">
            {createElement(getBiometricIcon(biometric.support) ?? FingerprintIcon)}
          </Icon>
        }
        heading={t(`${texts}.heading`)}
        subHeading={t(`${texts}.subHeading`)}
      />
      <Button primary onPress={goBack}>
        {t(`${texts}.btnText`)}
      </Button>
    </Layout.Scrollable>
  )
}
