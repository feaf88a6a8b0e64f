import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney, goToTopOfStack, popToTopThenNavigate } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_GROUP_CREATION, ROUTE_BOOST_GROUP_LEAVE_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { aed } from '@/core/utils/amounts'
import { STAMP } from '@/core/utils/pictureUrl'

function closeGroups() {
  goToTopOfStack()
  finishJourney()
}

export default function GroupLeaveSuccess({ route }: ScreenProps<typeof ROUTE_BOOST_GROUP_LEAVE_SUCCESS>) {
  const { t } = useTranslation()
  const { isMemberContributed, amount = 0, accNum } = route.params ?? {}
  const mayCreate = !useEntitlement().isActionRestricted(ActionKeys.OZA_BOOST_GROUP_CREATION)
  return (
    <ResultPage
      header={<PageHeader title={t('codes.oza.boost.leaveSuccess.header')} onBack={false} />}
      picture={<SegmentPicture path={`oza/AE/mobile/oza-boost/groupLeave/left-success.svg${STAMP}`} height={160} />}
      title={t('codes.oza.boost.leaveSuccess.main')}
      text={
        isMemberContributed
          ? !!amount && !!accNum && t('codes.oza.boost.leaveSuccess.contributor.des', { amount: aed(amount), accNum })
          : mayCreate && t('codes.oza.boost.leaveSuccess.nonContributer.des')
      }
      action={{ label: t('codes.oza.boost.leaveSuccess.footer1'), onPress: closeGroups }}
      secondary={
        !isMemberContributed &&
        mayCreate && {
          label: t('codes.oza.boost.leaveSuccess.footer2'),
          onPress: () => popToTopThenNavigate(ROUTE_BOOST_GROUP_CREATION),
        }
      }
    />
  )
}
