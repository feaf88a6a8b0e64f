import type { ROUTE_MT_RESULT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferResultContent } from '../components/TransferResultContent'
import { useTransferSelections } from '../useTransferSelections'

export default function MtResultScreen({ route }: ScreenProps<typeof ROUTE_MT_RESULT>) {
  const { backToTransfers, accInfo } = useTransferSelections()
  return (
    <TransferResultContent
      data={route.params?.data}
      backToTransfers={backToTransfers}
      returnTo={accInfo.emptying?.returnTo}
    />
  )
}
