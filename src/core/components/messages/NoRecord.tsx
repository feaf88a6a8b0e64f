import { EmptyIllustration } from './illustrations'
import { MessageBlock } from './MessageBlock'

type Props = { title?: string; message?: string }

/** Shown in place of an empty list. */
export const NoRecord = ({ title, message }: Props) => (
  <MessageBlock
    centered
    mark={<EmptyIllustration width={200} />}
    title={title}
    titleVariant="subtitle3"
    text={message}
    textVariant="paragraph4"
  />
)
