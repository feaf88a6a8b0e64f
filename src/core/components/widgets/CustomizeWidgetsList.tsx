import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ignoreClickAfterDrag } from '@/core/components/carousels/dragGuard'
import { GripIcon, LockIcon, MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'
import { ListLoaderGeneric } from '@/core/components/loaders/ListLoaderGeneric'
import { GUTTER, motion, radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import type { WidgetRow } from './widgetRows'

type Props = {
  data: WidgetRow[]
  /** Nothing is known yet. */
  loading?: boolean
  /** A change is on its way to the bank: the rows stay, and wait. */
  busy?: boolean
  onActivateRow: (index: number) => void
  /** Orders list the rows' first places as they stand now. */
  onChangeOrder: (order: number[]) => void
  onReleaseRow: (index: number, order: number[]) => void
  onPressRow: (index: number) => void
}

/** How long a finger rests on a row before it picks the row up. */
const PICK_UP = 200

/** All rows are equally high, so that a dragged one knows where it is; larger text gets higher rows. */
const useRowHeight = () => 56 * Math.max(1, useWindowDimensions().fontScale) + spacing.sm

/** Rows that can be pressed, or picked up and dropped elsewhere. A new key makes the list start anew from its data. */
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
  const styles = useStyles()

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
  /** For whoever cannot drag. */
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
          <Row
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

const signs = { FIXED: LockIcon, PERSONALIZED: MinusIcon, AVAILABLE: PlusIcon }

type RowProps = {
  row: WidgetRow
  place: number
  height: number
  isPicked: boolean
  isStill?: boolean
  /** How far the picked row is from its place. */
  pull: SharedValue<number>
  onPress: () => void
  onPickUp: () => void
  onMove: (place: number) => void
  onDrop: () => void
  onNudge: (by: number) => void
}

function Row({
  row: { label, type },
  place,
  height,
  isPicked,
  isStill,
  pull,
  onPress,
  onPickUp,
  onMove,
  onDrop,
  onNudge,
}: RowProps) {
  const { t } = useTranslation()
  const styles = useStyles()
  const from = useSharedValue(0)
  const Sign = signs[type]
  const isOwn = type === 'PERSONALIZED'

  const drag = (gesture: ReturnType<typeof Gesture.Pan>) =>
    gesture
      .enabled(!isStill)
      .runOnJS(true)
      .onStart(() => {
        from.set(place * height)
        pull.set(place * height)
        ignoreClickAfterDrag()
        onPickUp()
      })
      .onUpdate(({ translationY }) => {
        pull.set(from.get() + translationY)
        onMove(Math.round((from.get() + translationY) / height))
      })
      .onFinalize((_, wasActive) => {
        if (wasActive) onDrop()
      })

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: isPicked ? pull.get() : withTiming(place * height, { duration: motion.quick }) }],
  }))

  return (
    <GestureDetector gesture={drag(Gesture.Pan().activateAfterLongPress(PICK_UP))} touchAction="pan-y">
      <Animated.View style={[styles.place, { height }, position, isPicked && styles.above]}>
        <View style={[styles.row, type === 'AVAILABLE' && styles.available, isPicked && styles.picked]}>
          <Animated.View style={styles.fill}>
            <Touchable
              disabled={isStill}
              onPress={type === 'FIXED' ? undefined : onPress}
              aria-label={t(`kit.widgets.${type}`, { widget: label })}
              accessibilityActions={
                isOwn
                  ? [
                      { name: 'up', label: t('kit.widgets.up') },
                      { name: 'down', label: t('kit.widgets.down') },
                    ]
                  : undefined
              }
              onAccessibilityAction={({ nativeEvent }) => onNudge(nativeEvent.actionName === 'up' ? -1 : 1)}
              style={styles.press}
            >
              <Icon
                chip
                chipSize={CHIP_SIZE.XXS}
                size={ICON_SIZE.S}
                themeVariant={type === 'FIXED' ? 'neutral' : 'action'}
              >
                <Sign />
              </Icon>
              <Text variant="subtitle3" style={styles.label}>
                {label}
              </Text>
            </Touchable>
          </Animated.View>
          {isOwn && (
            <GestureDetector gesture={drag(Gesture.Pan())} touchAction="none">
              <View style={styles.grip}>
                <Icon themeVariant="neutral.BlueishGray">
                  <GripIcon />
                </Icon>
              </View>
            </GestureDetector>
          )}
        </View>
      </Animated.View>
    </GestureDetector>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    loader: { paddingHorizontal: GUTTER },
    list: { paddingHorizontal: GUTTER, paddingBottom: spacing.lg },
    busy: { opacity: 0.5 },
    place: { position: 'absolute', top: 0, start: 0, end: 0, paddingBottom: spacing.sm },
    above: { zIndex: 1 },
    row: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      borderRadius: radius.md,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.low,
    },
    available: { boxShadow: 'none', backgroundColor: theme.get('neutral.200') },
    picked: { boxShadow: shadow.mid },
    fill: { flex: 1 },
    press: { flexDirection: 'row', alignItems: 'center', gap: 12, flex: 1, paddingHorizontal: 16 },
    label: { flex: 1 },
    grip: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  }),
)
