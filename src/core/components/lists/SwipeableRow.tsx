import { cloneElement, type ReactElement, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, Pressable, StyleSheet, View, type ViewProps } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ignoreClickAfterDrag } from '@/core/components/carousels/dragGuard'
import { motion } from '@/core/components/scales'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

/** The operations of the actions behind a row. */
export const SwipeActionItemOps = { EDIT: 'edit', DELETE: 'delete' } as const
type SwipeOperation = (typeof SwipeActionItemOps)[keyof typeof SwipeActionItemOps]

export type SwipeAction = { id: string; operation: SwipeOperation; color: string; icon: ReactElement }

type Props = {
  /** Whom or what the row is about. Screen readers read it after the name of each action. */
  about: string
  actions: readonly SwipeAction[]
  onAction: (operation: SwipeOperation) => void
  children: ReactElement<Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'>>
}

const actionWidth = 72

/** Only one row is open at a time. */
let openRow: { aside: SharedValue<number>; close: () => void } | undefined

/** A row that is swiped aside to show its actions. */
export function SwipeableRow({ about, actions, onAction, children }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const [isOpen, setOpen] = useState(false)
  const room = actions.length * actionWidth
  const forward = isRightToLeft() ? 1 : -1
  /** how far the row has moved aside */
  const aside = useSharedValue(0)
  const start = useSharedValue(0)

  const close = () => {
    aside.set(withTiming(0, { duration: motion.normal }))
    setOpen(false)
    if (openRow?.aside === aside) openRow = undefined
  }
  const settle = (open: boolean) => {
    if (!open) return close()
    if (openRow?.aside !== aside) openRow?.close()
    openRow = { aside, close }
    aside.set(withTiming(room, { duration: motion.normal }))
    setOpen(true)
  }
  const run = (operation: SwipeOperation) => {
    close()
    onAction(operation)
  }

  const swipe = Gesture.Pan()
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onStart(() => {
      scheduleOnRN(ignoreClickAfterDrag)
      start.set(aside.get())
    })
    .onUpdate(({ translationX }) => {
      const wanted = start.get() + forward * translationX
      const beyond = Math.max(0, wanted - room)
      aside.set(Math.max(0, wanted - beyond * 0.7))
    })
    .onEnd(({ velocityX }) => {
      const speed = forward * velocityX
      scheduleOnRN(settle, Math.abs(speed) > 500 ? speed > 0 : aside.get() > room / 2)
    })
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: forward * aside.get() }] }))

  const labels = { edit: t('common.edit'), delete: t('kit.delete') }
  return (
    <View style={styles.frame}>
      <View
        // An iPhone's screen reader would press the row in front of them, which offers the same actions.
        aria-hidden={Platform.OS === 'ios' && !isOpen}
        style={[styles.actions, { width: room }]}
      >
        {actions.map(({ id, operation, color, icon }) => (
          <Touchable
            key={id}
            aria-label={`${labels[operation]}, ${about}`}
            onPress={() => run(operation)}
            // The keyboard focus shows the actions without a swipe.
            onFocus={() => settle(true)}
            style={[styles.action, { backgroundColor: color }]}
          >
            {icon}
          </Touchable>
        ))}
      </View>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[{ backgroundColor: theme.get('background') }, place]}>
          {cloneElement(children, {
            accessibilityActions: actions.map(({ operation }) => ({ name: operation, label: labels[operation] })),
            onAccessibilityAction: ({ nativeEvent }) => run(nativeEvent.actionName as SwipeOperation),
          })}
          {isOpen && <Pressable tabIndex={-1} accessible={false} onPress={close} style={StyleSheet.absoluteFill} />}
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, bottom: 0, end: 0, flexDirection: 'row' },
  action: { width: actionWidth, alignItems: 'center', justifyContent: 'center' },
})
