import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Bone, Skeleton } from './Skeleton'

// Lines of equal length would look like a table.
const lengths = ['64%', '48%', '76%', '56%'] as const

/** Placeholder rows with an icon, two lines and a value. */
export const SkeletonRows = ({ count = 5, rowHeight = 67 }: { count?: number; rowHeight?: number }) => (
  <Skeleton>
    {Array.from({ length: count }, (_, at) => (
      <View key={at} style={[styles.row, { height: rowHeight }]}>
        <Bone style={styles.mark} />
        <View style={styles.lines}>
          <Bone style={{ ...styles.line, width: lengths[at % lengths.length] }} />
          <Bone style={styles.second} />
        </View>
        <Bone style={styles.value} />
      </View>
    ))}
  </Skeleton>
)

const bone = { borderRadius: radius.round, backgroundColor: '#f1f1f1' }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  mark: { ...bone, width: 40, height: 40 },
  lines: { flex: 1, gap: 10 },
  line: { ...bone, height: 12 },
  second: { ...bone, width: '36%', height: 10 },
  value: { ...bone, width: 56, height: 12, marginStart: spacing.sm },
})
