import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSlab } from '@/core/journey/AccountSlab'
import { useTheme } from '@/core/theme/theme'

/** Shows the answer that led to this step. */
export function SelectedAnswerCard({ text }: { text: string }) {
  const { slab } = useSlab()
  const { colors } = useTheme()
  return (
    <View style={[slab, styles.card]}>
      <Text wrap>{text}</Text>
      <Icon colour={colors.semantic.success}>
        <CheckIcon />
      </Icon>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
})
