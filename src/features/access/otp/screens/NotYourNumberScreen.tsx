import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CallOutCard, Icon, LineSeparator, List, Page, Text } from '@/core/components'
import { BankIcon, IdCardIcon, LocationIcon } from '@/core/components/icons/drawings'
import { NewNumberIllustration } from '@/core/components/messages/illustrations'
import { NAVIGATOR_ATM_LOCATOR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

const ways = [
  { id: '0', description: 'notYourNumberSetup.feature.0', icon: <BankIcon /> },
  { id: '1', description: 'notYourNumberSetup.feature.1', icon: <IdCardIcon /> },
] as const
/** A tab of the branch locator. */
const BRANCHES = 1

/** Explains how to change the registered mobile number. */
export default function NotYourNumberScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const texts = 'vevo.sdkErrors.userDataRegistrationError'
  return (
    <Page
      title={t('notYourNumberSetup.headerTitle')}
      picture={<NewNumberIllustration width={200} />}
      heading={t('notYourNumberSetup.changeNumberTitle')}
    >
      <View>
        {ways.map(({ id, description, icon }) => (
          <View key={id}>
            {id !== '0' && <LineSeparator />}
            <List.ActionItem size="md" left={<Icon chip>{icon}</Icon>} middle={<Text>{t(description)}</Text>} />
          </View>
        ))}
      </View>
      <CallOutCard
        themeVariant="accent"
        title={t(`${texts}.travellingTitle`)}
        desc={t(`${texts}.contactUsText`)}
        leftIconProps={{ component: LocationIcon }}
        onPress={() => navigation.navigate(NAVIGATOR_ATM_LOCATOR, { activeTab: BRANCHES })}
      />
    </Page>
  )
}
