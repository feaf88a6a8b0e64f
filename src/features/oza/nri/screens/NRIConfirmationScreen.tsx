import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_NRI_CONFIRMATION_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { NRIContactList } from '../components/contacts'

export default function NRIConfirmationScreen({ route }: ScreenProps<typeof ROUTE_NRI_CONFIRMATION_SCREEN>) {
  const { t } = useTranslation()
  const { reference } = route.params ?? {}
  return (
    <ResultPage
      title={t('codes.oza.dariruzBankNRI.confirmationScreen.title')}
      text={t('codes.oza.dariruzBankNRI.confirmationScreen.text')}
      action={{ label: t('common.done'), onPress: backToDashboard }}
    >
      {!!reference && <Reference reference={reference} />}
      <NRIContactList />
    </ResultPage>
  )
}
