import type { ReactNode } from 'react'
import { type AccessibilityProps, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { radius as radii, shadow as shadows, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { logicalStyle } from '@/core/theme/logicalStyle'
import { makeStyles, useTheme } from '@/core/theme/theme'

type Look = {
  /** a grey that stands out from the page */
  bgGreyVariant?: boolean
  /** the page's own colour, to cover the content behind */
  fullBackground?: boolean
  /** a colour, or true for the lightest shade of the segment's colour */
  bg?: boolean | string
  bgColor?: string
  borderBottom?: boolean
  horizontalBorder?: boolean
  fullBorder?: boolean
  dashed?: boolean
  curved?: boolean
  radius?: number
  shadow?: boolean
  spreadShadow?: boolean
  snackbarShadow?: boolean
  /** a strong outline */
  selected?: boolean
  /** a tint of the segment's colour */
  select?: boolean
  disabled?: boolean
  paddingHorizontal?: boolean | number
  largePaddingHorizontal?: boolean
  parentBorderTop?: boolean
  parentBorderBottom?: boolean
  overflow?: ViewStyle['overflow']
  containerStyle?: ViewStyle
}

export type RowFrameProps = Look &
  AccessibilityProps &
  Omit<ViewStyle, keyof Look> & { testID?: string; onSelect?: () => void; children?: ReactNode }

/** Matches the properties that belong to the element. All others are styles. */
const ofElement = /^(aria-|accessib|role$|test|importantFor|on[A-Z])/

/** The frame of a row: its look and its press handler. Any unknown property is a style. */
export function RowFrame(props: RowFrameProps) {
  const { parentBorderTop, parentBorderBottom, overflow = 'visible', containerStyle, ...row } = props
  const { curved, shadow, spreadShadow, radius = radii.lg } = row
  const styles = useStyles()
  return (
    <View
      style={[
        { overflow },
        (curved || shadow || spreadShadow) && { borderRadius: radius },
        shadow && styles.shadow,
        spreadShadow && styles.spreadShadow,
        parentBorderTop && styles.lineAbove,
        parentBorderBottom && styles.lineBelow,
        containerStyle && logicalStyle(containerStyle),
      ]}
    >
      <PressableRow {...row} />
    </View>
  )
}

function PressableRow({
  bgGreyVariant,
  fullBackground,
  bg,
  bgColor,
  borderBottom,
  horizontalBorder,
  fullBorder,
  dashed,
  curved,
  radius = radii.lg,
  shadow,
  spreadShadow,
  snackbarShadow,
  selected,
  select,
  disabled,
  paddingHorizontal,
  largePaddingHorizontal,
  onSelect,
  children,
  ...rest
}: Omit<RowFrameProps, 'parentBorderTop' | 'parentBorderBottom' | 'overflow' | 'containerStyle'>) {
  const theme = useTheme()
  const styles = useStyles()
  const others = Object.entries(rest)
  const element: ViewProps = Object.fromEntries(others.filter(([name]) => ofElement.test(name)))
  const rounded = curved || shadow || spreadShadow || snackbarShadow || fullBorder || selected || select
  const style: StyleProp<ViewStyle> = [
    styles.row,
    rounded && { borderRadius: radius },
    bgGreyVariant && styles.greyVariant,
    fullBackground && styles.surface,
    !!bg && { backgroundColor: bg === true ? theme.get('primary.50') : bg },
    !!bgColor && { backgroundColor: bgColor },
    (borderBottom || horizontalBorder) && styles.lineBelow,
    horizontalBorder && styles.lineAbove,
    fullBorder && styles.outline,
    dashed && styles.dashed,
    snackbarShadow && styles.shadow,
    select && styles.tint,
    selected && styles.strongOutline,
    disabled && styles.disabled,
    !!paddingHorizontal && { paddingHorizontal: paddingHorizontal === true ? spacing.md : paddingHorizontal },
    largePaddingHorizontal && { paddingHorizontal: spacing.lg },
    logicalStyle(Object.fromEntries(others.filter(([name]) => !ofElement.test(name)))),
  ]
  if (!onSelect)
    return (
      <View {...element} style={style}>
        {children}
      </View>
    )
  return (
    <Touchable
      aria-selected={selected || select}
      {...element}
      disabled={disabled}
      onPress={() => onSelect()}
      style={[styles.target, style]}
    >
      {children}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => {
  const line = theme.get('neutral.GrayishGray')
  const thin = StyleSheet.hairlineWidth
  return StyleSheet.create({
    row: { justifyContent: 'center' },
    target: { minHeight: TOUCH_TARGET },
    greyVariant: { backgroundColor: theme.get('neutral.200') },
    surface: { backgroundColor: theme.get('background') },
    lineAbove: { borderTopWidth: thin, borderTopColor: line },
    lineBelow: { borderBottomWidth: thin, borderBottomColor: line },
    outline: { borderWidth: 1, borderColor: line },
    dashed: { borderStyle: 'dashed' },
    strongOutline: { borderWidth: 2, borderColor: theme.get('neutral.900') },
    tint: { backgroundColor: theme.get('action', 0.06) },
    shadow: { backgroundColor: theme.get('background'), boxShadow: shadows.mid },
    spreadShadow: { backgroundColor: theme.get('background'), boxShadow: '0 0 16px rgba(27, 24, 24, 0.12)' },
    disabled: { opacity: 0.5 },
  })
})
