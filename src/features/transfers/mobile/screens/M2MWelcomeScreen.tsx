import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { Points } from '@/core/components/lists/Points'
import { NewNumberIllustration } from '@/core/components/messages/illustrations'
import { useRequestsPage } from '../components/useRequestsPage'

export default function M2MWelcomeScreen() {
  const { t } = useTranslation()
  return (
    <Page
      {...useRequestsPage()}
      picture={<NewNumberIllustration />}
      heading={t('moneyTransfer.m2m.registration.introHeading')}
    >
      <Points lines={[t('moneyTransfer.m2m.generating.welcomeMessage')]} />
    </Page>
  )
}
