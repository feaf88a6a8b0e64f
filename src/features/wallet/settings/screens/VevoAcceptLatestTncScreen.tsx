import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { useOrder } from '@/core/state/useOrder'
import { updateVevoTnc } from '../../sdk/requests'
import { backToWallet } from '../../shared/backToWallet'
import { TermsPage } from '../../shared/TermsPage'

export default function VevoAcceptLatestTncScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { send, waiting } = useOrder(updateVevoTnc, {
    onSuccess: backToWallet,
    onError: ({ message }) =>
      // An earlier acceptance succeeded.
      message === 'TERMS_AND_CONDITION_REACCEPTANCE_NOT_REQUIRED'
        ? backToWallet()
        : errorFloatingMessage(dispatch, t('vevo.newTerms.failed'), true),
  })
  const accept = async (version: string, refetch: () => void) => {
    // The terms may have changed again in the meantime.
    if (!(await send(version)).ok) refetch()
  }
  return <TermsPage isForRegistration={false} waiting={waiting} onAccept={accept} />
}
