import { Children, type ReactElement, type ReactNode } from 'react'
import { ActivityIndicator, Platform, StyleSheet } from 'react-native'
import { withAnalytics } from '@/core/analytics/withAnalytics'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { type ButtonSettings, buttonLook } from './buttonLook'
import { Touchable, type TouchableProps } from './Touchable'

export type ButtonProps = Omit<TouchableProps, 'children'> &
  ButtonSettings & {
    children?: ReactNode
    /** Ignored: filled is the default look. */
    primary?: boolean
    loading?: boolean
    /**
     * Whom or what the button is for, read after the label by screen readers. For a button that every row of a list
     * has.
     */
    about?: string
    /** A drawing before the label. */
    icon?: ReactElement<DrawingProps>
  }

const isText = (children: ReactNode) =>
  Children.toArray(children).every((child) => typeof child === 'string' || typeof child === 'number')

function PlainButton({
  children,
  disabled,
  loading,
  about,
  icon,
  style,
  primary: _primary,
  transparent,
  link,
  themeContained,
  themeLink,
  themeTransparent,
  labelColorType,
  size,
  small,
  fontSize,
  padding,
  paddingTopArabic,
  isRounded,
  mode,
  color,
  ...rest
}: ButtonProps) {
  const theme = useTheme()
  const label = isText(children) ? Children.toArray(children).join('') : ''
  const settings = { transparent, link, themeContained, themeLink, themeTransparent, labelColorType, size, small }
  const look = buttonLook(
    { ...settings, fontSize, padding, paddingTopArabic, isRounded, mode, color },
    theme,
    Platform.OS,
  )
  const contained = look.mode === 'contained'
  const ink = disabled ? theme.get('neutral.700') : String(look.labelStyle.color)
  const lineHeight = Math.round((look.labelStyle.fontSize ?? 14) * 1.5)
  return (
    <Touchable
      role="button"
      aria-busy={loading}
      aria-label={about && `${label}, ${about}`}
      label={label}
      {...rest}
      disabled={disabled || loading}
      style={[
        styles.button,
        (look.mode === 'text' || size === 'xs') && styles.compact,
        contained && { backgroundColor: look.color },
        style,
        look.style,
        disabled && contained && { backgroundColor: theme.get('neutral.300') },
        disabled && look.mode === 'outlined' && { borderColor: theme.get('neutral.400') },
      ]}
    >
      {loading && <ActivityIndicator aria-hidden size="small" color={ink} />}
      {icon && !loading && <Icon colour={ink}>{icon}</Icon>}
      {isText(children) ? (
        <Text align="center" style={[look.labelStyle, styles.label, { color: ink, lineHeight }]}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minHeight: 48,
    minWidth: 64,
    paddingHorizontal: spacing.md,
    borderRadius: radius.md,
  },
  compact: { minHeight: TOUCH_TARGET, paddingHorizontal: 12 },
  label: { flexShrink: 1 },
})

/** The app's button: filled, outlined (`transparent`) or text only (`link`). Every press is sent to analytics. */
export const Button = withAnalytics()(PlainButton)
