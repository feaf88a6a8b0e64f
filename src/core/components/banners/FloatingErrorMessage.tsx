import { useState } from 'react'
import { BannerMessageView } from './BannerMessageView'

type Props = {
  error?: string
  /** A stronger text at the end of the line. */
  rightMessage?: string
  /** "ok" for a success. Anything else is an error. */
  status?: string
  /** Seconds until it closes automatically. Without it, the message stays until it is closed. */
  duration?: number
  dismissable?: boolean
  onDismiss?: () => void
}

/** A message over the page. Once closed it stays hidden. To show another one, mount a new one. */
export function FloatingErrorMessage({
  error = 'Default error',
  rightMessage,
  status = 'warning',
  duration = 0,
  dismissable = true,
  onDismiss,
}: Props) {
  const [visible, setVisible] = useState(true)
  if (!visible) return null
  return (
    <BannerMessageView
      variant={status === 'ok' ? 'success' : 'error'}
      message={error}
      endText={rightMessage}
      duration={duration}
      dismissable={dismissable}
      onClose={() => {
        setVisible(false)
        onDismiss?.()
      }}
    />
  )
}

type NoticeProps = { message?: string; messageRight?: string; onClose?: () => void }

/** An error over the page that stays until it is closed. */
export const DismissibleNotice = ({ message, messageRight, onClose }: NoticeProps) => (
  <FloatingErrorMessage error={message ?? ''} rightMessage={messageRight} onDismiss={onClose} />
)
