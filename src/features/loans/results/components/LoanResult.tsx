import { type Action, ResultPage, Section, Text } from '@/core/components'
import { LoanSupportCard } from '../../shared/pieces'
import type { ResultTexts } from '../routes'

type Props = ResultTexts & { action: Action; secondary?: Action }

export function LoanResult({ heading, message, p1, p2, p3, ...page }: Props) {
  const paragraphs = [p1, p2, p3].filter(Boolean)
  return (
    <ResultPage title={heading} text={message} {...page}>
      <Section gap="sm">
        {paragraphs.map((paragraph, at) => (
          <Text key={paragraph} align="center" grey={at > 0}>
            {paragraph}
          </Text>
        ))}
      </Section>
      <LoanSupportCard />
    </ResultPage>
  )
}
