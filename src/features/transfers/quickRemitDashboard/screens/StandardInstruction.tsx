import { useTranslation } from 'react-i18next'
import { ListPage } from '@/core/components'
import { QR_DASHBOARD_DETAILS, type ROUTE_QR_DASHBOARD_SI } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { maskNumber } from '@/core/utils/masks'
import { StatusTag } from '../../tracking/components/StatusTag'
import { TransferRow } from '../../tracking/components/TransferRow'
import { requestSI } from '../state'

/** The transfers made by a standing instruction. */
export default function StandardInstruction({ navigation, route }: ScreenProps<typeof ROUTE_QR_DASHBOARD_SI>) {
  const { t } = useTranslation()
  const { trackerDetail: instruction } = route.params
  const { fundTransferId, benName, benBankName = '', benAccountNo } = instruction
  const list = useRead(requestSI, fundTransferId, { skip: !fundTransferId })
  const parentTrakerDetail = { ...instruction, ...list.response?.SITransactionsTracker }
  return (
    <ListPage
      title={t('QRDashboard.standingInstructionTitle')}
      heading={benName}
      intro={`${benBankName} ${maskNumber(benAccountNo)}`}
      state={list}
      items={list.response?.SITransactions ?? []}
      empty={t('QRDashboard.noExecutions')}
      row={(trackerDetail) => (
        <TransferRow
          name={trackerDetail.transactionId}
          lines={[getFormattedDate(trackerDetail.dateOfExecution)]}
          amount={trackerDetail.transactionAmount}
          currency={trackerDetail.transactionCurrency}
          tag={<StatusTag status={trackerDetail.transactionStatus} />}
          onPress={() => navigation.navigate(QR_DASHBOARD_DETAILS, { trackerDetail, parentTrakerDetail })}
        />
      )}
    />
  )
}
