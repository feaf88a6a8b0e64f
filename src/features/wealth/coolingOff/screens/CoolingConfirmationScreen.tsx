import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_COOLING_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { clearAllCoolingData } from '../state'

export default function CoolingConfirmationScreen({ route }: ScreenProps<typeof ROUTE_COOLING_CONFIRMATION>) {
  const t = useTexts('codes.wealthOnboarding')
  const dispatch = useDispatch()
  const leave = () => {
    dispatch(clearAllCoolingData())
    backToDashboard()
  }
  return (
    <ReceiptPage
      title={t('coolingOff.waived')}
      text={t('coolingOff.waivedText')}
      reference={route.params.reference}
      onDone={leave}
    />
  )
}
