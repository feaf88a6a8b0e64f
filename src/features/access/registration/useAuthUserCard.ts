import { useDispatch } from 'react-redux'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOwnOutcome } from '@/core/state/useOutcome'
import {
  type CardAuthAnswer,
  type CardAuthRequest,
  checkUserExist,
  checkUserExistClear,
  checkUserExistSkipCvv,
  checkUserExistSkipCvvClear,
} from './state'

type Handlers = { onSuccess: (answer: CardAuthAnswer) => void; onError: (error: ApiFailure) => void }

/** Asks the bank whose card or account it is; an answer that names nobody is none. */
export function useAuthUserCard({ onSuccess, onError }: Handlers) {
  const dispatch = useDispatch()
  const { authUserCard, skipCvv } = useAppSelector((state) => state.auth)

  const clear = () => {
    dispatch(checkUserExistClear())
    dispatch(checkUserExistSkipCvvClear())
  }
  useOnOpen(() => dispatch(checkUserExistClear()))

  const handlers = {
    onError: (error: ApiFailure) => {
      clear()
      onError(error)
    },
    onSuccess: (answer: CardAuthAnswer) => {
      if (!answer.identifier) return
      clear()
      onSuccess(answer)
    },
  }
  const expectAnswer = useOwnOutcome(authUserCard, handlers)
  const expectAnswerWithoutCvv = useOwnOutcome(skipCvv, handlers)

  return {
    loading: authUserCard.loading || skipCvv.loading,
    userAuthCardRequest: (request: CardAuthRequest) => {
      expectAnswer()
      dispatch(checkUserExist(request))
    },
    userAuthCardRequestSkipCvv: (request: CardAuthRequest) => {
      expectAnswerWithoutCvv()
      dispatch(checkUserExistSkipCvv(request))
    },
  }
}
