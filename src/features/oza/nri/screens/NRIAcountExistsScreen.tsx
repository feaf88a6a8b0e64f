import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { NRIContactList } from '../components/contacts'

export default function NRIAcountExistsScreen() {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="info"
      title={t('codes.oza.dariruzBankNRI.errorDetails.alreadyExistsError.mainTitleError')}
      text={t('codes.oza.dariruzBankNRI.errorDetails.alreadyExistsError.descTitle')}
      action={{
        label: t('codes.oza.dariruzBankNRI.errorDetails.alreadyExistsError.buttonLabel'),
        onPress: backToDashboard,
      }}
    >
      <NRIContactList />
    </ResultPage>
  )
}
