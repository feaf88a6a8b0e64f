import { Spacer, Text } from '@/core/components'

/** What a step asks for, and why. */
export const ScreenTitle = ({ title = '', subtitle = '' }: { title?: string; subtitle?: string }) => (
  <>
    <Spacer size="xl" />
    <Text variant="heading5" role="heading">
      {title}
    </Text>
    {subtitle ? (
      <>
        <Spacer size="sm" />
        <Text variant="paragraph4" grey>
          {subtitle}
        </Text>
      </>
    ) : null}
    <Spacer size="xl" />
  </>
)
