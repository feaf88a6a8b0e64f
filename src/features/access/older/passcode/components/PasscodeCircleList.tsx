import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { View } from 'react-native'
import { LeftToRight } from '@/core/components/forms/LeftToRight'
import { useTheme } from '@/core/theme/theme'

export const PASSCODE_STATUS = { RESET: 'RESET', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const
export type PasscodeStatus = keyof typeof PASSCODE_STATUS

const EMPTY = 'rgb(221, 224, 233)'
const filled: Partial<Record<PasscodeStatus, string>> = { ERROR: 'rgb(176, 0, 32)', SUCCESS: 'rgb(13, 169, 49)' }

type Props = { length: number; count: number; status: PasscodeStatus }

/** One dot per digit. Shows how many are entered, and whether the passcode was right. */
export function PasscodeCircleList({ length, count, status }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const colour = filled[status] ?? theme.get('primary')
  return (
    <LeftToRight
      accessible
      aria-live="polite"
      aria-label={t(status === PASSCODE_STATUS.ERROR ? 'passcode.wrong' : 'passcode.entered', {
        entered: count,
        length,
      })}
      style={styles.row}
    >
      {Array.from({ length }, (_, at) => (
        <View key={at} style={[styles.dot, { backgroundColor: at < count ? colour : EMPTY }]} />
      ))}
    </LeftToRight>
  )
}

const styles = StyleSheet.create({
  row: { width: 200, alignSelf: 'center', justifyContent: 'space-between' },
  dot: { width: 16, height: 16, borderRadius: 8 },
})
