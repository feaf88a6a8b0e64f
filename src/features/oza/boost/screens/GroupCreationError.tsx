import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_DASHBOARD_VIEW, ROUTE_BOOST_GROUP_CREATION_ERORR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CREATE_ERROR_TYPE, NOT_ELIGIBLE } from '../joinErrors'

export default function GroupCreationError({ route }: ScreenProps<typeof ROUTE_BOOST_GROUP_CREATION_ERORR>) {
  const { t } = useTranslation()
  const { errorType = '' } = route.params ?? {}
  const reason = CREATE_ERROR_TYPE.includes(errorType)
    ? 'codes.oza.boost.groupCreation.error.groupLimitExhausted'
    : errorType === NOT_ELIGIBLE
      ? 'codes.oza.boost.joinError.notEligible'
      : 'codes.oza.boost.groupCreation.error.message'
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={t('codes.oza.boost.dashboard.groups.create.title')} />}
      title={t('codes.oza.boost.groupCreation.error.heading')}
      text={t(reason)}
      action={{
        label: t('codes.oza.boost.groupCreation.error.footer'),
        onPress: () => finishJourney(ROUTE_BOOST_DASHBOARD_VIEW),
      }}
    />
  )
}
