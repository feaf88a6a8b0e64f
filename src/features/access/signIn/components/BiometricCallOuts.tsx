import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { Switch } from '@/core/components/forms/Switch'
import { Icon } from '@/core/components/icons/Icon'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { BIOMETRIC_TYPES } from '@/core/device/biometricTypes'
import type { BiometricProfile } from '@/core/device/biometrics'
import type { TextKey } from '@/core/i18n/textKeys'
import { ROUTE_BIOMETRIC_SETTINGS } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getDotBacgroundColor } from '@/themes/dotColor'
import { BIOMETRIC_USAGE_VARIANT } from '../../shared/types'
import { BiometricBadge } from './BiometricBadge'

export type BiometricInfo = Partial<BiometricProfile> & { enableBiometric?: boolean }

type RowProps = TouchableProps & { biometric: BiometricInfo; text: TextKey; end?: ReactNode }

function CallOutRow({ biometric, text, end, ...press }: RowProps) {
  const { t } = useTranslation()
  return (
    <Touchable aria-label={t(text)} {...press} style={styles.row}>
      <BiometricBadge support={biometric.support} />
      <Text aria-hidden variant="subtitle3" style={styles.text}>
        {t(text)}
      </Text>
      {end}
    </Touchable>
  )
}

/** `support` is empty if the customer has turned the sensor off since. The badge shows a finger then, too. */
export const retryTitle = ({ support }: BiometricInfo) =>
  `biometric.${support === BIOMETRIC_TYPES.FACEID ? support : BIOMETRIC_TYPES.TOUCHID}.signin.retry.title` as const

const calloutTitle = ({ support }: BiometricInfo) =>
  `biometric.${support === BIOMETRIC_TYPES.FACEID ? support : BIOMETRIC_TYPES.TOUCHID}.signin.callout.title` as const

/** Offers biometric sign-in on a registered phone. */
export const BiometricRetryCallOut = ({ biometric, onLogin }: { biometric: BiometricInfo; onLogin: () => void }) => (
  <CallOutRow biometric={biometric} text={retryTitle(biometric)} onPress={onLogin} />
)

/** The phone supports biometrics, but no finger or face is enrolled yet. */
export const BiometricSettingsCallOut = ({
  biometric,
  navigation,
}: {
  biometric: BiometricInfo
  navigation: Navigate
}) => (
  <CallOutRow
    biometric={biometric}
    text={calloutTitle(biometric)}
    end={
      <Icon>
        <ChevronForwardIcon />
      </Icon>
    }
    onPress={() => navigation.navigate(ROUTE_BIOMETRIC_SETTINGS, { biometricVariant: BIOMETRIC_USAGE_VARIANT.LOGIN })}
  />
)

type SwitchProps = { biometric: BiometricInfo; bioValue: boolean; onBiometricChange: (isOn: boolean) => void }

/** Lets the customer enable biometrics with the next sign-in. */
export function BiometricSwitchCallOut({ biometric, bioValue, onBiometricChange }: SwitchProps) {
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const { t } = useTranslation()
  const text = calloutTitle(biometric)
  const flip = () => {
    if (!bioValue) reportClick(ClickEventCodes.ENABLE_BIOMETRIC)
    onBiometricChange(!bioValue)
  }
  return (
    <CallOutRow
      biometric={biometric}
      text={text}
      // Screen readers use the switch instead of the row, but the whole row can be pressed.
      accessible={false}
      role="presentation"
      aria-label={undefined}
      tabIndex={-1}
      onPress={flip}
      end={
        <Switch
          accessibilityLabel={t(text)}
          value={bioValue}
          onValueChange={flip}
          style={{ borderColor: getDotBacgroundColor(segment) || '#fff' }}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    minHeight: 64,
    paddingHorizontal: 12,
    borderRadius: radius.lg,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  text: { flex: 1 },
})
