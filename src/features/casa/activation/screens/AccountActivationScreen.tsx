import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ACCOUNT_ACTIVATION_SCREEN, ROUTE_ACCOUNT_ACTIVATION_SUCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { activationRequested } from '@/features/products/state'
import { useParty } from '../../shared/AccountSelectWithModal'
import { dormantActivation } from '../state'

export default function AccountActivationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ACCOUNT_ACTIVATION_SCREEN>) {
  const text = useTexts('codes.casa.accountActivation.request')
  const dispatch = useDispatch()
  const { accountNumber } = route.params
  const account = useParty(accountNumber, text('account'))
  const [isConfirmed, setIsConfirmed] = useState(false)
  const { sendWithCode } = useOrderWithCode(dormantActivation, {
    onSuccess: () => {
      dispatch(activationRequested(accountNumber))
      finishJourney(ROUTE_ACCOUNT_ACTIVATION_SUCESS)
    },
    onError: () => navigation.navigate(ROUTE_ACCOUNT_ACTIVATION_SUCESS, { error: true }),
  })
  return (
    <ReviewPage
      title={text('header')}
      heading={text('title')}
      intro={text('intro')}
      summary={{ from: account }}
      footer={<ConsentLine text={text('confirmation')} value={isConfirmed} onChange={setIsConfirmed} />}
      action={{
        label: text('buttonLabel'),
        onPress: () => sendWithCode({ accountNumber }, { header: { headerText: text('header') } }),
        disabled: !isConfirmed,
      }}
    />
  )
}
