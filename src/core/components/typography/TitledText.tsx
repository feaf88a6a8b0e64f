import type { ReactNode } from 'react'
import { Text } from './Text'

/** The words of a row or a tile: a strong line and, when there is one, a quiet line under it. */
export const TitledText = ({ title, text }: { title?: ReactNode; text?: ReactNode }) => (
  <>
    <Text variant="subtitle3">{title}</Text>
    {!!text && (
      <Text variant="paragraph5" grey>
        {text}
      </Text>
    )}
  </>
)
