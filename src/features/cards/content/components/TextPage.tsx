import { Page, Text } from '@/core/components'
import type { SectionIn } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'

export function TextPage({
  texts,
}: {
  texts: `productCreditCard.cardOnboarding.${SectionIn<'productCreditCard.cardOnboarding'>}`
}) {
  const text = useSegmentTexts(texts)
  return (
    <Page title={text('pageTitle')} isTextOnly>
      {[1, 2, 3, 4].map((paragraph) => (
        <Text key={paragraph} heighted>
          {text(`desc${paragraph}`)}
        </Text>
      ))}
    </Page>
  )
}
