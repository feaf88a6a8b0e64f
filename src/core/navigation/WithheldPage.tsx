import { useTranslation } from 'react-i18next'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ResultPage } from '@/core/components/messages/ResultPage'
import { ContactUs } from '@/core/components/products/ContactUs'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import { backToDashboard } from './navigationService'

/** Shown instead of a screen that the bank withholds from the customer. */
export function WithheldPage() {
  const { t } = useTranslation()
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="error"
      title={t('errors.somethingSeemsWrong')}
      text={t('prelaunch.entitelmentCheck.message')}
      action={{ label: t('sendMoney.backToDashboard'), onPress: backToDashboard }}
    >
      <ContactUs type={ContactUsTypes.SEGMENTED} />
    </ResultPage>
  )
}
