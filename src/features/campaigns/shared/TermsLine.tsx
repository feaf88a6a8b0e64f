import { Text } from '@/core/components'
import { openOutside } from '@/core/platform/openOutside'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { before: string; link: string; after?: string; url: string; variant?: string; align?: 'center' }

/** A sentence with a link to a page on the bank's website. */
export function TermsLine({ before, link, after, url, variant = 'paragraph5', align }: Props) {
  const ink = inkOf(useTheme(), 'action')
  return (
    <Text variant={variant} align={align} heighted grey>
      {before}{' '}
      <Text variant={variant} role="link" color={ink} style={underlined} onPress={() => openOutside(url)}>
        {link}
      </Text>
      {after && ` ${after}`}
    </Text>
  )
}

const underlined = { textDecorationLine: 'underline' } as const
