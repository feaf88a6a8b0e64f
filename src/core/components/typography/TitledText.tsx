import type { ReactNode } from 'react'
import { Text } from './Text'

/** The texts of a row or a tile: a strong line, and optionally a grey one below it. */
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
