import { Text } from '@/core/components'
import { readMarkup } from '@/core/components/info/markup'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { text: string; align?: 'center' }

/** A text in which <b> parts are bold and <h> parts have the brand's colour. */
export function Emphasised({ text, align }: Props) {
  const ink = inkOf(useTheme())
  const runs = readMarkup(text.replace(/<(\/?)h>/g, '<$1u>')).flatMap((block) => block.runs)
  return (
    <Text heighted align={align}>
      {runs.map((run, at) => (
        <Text key={at} heighted bold={run.bold || run.underlined} color={run.underlined ? ink : undefined}>
          {run.text}
        </Text>
      ))}
    </Text>
  )
}
