import type { ComponentProps } from 'react'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { useTheme } from '@/core/theme/theme'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'

type Props = Omit<ComponentProps<typeof ThemedTag>, 'children'> & {
  amount?: Amount
  currency?: string
  /** Colour paths of the theme. */
  bgColour?: string
  textColor?: string
}

/** An amount on a light tint of the segment's colour. */
export function AmountChip({
  amount = '0',
  currency = 'AED',
  bgColour = 'accent',
  textColor = 'accent',
  textVariant = 'buttonLink3',
  ...rest
}: Props) {
  const theme = useTheme()
  return (
    <ThemedTag
      topPadding={6}
      bottomPadding={6}
      {...rest}
      textVariant={textVariant}
      bgColour={theme.get(bgColour)}
      textColor={theme.get(textColor)}
    >
      {getCurrencyFormattedString(amount, currency)}
    </ThemedTag>
  )
}
