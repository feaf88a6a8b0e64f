import { useTranslation } from 'react-i18next'
import { Page, Section, Text } from '@/core/components'

const FaqData = [
  'vevo.faqs.what',
  'vevo.faqs.topUp',
  'vevo.faqs.pay',
  'vevo.faqs.receive',
  'vevo.faqs.limits',
  'vevo.faqs.default',
  'vevo.faqs.mistake',
  'vevo.faqs.lost',
] as const

export default function VevoFaqScreen() {
  const { t } = useTranslation()
  return (
    <Page title={t('vevo.faqs.headerTitle')} isTextOnly>
      {FaqData.map((topic) => (
        <Section key={topic} title={t(`${topic}.question`)}>
          <Text grey heighted variant="paragraph4">
            {t(`${topic}.answer`)}
          </Text>
        </Section>
      ))}
    </Page>
  )
}
