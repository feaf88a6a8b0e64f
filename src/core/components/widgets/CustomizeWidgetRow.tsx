import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ignoreClickAfterDrag } from '@/core/components/carousels/dragGuard'
import { GripIcon, LockIcon, MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'
import { motion, radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import type { WidgetRow } from './widgetRows'

/** How long a finger must press a row to pick it up, in milliseconds. */
const PICK_UP = 200

const signs = { FIXED: LockIcon, PERSONALIZED: MinusIcon, AVAILABLE: PlusIcon }

type RowProps = {
  row: WidgetRow
  place: number
  height: number
  isPicked: boolean
  isStill?: boolean
  /** The distance of the picked row from the top of the list. */
  pull: SharedValue<number>
  onPress: () => void
  onPickUp: () => void
  onMove: (place: number) => void
  onDrop: () => void
  onNudge: (by: number) => void
}

/** A row that can be pressed, or dragged: after a long press anywhere, or by its grip at once. */
export function CustomizeWidgetRow({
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
  // No shared value, because phones don't return its new value at once.
  const [from, setFrom] = useState(0)
  const Sign = signs[type]
  const isOwn = type === 'PERSONALIZED'

  const drag = (gesture: ReturnType<typeof Gesture.Pan>) =>
    gesture
      .enabled(!isStill)
      .runOnJS(true)
      .onStart(() => {
        setFrom(place * height)
        pull.set(place * height)
        ignoreClickAfterDrag()
        onPickUp()
      })
      .onUpdate(({ translationY }) => {
        const top = (isPicked ? from : place * height) + translationY
        pull.set(top)
        onMove(Math.round(top / height))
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
    press: { flexDirection: 'row', alignItems: 'center', gap: 12, flex: 1, paddingHorizontal: spacing.md },
    label: { flex: 1 },
    grip: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  }),
)
