import { useTranslation } from 'react-i18next'
import { Button, Loaded } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_SWIFT_TRACKER_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { entriesOf } from '@/core/utils/records'
import { TrackerEvents } from '../../tracking/components/PaymentTrackerView'
import { eventsIn, getTrackerData, timeOfEvent } from '../../tracking/lists'
import { mailLinkOf } from '../mail'
import { type GpiTransaction, requestSwiftTransfer, type TrackedSwiftTransfer } from '../state'

export default function SwiftTrackerDetail({ route }: ScreenProps<typeof ROUTE_SWIFT_TRACKER_DETAIL>) {
  const { t } = useTranslation()
  const { trackerDetail, activeTab } = route.params
  const tracked = useRead(requestSwiftTransfer, { uetr: trackerDetail.uetr })
  return (
    <TabbedPage
      title={trackerDetail.ultBeneficiary2 || t('swiftGPITracker.title')}
      openTab={activeTab}
      tabs={[
        {
          label: t('swiftGPITracker.trackerTitle'),
          content: <Loaded state={tracked}>{(transfer) => <TrackerEvents events={eventsIn(transfer)} />}</Loaded>,
        },
        {
          label: t('swiftGPITracker.detailTitle'),
          content: <SwiftTrackerDetailsTab trackerDetail={trackerDetail} tracked={tracked.response ?? {}} />,
        },
      ]}
    />
  )
}

function SwiftTrackerDetailsTab({
  trackerDetail,
  tracked,
}: {
  trackerDetail: GpiTransaction
  tracked: TrackedSwiftTransfer
}) {
  const { t } = useTranslation()
  const { debitAccount, debitAccountCcy, debitAmount, transactionRefNo } = trackerDetail
  const { transactionStatus: status, initiationTime, totalProcessingTime, paymentEventDetails } = tracked
  const event = getTrackerData(paymentEventDetails, timeOfEvent)[0]?.data.at(-1)
  const values = {
    debitAccount: debitAccount && `${debitAccount} (${debitAccountCcy ?? '-'})`,
    refNo: transactionRefNo,
    rb: event?.originator,
    fta: getCurrencyFormattedString(debitAmount, debitAccountCcy),
    er: event?.foreignExchangeDetails?.exchangeRate,
    st: status && t(`swiftGPITracker.statuses.${status}`, { defaultValue: status }),
    qt: getFormattedDate(initiationTime, 'DD MMM YYYY | hh.mm A'),
    tpt: totalProcessingTime,
  }
  const rows = entriesOf(values).map(([key, value]) => ({
    label: t(`swiftGPITracker.detail.${key}`),
    value: value || '-',
  }))
  return (
    <>
      <ReviewList rows={rows} />
      <Button primary onPress={() => openOutside(mailLinkOf(trackerDetail, status))}>
        {t('swiftGPITracker.detailSendBtn')}
      </Button>
    </>
  )
}
