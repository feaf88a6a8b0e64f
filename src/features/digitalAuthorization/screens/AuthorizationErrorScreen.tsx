import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard } from '@/core/navigation/navigationService'
import { clearRequestFetchAuthorization } from '../state'

export default function AuthorizationErrorScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const leave = () => {
    // Makes the home page refetch the list.
    dispatch(clearRequestFetchAuthorization())
    backToDashboard()
  }
  useBackKey(leave)
  return (
    <ResultPage
      variant="error"
      title={t('digitalAuthorization.errorScreen.title')}
      text={t('digitalAuthorization.errorScreen.info')}
      action={{ label: t('digitalAuthorization.errorScreen.btnText'), onPress: leave }}
    >
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </ResultPage>
  )
}
