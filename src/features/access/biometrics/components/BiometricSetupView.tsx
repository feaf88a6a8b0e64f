import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Page, Icon, Link, Text } from '@/core/components'
import { CheckIcon, ClockIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { FaceIllustration, FingerprintIllustration } from '@/core/components/messages/illustrations'
import { spacing } from '@/core/components/spacing/Spacer'
import { BIOMETRIC_TYPES } from '@/core/device/biometrics'
import { getFeatures } from '../usage'

type Props = {
  onSkip?: () => void
  onAuthenticate?: () => void
  btnDisabled?: boolean
  biometric?: { support?: string }
}

const icons = [<ClockIcon key="0" />, <ShieldIcon key="1" />, <CheckIcon key="2" />]

/** Offers sign-in by face or finger. */
export function BiometricSetupView({ onSkip, onAuthenticate, btnDisabled = true, biometric }: Props) {
  const { t } = useTranslation()
  const isFace = biometric?.support === BIOMETRIC_TYPES.FACEID
  const Illustration = isFace ? FaceIllustration : FingerprintIllustration
  const section = isFace ? 'biometric.faceSetup' : 'biometric.fingerprintSetup'
  return (
    <Page
      onBack={false}
      headerRight={<Link text={t('biometric.faceSetup.headerRight')} themeVariant="primary" onPress={onSkip} />}
      picture={<Illustration width={200} />}
      heading={t(`${section}.titleText`)}
      intro={t('biometric.faceSetup.subTitle')}
      action={{
        label: t(`${section}.enableButton`),
        disabled: btnDisabled,
        onPress: onAuthenticate,
        analyticsId: ClickEventCodes.ENABLE_BIOMETRIC,
      }}
      isTextOnly
    >
      <View style={styles.features}>
        {getFeatures().map(({ id, description }, at) => (
          <View key={id} style={styles.feature}>
            <Icon chip>{icons[at]!}</Icon>
            <Text style={styles.text}>{t(description)}</Text>
          </View>
        ))}
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  features: { gap: spacing.md },
  feature: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  text: { flex: 1 },
})
