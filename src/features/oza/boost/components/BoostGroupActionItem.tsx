import type { Translate } from '@/core/i18n/textKeys'
import { StyleSheet, View } from 'react-native'
import { InfoMessageRow, ListRow } from '@/core/components'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_BOOST_GROUP_CREATION, ROUTE_BOOST_REFERRALCODE_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'

export const getGroupActions = (t: Translate) =>
  [
    {
      id: 1,
      avatarLink: 'oza/AE/mobile/oza-boost/dashboard/create-group.svg',
      groupName: t('codes.oza.boost.dashboard.groups.create.title'),
      groupDescription: t('codes.oza.boost.dashboard.groups.create.subTitle'),
      route: ROUTE_BOOST_GROUP_CREATION,
      analyticsId: 'CreateGroup',
      restrictionKey: ActionKeys.OZA_BOOST_GROUP_CREATION,
      footerText: t('codes.oza.boost.dashboard.groups.referInfo'),
    },
    {
      id: 2,
      avatarLink: 'oza/AE/mobile/oza-boost/dashboard/join-group.svg',
      groupName: t('codes.oza.boost.dashboard.groups.join.title'),
      groupDescription: t('codes.oza.boost.dashboard.groups.join.subTitle'),
      route: ROUTE_BOOST_REFERRALCODE_SCREEN,
      analyticsId: 'JoinGroup',
      restrictionKey: ActionKeys.OZA_BOOST_GROUP_JOIN,
      footerText: '',
    },
  ] as const

export function BoostGroupActionItem({ action }: { action: ReturnType<typeof getGroupActions>[number] }) {
  const navigation = useNavigation()
  return (
    <View>
      <ListRow
        title={action.groupName}
        text={action.groupDescription}
        left={
          <View style={styles.picture}>
            <SegmentPicture path={action.avatarLink} height={48} />
          </View>
        }
        analyticsId={action.analyticsId}
        onPress={() => navigation.navigate(action.route)}
      />
      {!!action.footerText && <InfoMessageRow infoMessage={action.footerText} />}
    </View>
  )
}

const styles = StyleSheet.create({ picture: { width: 48 } })
