import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { GUTTER, radius, TOUCH_TARGET } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOn, tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { ChipScrollList, type ChipScrollListRef } from './ChipScrollList'

/** `key` is also the chip's index. */
type Filter = { key: number | string; text?: string }

type Props<Item extends Filter> = {
  filters?: Item[]
  onFilterSelected?: (filter: Item) => void
  initialValueProps?: Item
  /** Selects the initial filter, and reports it to the caller. */
  showInitialValue?: boolean
  /** Returns to the initial filter whenever this turns true. */
  resetSelected?: boolean
  offset?: number
  defaultTextColor?: string
  defaultBorderColor?: string
}

const SETTLING_TIME = 1000
const Gap = () => <Spacer horizontal size="sm" />

/** Filters side by side, one of which is selected. They scroll across the full width of the screen. */
export function FilterChips<Item extends Filter>({
  filters = [],
  onFilterSelected,
  initialValueProps = filters[0],
  showInitialValue = true,
  resetSelected = false,
  offset = 50,
  defaultTextColor,
  defaultBorderColor,
}: Props<Item>) {
  const theme = useTheme()
  const action = theme.get('action')
  const list = useRef<ChipScrollListRef>(null)
  const [selected, setSelected] = useState(showInitialValue ? initialValueProps : undefined)

  const [wasReset, setWasReset] = useState(resetSelected)
  if (wasReset !== resetSelected) {
    setWasReset(resetSelected)
    if (resetSelected) setSelected(initialValueProps)
  }

  const report = (filter: Item) => {
    onFilterSelected?.(filter)
    list.current?.scrollToIndex(Number(filter.key))
  }

  const begin = useEffectEvent(() => {
    if (!showInitialValue || !initialValueProps) return
    onFilterSelected?.(initialValueProps)
    if (initialValueProps.key === filters[0]?.key) return
    return setTimeout(() => list.current?.scrollToIndex(Number(initialValueProps.key)), SETTLING_TIME)
  })
  useEffect(() => {
    const timer = begin()
    return () => clearTimeout(timer)
  }, [])

  const reportReset = useEffectEvent(() => {
    if (initialValueProps) report(initialValueProps)
  })
  useEffect(() => {
    if (resetSelected) reportReset()
  }, [resetSelected])

  return (
    <ChipScrollList
      ref={list}
      role="radiogroup"
      data={filters}
      extraData={selected}
      offset={offset}
      renderSeparator={Gap}
      style={styles.list}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => {
        const chosen = item.key === selected?.key
        const look = chosen
          ? { borderColor: action, backgroundColor: theme.get('action', 0.1) }
          : { borderColor: defaultBorderColor ?? theme.get('neutral.500'), backgroundColor: 'rgba(255, 255, 255, 0.1)' }
        return (
          <Touchable
            role="radio"
            isFilter
            aria-checked={chosen}
            onPress={() => {
              setSelected(item)
              report(item)
            }}
            style={styles.target}
          >
            <View style={[styles.chip, look]}>
              <Text
                variant="caption3"
                color={chosen ? inkOn(tintOf(action), action) : (defaultTextColor ?? theme.get('neutral.700'))}
              >
                {item.text}
              </Text>
            </View>
          </Touchable>
        )
      }}
    />
  )
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', marginTop: 11, marginHorizontal: -GUTTER, flexGrow: 0 },
  content: { paddingHorizontal: GUTTER },
  target: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  chip: { paddingHorizontal: spacing.md, paddingVertical: spacing.sm, borderRadius: radius.lg, borderWidth: 1 },
})
