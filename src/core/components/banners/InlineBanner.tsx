import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { MessageStrip, type MessageStripProps } from './MessageStrip'

type Props = Pick<MessageStripProps, 'variant' | 'icon' | 'onClose'> & {
  message?: string
  dismissable?: boolean
  containerStyle?: ViewStyle
  testProps?: object
}

/** A coloured message within a page. Once closed it stays hidden. */
export function InlineBanner({
  message = 'Message',
  dismissable = true,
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
  return (
    <MessageStrip
      {...strip}
      {...testProps}
      message={message}
      onClose={dismissable ? close : undefined}
      style={containerStyle}
    />
  )
}
