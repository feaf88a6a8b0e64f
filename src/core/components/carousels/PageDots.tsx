import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isRightToLeft } from '@/core/i18n/texts'
import { Dot } from './Dot'

type Props = {
  count: number
  index: number
  onIndexChange: (index: number) => void
  /** The colour of the default dots, which `dot` and `activeDot` replace. */
  color?: string
  dot?: ReactNode
  activeDot?: ReactNode
  style?: StyleProp<ViewStyle>
}

type KeyPress = { nativeEvent: { key?: string } }

/** Shows which page is current. A press, the arrow keys or a screen reader's gestures change it. */
export function PageDots({ count, index, onIndexChange, color = '#131313', dot, activeDot, style }: Props) {
  const { t } = useTranslation()
  const go = (step: number) => onIndexChange(Math.min(count - 1, Math.max(0, index + step)))
  const onKeyDown = ({ nativeEvent: { key } }: KeyPress) => {
    const step = { ArrowRight: 1, ArrowLeft: -1 }[key ?? '']
    if (step) go(isRightToLeft() ? -step : step)
  }
  if (count < 2) return null
  const place = t('kit.page', { page: index + 1, pages: count })
  return (
    <View
      accessible
      tabIndex={0}
      // An iPhone doesn't know "slider", which browsers make of this.
      accessibilityRole="adjustable"
      {...Platform.select({
        web: { 'aria-label': place, 'aria-valuemin': 1, 'aria-valuemax': count, 'aria-valuenow': index + 1 },
        // Phones read out the new value, and would turn numbers into a percentage.
        default: { 'aria-valuetext': place },
      })}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => go(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...{ onKeyDown }}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, at) => (
        <Pressable key={at} accessible={false} tabIndex={-1} hitSlop={12} onPress={() => onIndexChange(at)}>
          {(at === index ? activeDot : dot) ?? <Dot active={at === index} color={color} />}
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
