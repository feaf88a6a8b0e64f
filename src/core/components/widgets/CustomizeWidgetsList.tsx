import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { ListLoaderGeneric } from '@/core/components/loaders/ListLoaderGeneric'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { CustomizeWidgetRow } from './CustomizeWidgetRow'
import type { WidgetRow } from './widgetRows'

type Props = {
  data: WidgetRow[]
  /** The widgets haven't loaded yet. */
  loading?: boolean
  /** A change is being saved. The rows stay visible, but are disabled. */
  busy?: boolean
  onActivateRow: (index: number) => void
  /** `order` lists the initial indexes of the rows in their current order. */
  onChangeOrder: (order: number[]) => void
  onReleaseRow: (index: number, order: number[]) => void
  onPressRow: (index: number) => void
}

/**
 * All rows have the same height, from which the position of a dragged one is calculated. Larger text makes them higher.
 */
const useRowHeight = () => 56 * Math.max(1, useWindowDimensions().fontScale) + spacing.sm

/** Rows that can be pressed, or dragged to another place. A new `key` resets the list to its data. */
export function CustomizeWidgetsList({
  data,
  loading,
  busy,
  onActivateRow,
  onChangeOrder,
  onReleaseRow,
  onPressRow,
}: Props) {
  const [order, setOrder] = useState(() => data.map((_, at) => at))
  const [picked, setPicked] = useState<number>()
  const height = useRowHeight()
  const pull = useSharedValue(0)

  const pickUp = (row: number) => {
    setPicked(row)
    onActivateRow(row)
  }
  const moveTo = (row: number, place: number) => {
    const others = order.filter((one) => one !== row)
    const next = [...others.slice(0, place), row, ...others.slice(place)]
    if (next.every((one, at) => one === order[at])) return next
    setOrder(next)
    onChangeOrder(next)
    return next
  }
  const drop = (row: number) => {
    setPicked(undefined)
    onReleaseRow(row, order)
  }
  /** For customers who can't drag. */
  const nudge = (row: number, by: number) => {
    const place = order.indexOf(row) + by
    if (place < 0 || place >= order.length) return
    onActivateRow(row)
    onReleaseRow(row, moveTo(row, place))
  }

  if (loading)
    return (
      <View style={styles.loader}>
        <ListLoaderGeneric count={6} />
      </View>
    )
  return (
    <ScrollView scrollEnabled={picked === undefined} contentContainerStyle={styles.list} aria-busy={busy}>
      <View style={[{ height: height * data.length }, busy && styles.busy]}>
        {data.map((row, at) => (
          <CustomizeWidgetRow
            key={`${row.label}-${at}`}
            row={row}
            place={order.indexOf(at)}
            height={height}
            isPicked={picked === at}
            isStill={busy}
            pull={pull}
            onPress={() => onPressRow(at)}
            onPickUp={() => pickUp(at)}
            onMove={(place) => moveTo(at, Math.min(Math.max(place, 0), data.length - 1))}
            onDrop={() => drop(at)}
            onNudge={(by) => nudge(at, by)}
          />
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  loader: { paddingHorizontal: GUTTER },
  list: { paddingHorizontal: GUTTER, paddingBottom: spacing.lg },
  busy: { opacity: 0.5 },
})
