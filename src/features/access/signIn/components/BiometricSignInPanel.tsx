import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Link } from '@/core/components/links/Link'
import { Loader } from '@/core/components/loaders/Loader'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { isOzaApp } from '@/core/utils/segments'
import { BiometricBadge } from './BiometricBadge'
import { type BiometricInfo, retryTitle } from './BiometricCallOuts'
import { QuickBalanceCallout } from './QuickBalanceCallout'

const SIGN = 112

type Props = {
  biometric: BiometricInfo
  navigation: Navigate
  onSignIn: () => void
  isSigningIn?: boolean
  onGetQuickBalance: () => void
  /** Not offered in the digital brand's app, where customers can't send money. */
  onSendMoney: () => void
}

/** Biometric sign-in and its alternatives. */
export function BiometricSignInPanel(props: Props) {
  const { biometric, navigation, onSignIn, isSigningIn, onGetQuickBalance, onSendMoney } = props
  const { t } = useTranslation()
  return (
    <View style={styles.panel}>
      <View style={styles.middle}>
        <Touchable onPress={onSignIn} style={styles.target}>
          <View style={styles.sign}>
            {isSigningIn ? <Loader /> : <BiometricBadge support={biometric.support} size={SIGN} />}
          </View>
          <Text variant="heading5" align="center">
            {t(retryTitle(biometric))}
          </Text>
        </Touchable>
        <Link
          center
          text={t('lable.usernamePasswordInstead')}
          analyticsId={ClickEventCodes.USE_USERNAME_INSTEAD}
          onPress={() => navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)}
        />
      </View>
      <QuickBalanceCallout onPress={onGetQuickBalance} />
      {!isOzaApp() && (
        <Button transparent onPress={onSendMoney}>
          {t('biometric.sendMoney')}
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, gap: spacing.md },
  middle: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: spacing.xxl,
    paddingVertical: spacing.xl,
  },
  target: { alignItems: 'center', gap: spacing.lg },
  sign: { height: SIGN },
})
