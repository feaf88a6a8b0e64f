import { StyleSheet, View } from 'react-native'
import { Text, Touchable } from '@/core/components'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { groundFor, inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import type { TransactionFilter } from '../../shared/types'

type Props = {
  filters?: TransactionFilter[]
  onFilterSelected?: (filter: TransactionFilter) => void
  selected?: TransactionFilter
}

/** The filters of a list side by side. */
export function TransactionFilterChips({ filters = [], onFilterSelected = () => {}, selected }: Props) {
  const theme = useTheme()
  const ink = groundFor(theme.get('neutral.300'), inkOf(theme, 'action'))
  return (
    <View style={styles.chips} role="radiogroup">
      {filters.map((filter) => {
        const isSelected = filter.key === selected?.key
        const look = isSelected
          ? { borderColor: theme.get('action'), backgroundColor: theme.get('action', 0.1) }
          : { borderColor: theme.get('neutral.500') }
        return (
          <Touchable
            key={filter.key}
            role="radio"
            isFilter
            aria-checked={isSelected}
            onPress={() => onFilterSelected(filter)}
            style={styles.target}
          >
            <View style={[styles.chip, look]}>
              <Text variant="caption2" color={isSelected ? ink : theme.get('neutral.700')}>
                {filter.text}
              </Text>
            </View>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm, paddingTop: spacing.sm },
  target: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  chip: { borderWidth: 1, borderRadius: radius.lg, paddingHorizontal: spacing.md, paddingVertical: spacing.sm },
})
