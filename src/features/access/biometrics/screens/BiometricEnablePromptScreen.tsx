import { createElement } from 'react'
import { useTranslation } from 'react-i18next'
import { AppHeader, CHIP_SIZE, Icon, ICON_SIZE, LogoLoader, ResultPage } from '@/core/components'
import { FingerprintIcon } from '@/core/components/icons/drawings'
import { getBiometricIcon } from '@/core/device/biometricIcon'
import { useAppReady } from '@/core/device/useAppReady'
import { backToDashboard } from '@/core/navigation/navigationService'
import { BIOMETRIC_USAGE_VARIANT } from '../../shared/types'
import type { BiometricScreenProps } from '../usage'
import { useWayOn } from '../useWayOn'

/** Explains how to set up face or fingerprint recognition on a phone that supports it. */
export default function BiometricEnablePromptScreen({ route }: BiometricScreenProps) {
  const { biometricVariant } = route.params ?? {}
  const { t } = useTranslation()
  const { ready, biometric } = useAppReady()
  const goOn = useWayOn(biometricVariant)
  if (!ready) return <LogoLoader />

  const texts = `biometric.${biometric.support}.enable`
  const goBack = biometricVariant === BIOMETRIC_USAGE_VARIANT.LOGIN ? backToDashboard : goOn
  return (
    <ResultPage
      header={<AppHeader headerText={t(`${texts}.headerText`)} hideRight />}
      picture={
        <Icon chip chipSize={CHIP_SIZE.XL} size={ICON_SIZE.XL} themeVariant="accent">
          {createElement(getBiometricIcon(biometric.support) ?? FingerprintIcon)}
        </Icon>
      }
      title={t(`${texts}.heading`)}
      text={t(`${texts}.subHeading`)}
      action={{ label: t(`${texts}.btnText`), onPress: goBack }}
    />
  )
}
