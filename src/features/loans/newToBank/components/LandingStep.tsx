import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CheckIcon, ExclamationIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

export type BadgeStatus = 'success' | 'warning'

type Props = { number: number; status?: BadgeStatus; title: string; children: ReactNode }

/** A step of the application. It shows its number until it is done or needs attention. */
export function LandingStep({ number, status, title, children }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.step}>
      <View style={[styles.badge, { backgroundColor: status ? colors.semantic[status] : colors.primary }]}>
        {status ? (
          <Icon colour={colors.background}>{status === 'success' ? <CheckIcon /> : <ExclamationIcon />}</Icon>
        ) : (
          <Text variant="subtitle3" color={colors.background}>
            {number}
          </Text>
        )}
      </View>
      <View style={styles.words}>
        <Text variant="subtitle3" role="heading">
          {title}
        </Text>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: spacing.md },
  badge: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: spacing.sm },
})
