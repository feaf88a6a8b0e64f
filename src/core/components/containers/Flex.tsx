import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'

type ViewOnly = Omit<ViewProps, 'style' | 'children' | keyof ViewStyle>

export type FlexProps = ViewStyle &
  ViewOnly & {
    row?: boolean
    scrollView?: boolean
    showsVerticalScrollIndicator?: boolean
    style?: StyleProp<ViewStyle>
    children?: ReactNode
  }

const belongsToView = /^(on[A-Z]|test|native|access|aria|role|import|id$|focusable|hitSlop|collapsable)/

/** A general-purpose box that takes layout styles as properties, and can scroll. */
export function Flex({
  row = false,
  scrollView = false,
  showsVerticalScrollIndicator = true,
  style,
  children,
  ...rest
}: FlexProps) {
  const entries = Object.entries(rest)
  const viewProps = Object.fromEntries(entries.filter(([name]) => belongsToView.test(name)))
  const layout = Object.fromEntries(entries.filter(([name]) => !belongsToView.test(name)))
  const direction = row ? 'row' : 'column'
  if (!scrollView)
    return (
      <View {...viewProps} style={[{ flexDirection: direction, flexGrow: row ? 0 : 1 }, layout, style]}>
        {children}
      </View>
    )
  return (
    <ScrollView
      {...viewProps}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      keyboardShouldPersistTaps="handled"
      style={[{ flexGrow: 1 }, layout, style]}
      contentContainerStyle={{ flexDirection: direction }}
    >
      {children}
    </ScrollView>
  )
}
