import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_DASHBOARD_VIEW, ROUTE_BOOST_GROUP_CREATION_ERORR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CREATE_ERROR_TYPE } from '../joinErrors'

export default function GroupCreationError({ route }: ScreenProps<typeof ROUTE_BOOST_GROUP_CREATION_ERORR>) {
  const { t } = useTranslation()
  const isAtLimit = CREATE_ERROR_TYPE.includes(route.params?.errorType ?? '')
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={t('codes.oza.boost.dashboard.groups.create.title')} />}
      title={t('codes.oza.boost.groupCreation.error.heading')}
      text={t(
        isAtLimit
          ? 'codes.oza.boost.groupCreation.error.groupLimitExhausted'
          : 'codes.oza.boost.groupCreation.error.message',
      )}
      action={{
        label: t('codes.oza.boost.groupCreation.error.footer'),
        onPress: () => finishJourney(ROUTE_BOOST_DASHBOARD_VIEW),
      }}
    />
  )
}
