import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, ListRow, Loaded, Page, ResultPage, Section } from '@/core/components'
import { MailIcon, PhoneIcon, UserIcon } from '@/core/components/icons/drawings'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { formatMobile } from '@/core/utils/masks'
import { callNumber, sendEmail } from '@/core/utils/outsideApps'
import { rmInfoRequest } from '../state'

function RmInfoErrorView({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('rmInfo.error')}
      text={t('rmInfo.errorDetails')}
      action={{ label: t('rmInfo.backToOverview'), onPress }}
    >
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </ResultPage>
  )
}

export default function RmInfoScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const manager = useRead(rmInfoRequest)
  if (manager.error) return <RmInfoErrorView onPress={navigation.goBack} />
  return (
    <Page title={t('rmInfo.header')} heading={t('rmInfo.title')} intro={t('customerCare.rmAvailableForQueries')}>
      <Loaded state={manager}>
        {({ name, mobileNumber, email }) => (
          <Section gap="none">
            {!!name && <ListRow icon={<UserIcon />} title={t('rmInfo.name')} text={name} />}
            {!!mobileNumber && (
              <ListRow
                icon={<PhoneIcon />}
                title={t('rmInfo.rmMobileNumber')}
                text={formatMobile(mobileNumber)}
                onPress={() => callNumber(mobileNumber)}
              />
            )}
            {!!email && (
              <ListRow
                icon={<MailIcon />}
                title={t('rmInfo.emailAddress')}
                text={email}
                onPress={() => sendEmail(email)}
              />
            )}
          </Section>
        )}
      </Loaded>
    </Page>
  )
}
