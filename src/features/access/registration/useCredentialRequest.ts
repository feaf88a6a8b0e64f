import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import type { UnknownAction } from 'redux'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import type { MessageScreenInfo } from '@/core/components'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import type { RequestState } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOwnOutcome } from '@/core/state/useOutcome'

type Options<Payload> = {
  request: (payload: Payload) => UnknownAction
  /** Makes the request and what led to it forgotten. */
  clear: (() => UnknownAction)[]
  select: (state: RootState) => RequestState
  /** The message of a success; undefined when the answer is none. */
  success: (answer: { status?: unknown; data?: { notActive?: boolean } }) => MessageScreenInfo | undefined
  /** The section of error texts for codes without a text of their own. */
  errorSection: string
  /** After a refusal with this code the customer may choose another password at once. */
  staysFor?: string
  /** Runs before the message opens, whichever way it went. */
  onEnd?: () => void
}

/** Sends new credentials and ends the journey on a message that leads to the sign-in. */
export function useCredentialRequest<Payload>(options: Options<Payload>) {
  const { request, clear, select, success, errorSection, staysFor, onEnd } = options
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation<Navigation>()
  const { name, params } = useRoute()
  const state = useAppSelector(select)

  const forget = () => clear.forEach((action) => dispatch(action()))
  useOnOpen(forget)

  const end = (info: MessageScreenInfo) => {
    onEnd?.()
    // Nobody comes back to a form that still holds the password.
    goToTopOfStack()
    showMessage(navigation, { ...info, navTo: ROUTE_LOGIN_SETUP_USERNAME })
  }

  const expectOutcome = useOwnOutcome(state, {
    onSuccess: (answer) => {
      const message = success(answer as object)
      if (!message) return
      forget()
      end({ variant: 'success', ...message })
    },
    onError: (error) => {
      // No answer at all: whatever was asked after the password, the customer can send it again from here.
      if (!error.errorCode) return navigation.dispatch(StackActions.popTo(name, params))
      forget()
      if (error.errorCode === staysFor) return
      end(messageOf(t, error, errorSection))
    },
  })

  return {
    loading: state.loading,
    send: (payload: Payload) => {
      forget()
      expectOutcome()
      dispatch(request(payload))
    },
  }
}
