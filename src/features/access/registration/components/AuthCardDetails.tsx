import { useTranslation } from 'react-i18next'
import { getApiData } from '@/core/components/forms/fieldRules'
import type { ApiFailure } from '@/core/state/requestState'
import { getCardDetailsForm } from '../cardAuthForms'
import type { CardAuthAnswer } from '../state'
import { useAuthUserCard } from '../useAuthUserCard'
import { DetailsForm } from './DetailsForm'

type Props = { onSuccess?: (answer: CardAuthAnswer) => void; onError?: (error: ApiFailure) => void }

const nothing = () => {}

/** Asks for a card and tells its owner what the bank makes of it. */
export function AuthCardDetails({ onSuccess = nothing, onError = nothing }: Props) {
  const { t } = useTranslation()
  const { loading, userAuthCardRequest } = useAuthUserCard({ onSuccess, onError })
  return (
    <DetailsForm
      form={getCardDetailsForm(t)}
      title={t('signup.enterCardDetails.heading')}
      subtitle={t('signup.enterCardDetails.subHeading')}
      loading={loading}
      onSubmit={(fields) => userAuthCardRequest(getApiData(fields))}
    />
  )
}
