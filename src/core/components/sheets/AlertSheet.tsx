import type { ReactElement, ReactNode } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import type { IconProps } from '@/core/components/icons/Icon'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import { Sheet } from './Sheet'
import { type SlideUpProps } from './SlideUp'

type Props = Pick<SlideUpProps, 'visible' | 'onDismiss' | 'dismissable' | 'testID'> & {
  title?: string
  message?: ReactNode
  /** A drawing, shown in a chip. */
  leftIcon?: ReactElement<DrawingProps>
  customTheme?: AppTheme
  /** Overrides the colours of that chip. */
  iconProps?: Partial<IconProps>
  extraDetailsView?: ReactNode
  secondaryBtn?: string
  onSecondaryBtnPress?: () => void
  actionLabel?: string
  onSelect?: () => void
}

/** A sheet with a heading, a message and up to two buttons. */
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
    <Sheet
      {...sheet}
      title={title}
      text={message}
      icon={leftIcon}
      iconProps={{ customTheme, ...iconProps }}
      secondary={!!secondaryBtn && { label: secondaryBtn, onPress: onSecondaryBtnPress }}
      action={!!actionLabel && { label: actionLabel, onPress: onSelect }}
    >
      {extraDetailsView}
    </Sheet>
  )
}
