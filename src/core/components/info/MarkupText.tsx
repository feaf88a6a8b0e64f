import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { openOutside } from '@/core/platform/openOutside'
import { type Block, readMarkup, type Run } from './markup'

type Props = {
  html: string
  variant?: string
  /** text variants by element, also for the caller's own elements */
  variants?: Record<string, string>
}

const headings = { h1: 'heading4', h2: 'heading5', h3: 'subtitle1', h4: 'subtitle2', h5: 'subtitle3', h6: 'subtitle3' }

/** Renders a text with HTML mark-up in the app's typography. */
export function MarkupText({ html, variant = 'paragraph4', variants = {} }: Props) {
  const theme = useTheme()
  const variantOf = ({ tag }: Block) => ({ ...headings, ...variants })[tag] ?? variant

  const renderRun = ({ text, bold, italic, underlined, link }: Run, index: number, blockVariant: string) => (
    <Text
      key={index}
      variant={blockVariant}
      bold={bold}
      color={link && inkOf(theme, 'action')}
      role={link ? 'link' : undefined}
      onPress={link ? () => openOutside(link) : undefined}
      style={[italic && { fontStyle: 'italic' }, (underlined || link) && { textDecorationLine: 'underline' }]}
    >
      {text}
    </Text>
  )

  return (
    <View style={{ gap: spacing.xs }}>
      {readMarkup(html, Object.keys(variants)).map((block, index) => (
        <Text
          key={index}
          heighted
          variant={variantOf(block)}
          role={block.tag in headings ? 'heading' : undefined}
          style={index > 0 && block.tag in headings && { marginTop: spacing.md }}
        >
          {block.runs.map((run, at) => renderRun(run, at, variantOf(block)))}
        </Text>
      ))}
    </View>
  )
}
