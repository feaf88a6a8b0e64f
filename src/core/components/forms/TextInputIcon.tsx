import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon, type IconProps } from '@/core/components/icons/Icon'

const drawings: Record<string, ComponentType<DrawingProps>> = { Info: InfoIcon }

/** Capitalises every word: "info" becomes "Info". */
const capitalised = (name: string) =>
  name.replace(/(^|[\s\-"'([{])(.)/g, (_, before, letter) => before + letter.toUpperCase())

type Props = Partial<Omit<IconProps, 'children'>> & { variant?: string }

/** A small button at the end of a text field. */
export function TextInputIcon({ variant = 'info', size = 20, ...rest }: Props) {
  const Drawing = drawings[capitalised(variant)]
  if (!Drawing) return null
  return (
    <Icon themeVariant="neutral.BlueishGray" size={size} touchable {...rest}>
      <Drawing />
    </Icon>
  )
}
