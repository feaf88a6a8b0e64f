import type { ReactElement, ReactNode } from 'react'
import { Button } from '@/core/components/buttons/Button'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon, type IconProps } from '@/core/components/icons/Icon'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import { SlideUp, type SlideUpProps } from './SlideUp'

type Props = Pick<SlideUpProps, 'visible' | 'onDismiss' | 'dismissable' | 'testID'> & {
  title?: string
  message?: ReactNode
  /** A drawing, shown in a chip. */
  leftIcon?: ReactElement<DrawingProps>
  customTheme?: AppTheme
  /** Colours of that chip, where the theme's own don't say enough. */
  iconProps?: Partial<IconProps>
  extraDetailsView?: ReactNode
  secondaryBtn?: string
  onSecondaryBtnPress?: () => void
  actionLabel?: string
  onSelect?: () => void
}

/** Asks or tells one thing: a heading, a message and up to two buttons. */
export function AlertSheet({
  title = '',
  message = '',
  leftIcon,
  customTheme,
  iconProps,
  extraDetailsView,
  secondaryBtn,
  onSecondaryBtnPress,
  actionLabel,
  onSelect,
  ...sheet
}: Props) {
  return (
    <SlideUp backdrop topbar animationType="fade" aria-label={title} {...sheet}>
      <Spacer size="sm" />
      {leftIcon && (
        <>
          <Icon chip customTheme={customTheme} {...iconProps}>
            {leftIcon}
          </Icon>
          <Spacer size="md" />
        </>
      )}
      <Text variant="heading5" role="heading">
        {title}
      </Text>
      {!!message && (
        <>
          <Spacer size="sm" />
          <Text variant="paragraph4">{message}</Text>
        </>
      )}
      <Spacer size="xl" />
      {extraDetailsView}
      {!!secondaryBtn && (
        <>
          <Button transparent onPress={onSecondaryBtnPress}>
            {secondaryBtn}
          </Button>
          <Spacer size="sm" />
        </>
      )}
      {!!actionLabel && (
        <Button primary onPress={onSelect}>
          {actionLabel}
        </Button>
      )}
      <Spacer size="md" />
    </SlideUp>
  )
}
