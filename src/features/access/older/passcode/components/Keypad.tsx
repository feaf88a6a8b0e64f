import { createElement } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import { LeftToRight } from '@/core/components/forms/LeftToRight'
import { BackspaceIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { getBiometricIcon } from '@/core/device/biometricIcon'
import { BIOMETRIC_TYPES, type BiometricType } from '@/core/device/biometricTypes'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import '../texts'

export const OPTION_KEY = { HELP: 'HELP' } as const
export const BACKSPACE = -1

/** A digit, the backspace, or an alternative to the passcode. */
export type PasscodeKey = number | BiometricType | typeof OPTION_KEY.HELP

type Props = {
  optionKey?: typeof OPTION_KEY.HELP
  /** Replaces the backspace. */
  actionKey?: BiometricType
  onPress: (key: PasscodeKey) => void
}

const digits = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
]

/** The number pad for a passcode. */
export function Keypad({ optionKey, actionKey, onPress }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const ink = onPage(theme.get('primary'))
  const actionLabel = { [BIOMETRIC_TYPES.FACEID]: 'useFace', [BIOMETRIC_TYPES.TOUCHID]: 'useFingerprint' } as const

  const digit = (value: number) => (
    <Touchable key={value} isRepeatable onPress={() => onPress(value)} style={styles.key}>
      <Text variant="heading3" color={ink}>
        {value}
      </Text>
    </Touchable>
  )
  return (
    <View style={styles.pad}>
      {digits.map((row) => (
        <LeftToRight key={row[0]} style={styles.row}>
          {row.map(digit)}
        </LeftToRight>
      ))}
      <LeftToRight style={styles.row}>
        {optionKey ? (
          <Touchable onPress={() => onPress(optionKey)} style={styles.key}>
            <Text variant="buttonLink2" color={ink}>
              {t('passcode.forgot')}
            </Text>
          </Touchable>
        ) : (
          <View style={styles.key} />
        )}
        {digit(0)}
        <Touchable
          aria-label={t(`passcode.${actionKey ? actionLabel[actionKey] : 'delete'}`)}
          onPress={() => onPress(actionKey ?? BACKSPACE)}
          style={styles.key}
        >
          <Icon size={ICON_SIZE.XL} colour={ink}>
            {createElement((actionKey && getBiometricIcon(actionKey)) ?? BackspaceIcon)}
          </Icon>
        </Touchable>
      </LeftToRight>
    </View>
  )
}

const styles = StyleSheet.create({
  pad: { gap: spacing.md, alignSelf: 'center' },
  row: { gap: spacing.lg },
  key: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
})
