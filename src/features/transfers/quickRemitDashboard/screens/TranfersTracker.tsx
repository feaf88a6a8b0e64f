import { useTranslation } from 'react-i18next'
import { ListPage } from '@/core/components'
import { QR_DASHBOARD_DETAILS, ROUTE_QR_DASHBOARD_SI } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { getFormattedDate } from '@/core/utils/dates'
import { maskNumber } from '@/core/utils/masks'
import { STANDING_INSTRUCTION } from '../../shared/vocabulary'
import { StatusTag } from '../../tracking/components/StatusTag'
import { TransferRow } from '../../tracking/components/TransferRow'
import { lastMonths } from '../../tracking/lists'
import { typeText } from '../details'
import { type QuickRemitTransfer, requestQRTransactions } from '../state'

export default function TranfersTracker({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { from, to } = lastMonths(6, useToday())
  const list = useRead(requestQRTransactions, { startDate: from, endDate: to })

  const row = (trackerDetail: QuickRemitTransfer) => {
    const { benName, benBankName, benAccountNo, createdOn, destAmount, destCurrency } = trackerDetail
    const isStanding = trackerDetail.fundTransferType === STANDING_INSTRUCTION
    return (
      <TransferRow
        name={benName}
        lines={[
          benBankName,
          maskNumber(benAccountNo),
          isStanding && typeText(trackerDetail, t),
          getFormattedDate(createdOn),
        ]}
        amount={destAmount}
        currency={destCurrency}
        flagCurrency={destCurrency}
        tag={<StatusTag status={trackerDetail.transactionStatus} />}
        onPress={() =>
          navigation.navigate(isStanding ? ROUTE_QR_DASHBOARD_SI : QR_DASHBOARD_DETAILS, { trackerDetail })
        }
      />
    )
  }
  return (
    <ListPage
      title={t('QRDashboard.title')}
      state={list}
      empty={{ title: t('QRDashboard.none'), text: t('QRDashboard.noneText') }}
      row={row}
    />
  )
}
