import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY, ROUTE_VEVO_PERMISSION_DENIED } from '@/core/navigation/routeNames'
import { askPermission } from '@/core/permissions/permissions'
import { useLazyRead } from '@/core/state/useOrder'
import { scanQrCodeVevo } from '../sdk/requests'

export function useVevoQrScan() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { send, waiting } = useLazyRead(scanQrCodeVevo, {
    onSuccess: (code) => navigate(ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY, { code }),
    onError: ({ message }) => {
      if (message === 'QR_SCANNING_CANCELLED') return
      const reason = message === 'QR_SCANNING_FAILED' ? 'vevo.sendMoney.payByQr.unreadable' : 'lable.somethingWentWrong'
      errorFloatingMessage(dispatch, t(reason), true)
    },
  })

  async function makeQrPayment() {
    if (!(await askPermission('camera', { quietly: true })))
      return navigate(ROUTE_VEVO_PERMISSION_DENIED, {
        heading: t('vevo.sendMoney.payByQr.notAcceptedPermissionTitle'),
        message: t('vevo.sendMoney.payByQr.notAcceptedPermissionBody'),
      })
    send()
  }
  return { makeQrPayment, isScanning: waiting }
}
