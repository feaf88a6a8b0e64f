import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Section, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = { label: string; totalBlocks: number; selectedBlock: number; leftSubtext: string; rightSubtext: string }

/** A scale whose blocks are filled up to the selected one. */
export function StepBlocks({ label, totalBlocks, selectedBlock, leftSubtext, rightSubtext }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <Section gap="sm">
      <View style={styles.row}>
        <Text wrap variant="subtitle3">
          {label}
        </Text>
        <Text variant="subtitle3">
          {t('digitalAuthorization.suitability.level', { level: selectedBlock, levels: totalBlocks })}
        </Text>
      </View>
      <View aria-hidden style={styles.row}>
        {Array.from({ length: totalBlocks }, (_, at) => (
          <View
            key={at}
            style={[
              styles.block,
              { backgroundColor: theme.get(at < selectedBlock ? 'category.blue.700' : 'category.blue.50') },
            ]}
          />
        ))}
      </View>
      <View aria-hidden style={styles.row}>
        <Text variant="paragraph5" grey>
          {leftSubtext}
        </Text>
        <Text variant="paragraph5" grey>
          {rightSubtext}
        </Text>
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs },
  block: { flex: 1, height: spacing.md, borderRadius: radius.xs },
})
