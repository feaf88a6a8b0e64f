import type { Ref } from 'react'
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import { TOUCH_TARGET } from '@/core/components/scales'
import { useNoteEntry } from '@/core/navigation/leaving'
import { useIsInputLocked } from '@/core/navigation/inputLock'

export type TouchableProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<ViewInstance>
  style?: StyleProp<ViewStyle>
  /** Opacity while pressed; 1 does not dim. */
  pressedOpacity?: number
  /** It only chooses what a page shows. */
  isFilter?: boolean
}

/** Lets a small thing of this size be hit as easily as a large one, without taking more place on the page. */
export function reach(size: number) {
  const more = Math.max(0, (TOUCH_TARGET - size) / 2)
  return { padding: more, margin: -more }
}

/** The surface of everything that can be pressed: rows, tiles, cards. Answers a finger at once. */
export function Touchable({ style, pressedOpacity = 0.6, disabled, onPress, isFilter, ...rest }: TouchableProps) {
  const isHeld = useIsInputLocked()
  const noteEntry = useNoteEntry()
  const isAnswer = !isFilter && ['radio', 'checkbox', 'switch'].includes(rest.role ?? '')
  const press: typeof onPress =
    onPress &&
    ((event) => {
      if (isHeld) return
      if (isAnswer) noteEntry()
      onPress(event)
    })
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      // What can't be pressed is no stop on the way of the keyboard.
      tabIndex={onPress && !disabled ? 0 : -1}
      aria-disabled={disabled || undefined}
      {...(pressNow as object)}
      {...pressBySpaceBar(press)}
      {...rest}
      {...chosenState(rest)}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        !onPress && { cursor: 'auto' },
        style,
        pressed && onPress && !isHeld && pressedOpacity < 1 ? { opacity: pressedOpacity } : undefined,
      ]}
    />
  )
}

const pressNow = { delayPressIn: 0, unstable_pressDelay: 0 }

/** In the browser a button that is chosen counts as pressed; phones call it selected. */
function chosenState({ role = 'button', 'aria-selected': selected }: PressableProps): object | undefined {
  if (Platform.OS !== 'web' || role !== 'button' || selected === undefined) return undefined
  return { 'aria-selected': undefined, 'aria-pressed': selected }
}

type KeyEvent = GestureResponderEvent & { key: string; repeat: boolean; preventDefault(): void }

/** In the browser the space bar presses buttons by itself, but not boxes, switches and options. */
function pressBySpaceBar(onPress: PressableProps['onPress']): object | undefined {
  if (Platform.OS !== 'web' || !onPress) return undefined
  const onKeyDown = (event: KeyEvent) => {
    const role = (event.currentTarget as unknown as Element).getAttribute('role') ?? ''
    if (event.key !== ' ' || event.target !== event.currentTarget || ['button', 'link'].includes(role)) return
    event.preventDefault()
    if (!event.repeat) onPress(event)
  }
  return { onKeyDown }
}
