import { useTranslation } from 'react-i18next'
import { Page, Section, Text } from '@/core/components'
import '../../texts'

const FaqData = ['what', 'topUp', 'pay', 'receive', 'limits', 'default', 'mistake', 'lost']

export default function VevoFaqScreen() {
  const { t } = useTranslation()
  return (
    <Page title={t('vevo.faqs.headerTitle')} isTextOnly>
      {FaqData.map((topic) => (
        <Section key={topic} title={t(`vevo.faqs.${topic}.question`)}>
          <Text grey heighted variant="paragraph4">
            {t(`vevo.faqs.${topic}.answer`)}
          </Text>
        </Section>
      ))}
    </Page>
  )
}
