import { NavigationContext } from '@react-navigation/native'
import { type Ref, useContext } from 'react'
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
import { useIsLeftOver } from '@/core/navigation/doublePress'
import { useMarkDirty } from '@/core/navigation/leaving'
import { useIsInputLocked } from '@/core/navigation/inputLock'

export type TouchableProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<ViewInstance>
  style?: StyleProp<ViewStyle>
  /** Opacity while pressed; 1 does not dim. */
  pressedOpacity?: number
  /** Only changes what the page shows, so there is no entry that leaving the page would lose. */
  isFilter?: boolean
  /** What a button says. With another label, a quick second press doesn't count. */
  label?: string
  /** Quick presses count also on the next page, e.g. to go back several pages, or to type a passcode twice. */
  isRepeatable?: boolean
}

/** Enlarges the touch target of a small element without changing the layout. */
export function reach(size: number) {
  const more = Math.max(0, (TOUCH_TARGET - size) / 2)
  return { padding: more, margin: -more }
}

/** The base of everything that can be pressed: rows, tiles, cards. It reacts without a delay. */
export function Touchable({
  style,
  pressedOpacity = 0.6,
  disabled,
  onPress,
  isFilter,
  label,
  isRepeatable,
  ...rest
}: TouchableProps) {
  const isLocked = useIsInputLocked()
  const isLeftOver = useIsLeftOver(label, !disabled && !isLocked)
  const navigation = useContext(NavigationContext)
  const markDirty = useMarkDirty()
  const isEntry = !isFilter && ['radio', 'checkbox', 'switch'].includes(rest.role ?? '')
  const press: typeof onPress =
    onPress &&
    ((event) => {
      if (isLeftOver(event) && !isRepeatable) return
      // On a phone, a page that was left can be pressed until the next one has moved in: its order would be sent again.
      if (isLocked || navigation?.isFocused() === false) return
      if (isEntry) markDirty()
      onPress(event)
    })
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      // The Tab key skips what can't be pressed.
      tabIndex={onPress && !disabled ? 0 : -1}
      aria-disabled={disabled || undefined}
      {...(withoutDelay as object)}
      {...pressBySpaceBar(press)}
      {...rest}
      {...selectedState(rest)}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        !onPress && { cursor: 'auto' },
        style,
        pressed && onPress && !isLocked && pressedOpacity < 1 ? { opacity: pressedOpacity } : undefined,
      ]}
    />
  )
}

const withoutDelay = { delayPressIn: 0, unstable_pressDelay: 0 }

/** Browsers report a selected button as pressed, phones as selected. */
function selectedState({ role = 'button', 'aria-selected': selected }: PressableProps): object | undefined {
  if (Platform.OS !== 'web' || role !== 'button' || selected === undefined) return undefined
  return { 'aria-selected': undefined, 'aria-pressed': selected }
}

type KeyEvent = GestureResponderEvent & { key: string; repeat: boolean; preventDefault(): void }

/** In a browser the space bar presses buttons, but not checkboxes, switches and options. This adds it for those. */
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
