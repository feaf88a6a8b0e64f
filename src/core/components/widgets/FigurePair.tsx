import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Bone } from '@/core/components/loaders/Skeleton'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'

type Figure = { label?: string; value: ReactNode; loading?: boolean; onPress?: () => void }

/** A card with two figures, each in a row with its name. */
export function FigurePair({ figures }: { figures: readonly Figure[] }) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      {figures.map(({ label, value, loading, onPress }, at) => (
        <Touchable key={at} aria-busy={loading} onPress={onPress} style={[styles.row, at > 0 && styles.second]}>
          <Text variant="subtitle3" style={styles.label}>
            {label}
          </Text>
          {loading ? <Bone style={styles.bone} /> : value}
          {onPress && (
            <Icon size={16} themeVariant="neutral.BlueishGray">
              <ChevronForwardIcon />
            </Icon>
          )}
        </Touchable>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      paddingHorizontal: spacing.md,
      borderRadius: radius.lg,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.low,
    },
    // With large text, the figure wraps below its name.
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md },
    second: { borderTopWidth: 1, borderTopColor: theme.get('neutral.200') },
    label: { flex: 1, minWidth: '30%' },
    bone: { width: 96, height: 22, borderRadius: radius.xs },
  }),
)
