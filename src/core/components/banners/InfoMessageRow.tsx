import type { ReactNode } from 'react'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { useTheme } from '@/core/theme/theme'
import { Note } from './Note'

type Props = { title?: string; infoMessage?: ReactNode; textVariant?: string }

/** A remark within a page. */
export function InfoMessageRow({ title, infoMessage, textVariant = 'paragraph5' }: Props) {
  const theme = useTheme()
  return (
    <Note
      mark={
        <Icon size={ICON_SIZE.M} colour={theme.get('neutral.CopyGray')}>
          <InfoIcon />
        </Icon>
      }
      title={title}
      text={infoMessage}
      textVariant={textVariant}
    />
  )
}
