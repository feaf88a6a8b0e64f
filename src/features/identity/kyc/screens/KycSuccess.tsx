import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_KYC_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { reportScreen } from '../../shared/report'
import { KYCEventCodes } from '../constants'
import { clearActiveProfile } from '../state'

export default function KycSuccess({ route }: ScreenProps<typeof ROUTE_KYC_SUCCESS>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  useOnMount(() => {
    reportScreen(KYCEventCodes.SUCCESS)
    dispatch(clearActiveProfile())
  })
  return (
    <ReceiptPage
      title={t('codes.kyc.success.title')}
      text={t('codes.kyc.success.text')}
      reference={route.params.referenceNumber}
      onDone={backToDashboard}
    />
  )
}
