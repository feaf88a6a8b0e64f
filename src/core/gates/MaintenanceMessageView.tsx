import type { ReactNode } from 'react'
import { MessagePage } from '@/core/components/messages/MessagePage'

type Props = {
  color?: string
  title?: string
  description?: string
  primaryCtaText?: string
  primaryCtaCallback?: () => void
  secondaryCtaText?: string
  secondaryCtaCallback?: () => void
  /** The picture. */
  children?: ReactNode
}

/** A picture with a text. The second button is the primary one. */
export const MaintenanceMessageView = ({ children, title, description, color, ...cta }: Props) => (
  <MessagePage
    mark={children}
    title={title}
    text={description}
    color={color}
    actions={[
      { label: cta.primaryCtaText, onPress: cta.primaryCtaCallback, secondary: true },
      { label: cta.secondaryCtaText, onPress: cta.secondaryCtaCallback },
    ]}
  />
)
