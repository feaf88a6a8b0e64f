import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT,
  ROUTE_CASA_DEPOSITS_TERM_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useParty } from '../../shared/AccountSelectWithModal'
import { errorDataOf, showCasaError } from '../../shared/errorCodes'
import { bookDeposit, getInterestRate } from '../state'
import { useSavedDeposit } from '../useSavedDeposit'

export default function TermDepositInConclusionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION>) {
  const text = useTexts('codes.casa.deposits.termDeposit.screen3')
  const { firstAccountNo, firstAccountBranch, secondAccountNo, secondAccountBranch } = route.params
  const {
    form: { tenureValue, ...terms },
    isIslamic,
    selectDepositText,
    maturirtyValue,
  } = useSavedDeposit()
  const { interestRate: known, dealAmount, dealCurrency, periodInDays, depositType, dealCode } = terms
  const price = usePrice(
    getInterestRate,
    { depositAmount: dealAmount, currencyType: dealCurrency, depositType, depositPeriodInDays: periodInDays, dealCode },
    (rate) => rate,
    { known, changed: useTexts('codes.casa.common')('rateChanged') },
  )
  const interestRate = price.response ?? known
  const from = useParty(firstAccountNo, text('transferFrom'))
  const payout = useParty(secondAccountNo)
  const { send, waiting } = useOrder(bookDeposit, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_DEPOSITS_TERM_SUCCESS, { ...receipt, dealAmount, dealCurrency, depositType }),
    onError: (error, more) => {
      // The rate and the code are changed on the form, so the error screen must lead back there.
      if (errorDataOf(error.errorCode ?? '').isInterestRateError)
        navigation.popTo(ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT)
      showCasaError(error, more)
    },
  })
  const book = () =>
    send({
      ...terms,
      interestRate,
      dealAccount: firstAccountNo,
      dealBranch: firstAccountBranch,
      liqudationAccount: secondAccountNo,
      liqudationBranch: secondAccountBranch,
    })
  return (
    <ReviewPage
      title={text('heading')}
      progress={1}
      summary={{
        caption: text('youAreTransferring'),
        amount: dealAmount,
        currency: dealCurrency,
        from,
        to: { label: text('toOpen'), name: selectDepositText },
        rows: [
          { label: text(isIslamic ? 'profitRate' : 'interestRate'), value: `${interestRate}%`, strong: true },
          { label: text('tenure'), value: tenureValue },
          { label: text('currency'), value: dealCurrency },
          { label: text('dealCode'), value: dealCode || '----' },
          { label: text('maturityInstructions'), value: maturirtyValue },
          {
            label: text('transferTo'),
            value: payout.name || payout.identifier,
            note: payout.name && payout.identifier,
          },
        ],
      }}
      price={price}
      action={{
        label: `${text('open')} ${selectDepositText.toLowerCase()}`,
        onPress: book,
        loading: waiting,
      }}
    />
  )
}
