import { useTranslation } from 'react-i18next'
import { ResultPage, LogoLoader } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CARD_AUTH, ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { saysNo } from '@/core/state/performRequest'
import { useRead } from '@/core/state/useRead'
import { getApiError } from '@/core/utils/errorTexts'
import { CardAuthType } from '../../shared/types'
import { useAuthCardJourney } from '../../registration/state'
import { usernameRetrieval } from '../state'

/** The customer has no user name yet and has to create one. */
const NOT_REGISTERED = 'CS-5010'

/** Has a forgotten user name sent to the customer's phone, and shows the result. */
export function RetrieveUsername({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation()
  const { response, error, loading, retry } = useRetrieveUsername()
  if (loading) return <LogoLoader />
  const isSent = response?.status === 'success'
  // The bank may also refuse with HTTP status 200.
  const isRefused = saysNo(response?.status)
  const refusal = isRefused ? response?.data : error
  // The bank gives no clear answer. The details were right, as the customer has received a code for them.
  if (!isSent && !isRefused && (!error?.errorCode || error.isUnheard))
    return (
      <ResultPage
        variant="warning"
        title={t('retrieveUn.unheard.heading')}
        text={t('retrieveUn.unheard.subHeading')}
        action={{ label: t('common.tryAgain'), onPress: retry }}
        secondary={{ label: t('common.backToLogin'), onPress: () => navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME) }}
      />
    )

  const { errorMsg, errorSubText, errorBtnText } = getApiError(t, refusal, 'retrieveUsername')
  const message = isSent
    ? {
        variant: 'success' as const,
        title: t('retrieveUn.success.heading'),
        text: t('retrieveUn.success.subHeading'),
      }
    : { variant: 'warning' as const, title: errorMsg, text: errorSubText }
  const goOn = () =>
    refusal?.errorCode === NOT_REGISTERED
      ? finishJourney(ROUTE_CARD_AUTH, { type: CardAuthType.SIGN_UP })
      : navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
  return (
    <ResultPage
      {...message}
      action={{ label: isSent ? t('retrieveUn.success.button') : errorBtnText, onPress: goOn }}
    />
  )
}

function useRetrieveUsername() {
  const { identifier } = useAuthCardJourney()
  return useRead(usernameRetrieval, { identifier })
}
