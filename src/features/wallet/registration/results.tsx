import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CheckIcon, IdCardIcon } from '@/core/components/icons/drawings'
import { FaceIllustration, FingerprintIllustration } from '@/core/components/messages/illustrations'
import { BIOMETRIC_TYPES } from '@/core/device/biometricTypes'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC, type ROUTE_VEVO_REGISTRATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFeatures } from '@/features/access/biometrics/usage'
import '@/features/access/biometrics/texts'
import { backToWallet } from '../backToWallet'
import { WalletIllustration } from '../components/pictures'
import '../texts'

export function VevoRegistrationKycUpdateScreen() {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<WalletIllustration sign={<IdCardIcon />} />}
      title={t('vevo.registration.kyc.title')}
      text={t('vevo.registration.kyc.message')}
      secondary={{ label: t('vevo.notNow'), onPress: backToWallet }}
      action={{
        label: t('vevo.registration.kyc.bottomCta'),
        onPress: () => finishJourney(NAVIGATOR_KYC),
      }}
    />
  )
}

export function VevoRegistrationSuccessScreen({ route }: ScreenProps<typeof ROUTE_VEVO_REGISTRATION_SUCCESS>) {
  const { t } = useTranslation()
  const { support } = useBiometricInfo()
  useBackKey(backToWallet)
  const hasBiometrics = route.params.biometricStatus !== 'NO_BIOMETRIC_SUPPORT'
  const texts = `vevo.registration.success.${hasBiometrics ? 'biometricRegistered' : 'biometricNotSupported'}`
  const kind = support === BIOMETRIC_TYPES.FACEID ? support : BIOMETRIC_TYPES.TOUCHID
  const Biometry = kind === BIOMETRIC_TYPES.FACEID ? FaceIllustration : FingerprintIllustration
  return (
    <ResultPage
      picture={hasBiometrics ? <Biometry width={180} /> : <WalletIllustration sign={<CheckIcon />} />}
      title={t(`${texts}.heading`)}
      text={t(hasBiometrics ? `${texts}.message.${kind}` : `${texts}.message`)}
      action={{ label: t(`${texts}.bottomCta`), onPress: backToWallet }}
    >
      {hasBiometrics && (
        <View>
          {getFeatures().map(({ id, description }) => (
            <ListRow key={id} icon={<CheckIcon />} title={t(description)} />
          ))}
        </View>
      )}
    </ResultPage>
  )
}
