import { useDispatch } from 'react-redux'
import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { useRevalidation } from '@/core/journey/useRevalidation'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  type ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW,
  ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { accountDetails } from '@/features/products/state'
import { isCcyXauXag } from '@/features/transfers/shared/vocabulary'
import { showCasaError } from '../../shared/errorCodes'
import { accountClosure, setClosureReason } from '../state'

export default function ClosureReview({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW>) {
  const text = useTexts('codes.casa.accountClosure.screen4')
  const dispatch = useDispatch()
  const { title, accountNumber, currency, availableBalance, closeReasonValue, closeReasonTitle } = route.params
  const { send, waiting } = useOrder(accountClosure, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS, { accountDetails: { ...receipt, title } }),
    onError: showCasaError,
  })
  const { revalidate, checking } = useRevalidation(accountDetails)
  const close = async () => {
    const account = isCcyXauXag(currency) ? undefined : await revalidate(accountNumber)
    if (account && Number(account.availableBalance)) {
      // Money has arrived since. The previous step lets the customer move it out. The reason stays selected.
      dispatch(setClosureReason({ item: { value: closeReasonValue, title: closeReasonTitle } }))
      return navigation.popTo(ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS, { found: account })
    }
    send({ accountNumber, reasonCode: closeReasonValue, reason: closeReasonTitle })
  }
  return (
    <ReviewPage
      summary={{
        from: { label: text('youAreClosing'), name: title, identifier: accountNumber },
        rows: [
          { label: text('balance'), value: getCurrencyFormattedString(availableBalance, currency) },
          { label: text('reason'), value: closeReasonTitle },
        ],
      }}
      action={{ label: text('closeAccount'), onPress: close, loading: checking || waiting }}
    >
      <InfoMessageRow infoMessage={text(isCcyXauXag(currency) ? 'metalNote' : 'note')} />
    </ReviewPage>
  )
}
