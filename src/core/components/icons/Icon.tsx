import { cloneElement, type ReactElement } from 'react'
import { reach, Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { useTheme } from '@/core/theme/theme'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import type { DrawingProps } from './drawing'
import { IconChip } from './IconChip'
import { CHIP_SIZE, ICON_SIZE } from './sizes'

export type IconProps = Omit<TouchableProps, 'children'> & {
  children: ReactElement<DrawingProps>
  colour?: string
  /** The theme's colour family for the drawing and the chip. */
  themeVariant?: string
  customTheme?: AppTheme
  size?: number
  chip?: boolean
  chipSize?: number
  bgcolour?: string
  opacity?: number
  touchable?: boolean
  testProps?: object
}

/** A drawing in a theme colour, optionally on a round chip and pressable. */
export function Icon({
  children,
  colour,
  themeVariant = 'action',
  customTheme,
  size = ICON_SIZE.M,
  chip = false,
  chipSize = CHIP_SIZE.S,
  bgcolour,
  opacity = 1,
  touchable = false,
  testProps,
  style,
  ...rest
}: IconProps) {
  const current = useTheme()
  const theme = customTheme ?? current
  const drawing = cloneElement(children, {
    fill: colour || theme.get(themeVariant),
    width: size,
    height: size,
    ...testProps,
  })
  const icon = chip ? (
    <IconChip size={chipSize} color={bgcolour || theme.get(`${themeVariant}.50`)} opacity={opacity}>
      {drawing}
    </IconChip>
  ) : (
    drawing
  )
  if (!touchable) return icon
  return (
    <Touchable {...rest} style={[reach(chip ? chipSize : size), style]}>
      {icon}
    </Touchable>
  )
}
