import { useTranslation } from 'react-i18next'
import { Loaded, Page } from '@/core/components'
import type { ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { RequestList } from '../components/RequestList'
import { fetchCCPendingReqsRequest } from '../state'
import '../texts'

export default function AllRequestsScreen({ route }: ScreenProps<typeof ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN>) {
  const { accountNumber } = route.params
  const { t } = useTranslation()
  return (
    <Page title={t('global.cardlessCash')} intro={t('cardlessCash.lastDays', { accountNumber })}>
      <Loaded state={useRead(fetchCCPendingReqsRequest, { accountNumber })} empty={t('cardlessCash.noRequests')}>
        {(requests) => <RequestList accountNumber={accountNumber} requests={requests} />}
      </Loaded>
    </Page>
  )
}
