import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Section } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { ReviewList } from '@/core/journey/ReviewList'
import type { QR_DASHBOARD_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { TrackerEvents } from '../../tracking/components/PaymentTrackerView'
import { StatusTag } from '../../tracking/components/StatusTag'
import { eventsIn } from '../../tracking/lists'
import { getQRDetailsLabels } from '../details'
import { type QuickRemitTransfer, requestQRTransfer } from '../state'

export default function TrackerDetail({ route }: ScreenProps<typeof QR_DASHBOARD_DETAILS>) {
  const { t } = useTranslation()
  const { trackerDetail = {}, parentTrakerDetail: instruction, activeTab } = route.params ?? {}
  const { transactionId } = trackerDetail
  const { fundTransferId } = instruction ?? trackerDetail
  const tracked = useRead(
    requestQRTransfer,
    { transactionId, fundTransferId },
    { skip: !transactionId || !fundTransferId },
  )
  // A transfer's own status and reference override those of its standing instruction. The latest response has priority.
  const record = { ...instruction, ...trackerDetail, ...tracked.response }
  const ownEvents = eventsIn(tracked.response ?? {})

  return (
    <TabbedPage
      title={record.benName || t('QRDashboard.title')}
      openTab={activeTab}
      tabs={[
        {
          label: t('QRDashboard.trackerTitle'),
          content: (
            <Loaded state={tracked}>
              {() => <TrackerEvents events={ownEvents.length ? ownEvents : eventsIn(record)} />}
            </Loaded>
          ),
        },
        {
          label: t('QRDashboard.detailTitle'),
          content: <QuickRemitDetailsTab record={record} />,
        },
      ]}
    />
  )
}

function QuickRemitDetailsTab({ record }: { record: QuickRemitTransfer }) {
  const { t } = useTranslation()
  return (
    <>
      <ListRow
        title={t('global.Status')}
        value={<StatusTag status={record.transactionStatus ?? record.orderStatus} />}
      />
      {getQRDetailsLabels(record, t).map(({ title, rows }) => (
        <Section key={title} title={title}>
          <ReviewList rows={rows} />
        </Section>
      ))}
    </>
  )
}
