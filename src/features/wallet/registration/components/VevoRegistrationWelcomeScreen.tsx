import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, Page } from '@/core/components'
import { BoltIcon, PlusIcon, QrCodeIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_REGISTRATION_TNC } from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { entriesOf } from '@/core/utils/records'
import { getCustomerData } from '../../shared/channel'
import { VevoLogo, WalletIllustration } from '../../shared/pictures'
import { StartUpError } from '../../start/pages'

const benefits = { mobile: <SmartphoneIcon />, scan: <QrCodeIcon />, topUp: <PlusIcon /> }

export function VevoRegistrationWelcomeScreen() {
  const { t } = useTranslation()
  const customerData = useRead(getCustomerData)
  if (customerData.error) return <StartUpError onRetry={customerData.retry} />
  return (
    <Page
      title={t('vevo.registration.headerTitle')}
      onBack={false}
      picture={<WalletIllustration width={180} sign={<BoltIcon />} />}
      heading={t('vevo.registration.introHeading')}
      intro={t('vevo.registration.intro1')}
      footer={<VevoLogo />}
      action={{ label: t('vevo.registration.bottomCta'), onPress: () => navigate(ROUTE_VEVO_REGISTRATION_TNC) }}
      isTextOnly
    >
      <View>
        {entriesOf(benefits).map(([name, icon]) => (
          <ListRow key={name} icon={icon} title={t(`vevo.registration.benefits.${name}`)} />
        ))}
      </View>
    </Page>
  )
}
