import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Icon, type IconProps } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

/** A count or a drawing beside a tab's label. Empty values and 0 are hidden. */
export type Badge = string | number | IconProps['children'] | null

export type TabLook = {
  activeTextColor?: string
  inactiveTextColor?: string
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  tabStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  underlineStyle?: StyleProp<ViewStyle>
  /** replaces the default tab */
  renderTab?: (label: string, index: number, isActive: boolean, goToPage: (index: number) => void) => ReactNode
  badgeBackground?: string
  /** the style of the badge's text */
  labelStyle?: StyleProp<TextStyle>
  iconProps?: Partial<Omit<IconProps, 'children'>>
}

type Props = TabLook & {
  tabs: readonly { label: string; badge?: Badge; testID?: string }[]
  activeTab: number
  goToPage: (index: number) => void
  /** the position of the pages: 0 at the first one, plus 1 for each further page */
  scrollValue: SharedValue<number>
}

const isText = (badge: Badge | undefined): badge is string | number =>
  typeof badge === 'string' || typeof badge === 'number'

/** The tab bar, with a line that moves along with the pages. */
export function CustomTab({ tabs, activeTab, goToPage, scrollValue, ...look }: Props) {
  const theme = useTheme()
  const [width, setWidth] = useState(0)
  const tabWidth = width / tabs.length
  const forward = isRightToLeft() ? -1 : 1
  const line = useAnimatedStyle(() => ({ transform: [{ translateX: forward * scrollValue.get() * tabWidth }] }))
  const active = look.activeTextColor ?? theme.get('text')
  const inactive = look.inactiveTextColor ?? theme.get('neutral.800')

  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, { backgroundColor: look.backgroundColor }, look.style]}
    >
      {tabs.map(({ label, badge, testID }, index) => {
        const isActive = index === activeTab
        if (look.renderTab) return <View key={index}>{look.renderTab(label, index, isActive, goToPage)}</View>
        const variant = isActive ? 'subtitle3' : 'paragraph4'
        return (
          <Touchable
            key={index}
            role="tab"
            testID={testID}
            aria-selected={isActive}
            onPress={() => goToPage(index)}
            style={[styles.tab, look.tabStyle]}
          >
            <Text
              align="center"
              variant={variant}
              maxFontSizeMultiplier={1.7}
              color={isActive ? active : inactive}
              style={[styles.label, look.textStyle]}
            >
              {label}
            </Text>
            {isText(badge) && !!badge && (
              <View style={[styles.badge, { backgroundColor: look.badgeBackground ?? '#DDE0E9' }]}>
                <Text variant={variant} color="#000" style={look.labelStyle}>
                  {badge}
                </Text>
              </View>
            )}
            {!!badge && !isText(badge) && <Icon {...look.iconProps}>{badge}</Icon>}
          </Touchable>
        )
      })}
      {width > 0 && (
        <Animated.View
          style={[styles.line, { width: tabWidth, backgroundColor: theme.get('text') }, look.underlineStyle, line]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: 50, borderBottomWidth: 1, borderBottomColor: '#ccc' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.sm,
  },
  label: { flexShrink: 1 },
  badge: {
    minWidth: 30,
    minHeight: 30,
    paddingHorizontal: spacing.xs,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { position: 'absolute', bottom: 0, start: 0, height: 4 },
})
