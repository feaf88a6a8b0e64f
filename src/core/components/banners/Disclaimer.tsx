import { WarningIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useTheme } from '@/core/theme/theme'
import { Note } from './Note'

type Props = { heading?: string; content?: string; headingVariant?: string; contentVariant?: string }

/** Something that the customer must know before they continue. */
export function Disclaimer({ heading, content, headingVariant = 'heading6', contentVariant = 'subTitle3' }: Props) {
  const theme = useTheme()
  return (
    <Note
      color="#f6f6f6"
      mark={
        <Icon chip colour={theme.get('onPrimary')} bgcolour={theme.get('semantic.warning')}>
          <WarningIcon />
        </Icon>
      }
      title={heading}
      titleVariant={headingVariant}
      text={content}
      textVariant={contentVariant}
    />
  )
}
