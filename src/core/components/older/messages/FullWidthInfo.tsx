/*
 * Passes a title and a text to `Note`, with a lightbulb in the theme's text colour as its mark
 * unless `left` is given.
 */
import type { ReactNode } from 'react'
import { Note } from '@/core/components/banners/Note'
import { LightbulbIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useTheme } from '@/core/theme/theme'

type Props = { testID?: string; title?: string; text?: string; left?: ReactNode }

/** A tip on a tinted band. */
export function FullWidthInfo({ testID = 'fullWidthInfo', title, text, left }: Props) {
  const ink = useTheme().get('text')
  const icon = (
    <Icon colour={ink} testProps={{ testID: `${testID}Icon` }}>
      <LightbulbIcon />
    </Icon>
  )
  // `??` also falls back to the lightbulb if `left` is null.
  return <Note testID={testID} mark={left ?? icon} title={title} text={text} />
}
