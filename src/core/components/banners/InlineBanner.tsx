import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { FullBleedContainer } from '@/core/components/messages/FullBleedContainer'
import { MessageStrip, type MessageStripProps } from './MessageStrip'

type Props = Pick<MessageStripProps, 'variant' | 'icon' | 'onClose'> & {
  message?: string
  dismissable?: boolean
  /** Reaches over the page's side margins to the screen's edges. */
  fullWidth?: boolean
  containerStyle?: ViewStyle
  testProps?: object
}

/** A coloured line within a page. Once closed it stays away. */
export function InlineBanner({
  message = 'Message',
  dismissable = true,
  fullWidth = true,
  containerStyle,
  testProps,
  onClose,
  ...strip
}: Props) {
  const [closed, setClosed] = useState(false)
  if (closed) return null
  const close = () => {
    setClosed(true)
    onClose?.()
  }
  const row = (
    <MessageStrip
      {...strip}
      {...testProps}
      message={message}
      onClose={dismissable ? close : undefined}
      style={containerStyle}
    />
  )
  return fullWidth ? <FullBleedContainer>{row}</FullBleedContainer> : row
}
