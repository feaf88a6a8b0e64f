import { Fragment } from 'react'
import { LineSeparator, Page, Section, Text } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useNavigation } from '@/core/navigation/screenProps'
import './texts'

export type Faq = { question: string; answer: string }

/** Questions with their answers, and a button that returns to the opener. */
export function FaqPage({ title, faqs }: { title: string; faqs: readonly Faq[] }) {
  const text = useSegmentTexts('productCreditCard.creditCards.cashback')
  const navigation = useNavigation()
  return (
    <Page title={title} isTextOnly action={{ label: text('okayCta'), onPress: () => navigation.goBack() }}>
      {faqs.map(({ question, answer }, at) => (
        <Fragment key={question}>
          {at > 0 && <LineSeparator />}
          <Section gap="xs">
            <Text variant="subtitle3" role="heading">
              {text('question', { question })}
            </Text>
            <Text heighted grey>
              {text('answer', { answer })}
            </Text>
          </Section>
        </Fragment>
      ))}
    </Page>
  )
}
