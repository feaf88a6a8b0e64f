import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CheckIcon } from '@/core/components/icons/drawings'
import { FaceIllustration, FingerprintIllustration } from '@/core/components/messages/illustrations'
import { BIOMETRIC_TYPES } from '@/core/device/biometricTypes'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import type { ROUTE_VEVO_REGISTRATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFeatures } from '@/features/access/biometrics/usage'
import { backToWallet } from '../../shared/backToWallet'
import { WalletIllustration } from '../../shared/pictures'

export default function VevoRegistrationSuccessScreen({ route }: ScreenProps<typeof ROUTE_VEVO_REGISTRATION_SUCCESS>) {
  const { t } = useTranslation()
  const { support } = useBiometricInfo()
  useBackKey(backToWallet)
  const hasBiometrics = route.params.biometricStatus !== 'NO_BIOMETRIC_SUPPORT'
  const texts = hasBiometrics
    ? 'vevo.registration.success.biometricRegistered'
    : 'vevo.registration.success.biometricNotSupported'
  const kind = support === BIOMETRIC_TYPES.FACEID ? support : BIOMETRIC_TYPES.TOUCHID
  const Biometry = kind === BIOMETRIC_TYPES.FACEID ? FaceIllustration : FingerprintIllustration
  return (
    <ResultPage
      picture={hasBiometrics ? <Biometry width={180} /> : <WalletIllustration sign={<CheckIcon />} />}
      title={t(`${texts}.heading`)}
      text={t(
        hasBiometrics
          ? `vevo.registration.success.biometricRegistered.message.${kind}`
          : 'vevo.registration.success.biometricNotSupported.message',
      )}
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
