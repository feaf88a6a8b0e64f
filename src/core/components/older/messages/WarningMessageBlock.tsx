/*
 * Shows a warning badge with a title and a text below it. The spacer and the button depend on the
 * same condition, so a block without `buttonText` has no gap left at its end.
 */
import { Button } from '@/core/components/buttons/Button'
import { Spacer } from '@/core/components/spacing/Spacer'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusBadge } from '@/core/components/messages/StatusBadge'

type Props = { text?: string; subText?: string; buttonText?: string; onPress?: () => void }

/** A centred warning, optionally with a button. */
export const WarningMessageBlock = ({ text, subText, buttonText, onPress }: Props) => (
  <MessageBlock
    centered
    mark={<StatusBadge variant="warning" />}
    title={text}
    titleVariant="subtitle1"
    text={subText}
    textVariant="paragraph4"
  >
    {!!buttonText && (
      <>
        <Spacer size="md" />
        <Button transparent onPress={onPress}>
          {buttonText}
        </Button>
      </>
    )}
  </MessageBlock>
)
