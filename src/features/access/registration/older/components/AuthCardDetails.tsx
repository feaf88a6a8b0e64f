import { useTranslation } from 'react-i18next'
import { getApiData } from '@/core/components/forms/fieldRules'
import { getFieldData } from '../../cardAuthForms'
import { type CardAuthHandlers, useAuthUserCard } from '../../useAuthUserCard'
import { DetailsForm } from '../../components/DetailsForm'

/** Asks for a card and shows the bank's response. */
export function AuthCardDetails(handlers: CardAuthHandlers) {
  const { t } = useTranslation()
  const { loading, userAuthCardRequest } = useAuthUserCard(handlers)
  return (
    <DetailsForm
      form={getFieldData(t)}
      title={t('signup.enterCardDetails.heading')}
      subtitle={t('signup.enterCardDetails.subHeading')}
      loading={loading}
      onSubmit={(fields) => userAuthCardRequest(getApiData(fields))}
    />
  )
}
