import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ChevronForwardIcon, SparklesIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { ActionItem, type ActionItemProps } from './ActionItem'

/** The shadow of a `CTAItem`: like that of other rows, or spread to all sides. */
export const ShadowType = { Box: 'box', Spread: 'spread' } as const

type CTAItemProps = Omit<ActionItemProps, 'shadow'> & {
  text?: string
  textTypography?: string
  /** 0 for as many as the text needs */
  numberOfLines?: number
  subText?: string
  subTextTypography?: string
  icon?: ReactNode
  iconBg?: string
  noRight?: boolean
  shadow?: (typeof ShadowType)[keyof typeof ShadowType]
}

/** The icon of a row that opens another page. */
export const forward = (
  <Icon size={15} colour="#545454">
    <ChevronForwardIcon />
  </Icon>
)

/** A row with a call to action. */
export function CTAItem({
  text,
  subText,
  textTypography = subText ? 'subtitle3' : 'paragraph4',
  numberOfLines = 0,
  subTextTypography = 'paragraph5',
  iconBg,
  icon,
  right = forward,
  noRight = false,
  shadow = ShadowType.Box,
  ...row
}: CTAItemProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const chipColour = iconBg ?? theme.get('accent')
  const chip = (
    <Icon chip bgcolour={chipColour} colour={readableOn(chipColour, theme.get('onPrimary'), 3)}>
      <SparklesIcon />
    </Icon>
  )
  return (
    <ActionItem
      paddingLeft={spacing.md}
      paddingRight={spacing.md}
      paddingVertical={0}
      curved
      shadow={shadow === ShadowType.Box}
      spreadShadow={shadow === ShadowType.Spread}
      left={icon ?? chip}
      middle={
        <View style={{ gap: spacing.xs }}>
          <Text variant={textTypography} numberOfLines={numberOfLines}>
            {text ?? t('common.continue')}
          </Text>
          {!!subText && <Text variant={subTextTypography}>{subText}</Text>}
        </View>
      }
      alignRight="center"
      right={noRight ? null : right}
      {...row}
    />
  )
}
