import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AppHeader, Button, Icon, Layout, Link, Text } from '@/core/components'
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

/** Offers to sign in by face or finger from now on. */
export function BiometricSetupView({ onSkip, onAuthenticate, btnDisabled = true, biometric }: Props) {
  const { t } = useTranslation()
  const isFace = biometric?.support === BIOMETRIC_TYPES.FACEID
  const Illustration = isFace ? FaceIllustration : FingerprintIllustration
  const section = `biometric.${isFace ? 'face' : 'fingerprint'}Setup`
  return (
    <Layout.Scrollable
      header={
        <AppHeader
          hideLeft
          right={<Link text={t('biometric.faceSetup.headerRight')} themeVariant="primary" onPress={onSkip} />}
        />
      }
      style={styles.page}
    >
      <View style={styles.words}>
        <Text variant="heading3" role="heading">
          {t(`${section}.titleText`)}
        </Text>
        <Text variant="paragraph3" grey>
          {t('biometric.faceSetup.subTitle')}
        </Text>
      </View>
      <View style={styles.picture}>
        <Illustration width={200} height={200} />
      </View>
      <View style={styles.features}>
        {getFeatures().map(({ id, description }, at) => (
          <View key={id} style={styles.feature}>
            <Icon chip>{icons[at]!}</Icon>
            <Text variant="paragraph3" style={styles.text}>
              {t(description)}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.bottom}>
        <Button primary disabled={btnDisabled} onPress={onAuthenticate}>
          {t(`${section}.enableButton`)}
        </Button>
      </View>
    </Layout.Scrollable>
  )
}

const styles = StyleSheet.create({
  page: { gap: spacing.lg, paddingTop: spacing.sm },
  words: { gap: spacing.sm },
  picture: { alignItems: 'center' },
  features: { gap: spacing.md },
  feature: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  text: { flex: 1 },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
})
