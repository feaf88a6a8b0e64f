import { useTranslation } from 'react-i18next'
import { contactUsData, ListRow, Permission, Section } from '@/core/components'
import { HeadsetIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { ROUTE_RM_INFO_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useSession } from '@/core/session/useSession'
import { callNumber } from '@/core/utils/outsideApps'

export function OtherWaysToGetHelp() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { userSegments = '' } = useSession().sessionInfo
  const phoneNumber = contactUsData(t)[userSegments]?.helpLines[0]?.number
  return (
    <Section title={t('help.stillNeedHelpHeader')} gap="none">
      <Permission restrictKeys={[ActionKeys.RM_DETAILS_VIEW]}>
        <ListRow
          icon={<HeadsetIcon />}
          title={t('help.otherWays.rm')}
          onPress={() => navigation.navigate(ROUTE_RM_INFO_SCREEN)}
        />
      </Permission>
      {!!phoneNumber && (
        <ListRow
          icon={<PhoneIcon />}
          title={t('help.otherWays.call')}
          text={phoneNumber}
          onPress={() => callNumber(phoneNumber)}
        />
      )}
    </Section>
  )
}
