import { useState } from 'react'
import { BannerMessageView } from './BannerMessageView'

type Props = {
  error?: string
  /** Stands stronger at the end of the line. */
  rightMessage?: string
  /** "ok" for good news; anything else is an error. */
  status?: string
  /** Seconds until it goes by itself; without it, it stays until it is closed. */
  duration?: number
  dismissable?: boolean
  onDismiss?: () => void
}

/** A message over the page. Once gone it stays gone: its owner shows another by drawing it anew. */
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
