import type { ReactElement, ReactNode } from 'react'
import { Flex, type FlexProps } from '@/core/components/containers/Flex'
import { Spacer, type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { MessageBlock } from './MessageBlock'
import { StatusPicture } from './StatusPicture'
import type { Variant } from './variants'

type Props = FlexProps & {
  /** A status, or an element that replaces the badge. If it is empty, nothing is shown. */
  variant?: Variant | ReactElement | ''
  circleSize?: SpacerSize
  heading?: ReactNode
  subHeading?: ReactNode
}

/** The result of an operation, as the body of most result screens. */
export const UserMessage = ({
  variant = 'success',
  circleSize = 'lg',
  heading = '',
  subHeading = '',
  ...flex
}: Props) => (
  <Flex {...flex}>
    {!!variant && (
      <>
        <Spacer size="xxl" />
        <MessageBlock
          centered
          mark={
            typeof variant === 'string' ? (
              <StatusPicture variant={variant} small={spacing[circleSize] < spacing.lg} />
            ) : (
              variant
            )
          }
          title={heading}
          text={subHeading}
        />
        <Spacer size="xxl" />
      </>
    )}
  </Flex>
)
