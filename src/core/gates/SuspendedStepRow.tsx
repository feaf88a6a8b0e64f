import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ArrowForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = { title: string; icon?: ReactElement<DrawingProps> }

/** A step that a suspended customer takes to get everything back. */
export function SuspendedStepRow({ title, icon = <ArrowForwardIcon /> }: Props) {
  const theme = useTheme()
  return (
    <View style={styles.row}>
      <Icon colour={theme.get('semantic.error')}>{icon}</Icon>
      <Text variant="paragraph4" style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  title: { flex: 1 },
})
