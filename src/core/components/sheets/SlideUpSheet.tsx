import type { ReactNode } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { SlideUp } from './SlideUp'

type Props = { show?: boolean; onDismiss?: () => void; title?: string; children?: ReactNode }

/** A sheet with a title over its content. */
export const SlideUpSheet = ({ show = false, onDismiss, title, children }: Props) => (
  <SlideUp backdrop topbar animationType="fade" visible={show} onDismiss={onDismiss} aria-label={title}>
    {!!title && (
      <>
        <Spacer size="sm" />
        <Text variant="caption1" role="heading">
          {title}
        </Text>
      </>
    )}
    <Spacer size="md" />
    {children}
    <Spacer size="md" />
  </SlideUp>
)
