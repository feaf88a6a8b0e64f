import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { backToDashboard, finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED,
  ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { selectAuthCard } from '@/core/session/sessionActions'
import type { ApiFailure } from '@/core/state/requestState'
import { useOrder } from '@/core/state/useOrder'
import { CreatePasswordForm } from '@/features/access/registration/components/CreatePasswordForm'
import { useAuthCardJourney } from '@/features/access/registration/state'
import { EFRInfoErrorCodes } from '@/features/identity/shared/errorCodes'
import { pimEtbChildOnBoardingCreateCredential, useChildOnboardingInfo } from '../state'

export default function ETBChildOnboardCreateUserPasswordScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.password')
  const dispatch = useDispatch()
  const { username, sentUsername } = useAuthCardJourney()
  const { eidOcrNameFront: name, accountInfo } = useChildOnboardingInfo()
  const showFailure = ({ errorCode }: ApiFailure, sentBefore = sentUsername) =>
    navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN, {
      errorCode: errorCode || EFRInfoErrorCodes.E_CREATE_USERNAME_FAILED,
      lacksLogin: true,
      sentUsername: sentBefore,
    })
  const { send, waiting } = useOrder(pimEtbChildOnBoardingCreateCredential, {
    onSuccess: () =>
      finishJourney(ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED, { name, username, account: accountInfo }),
    onError: (error) => showFailure(error),
    // The login may exist, even if the bank refuses the next attempt. The same request can safely be sent again.
    onLost: () => {
      const sent = sentUsername || username
      dispatch(selectAuthCard({ sentUsername: sent }))
      showFailure({}, sent)
    },
  })
  return (
    <Page
      title={text('header')}
      progress={0.9}
      onBack={false}
      onExit={backToDashboard}
      exitText={t('codes.oza.pim.etbChildOnboarding.username.later')}
    >
      <CreatePasswordForm
        heading={text('title')}
        advice={text('advice')}
        inputLabelText={text('inputLabelText')}
        confirmInputLabelText={text('confirmInputLabelText')}
        loading={waiting}
        onConfirmValid={(password) => send({ username, password })}
      />
      <ReviewList
        rows={[
          {
            label: t('codes.oza.pim.etbChildOnboarding.accountOpened.username'),
            value: username,
            onEdit: navigation.goBack,
          },
        ]}
      />
    </Page>
  )
}
