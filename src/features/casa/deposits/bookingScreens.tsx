import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT,
  ROUTE_CASA_DEPOSITS_TERM_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { depositTypes } from '../casaConstants'
import { AccountSelectWithModal, LowBalanceNote, useAccountChoice, useParty } from '../shared/AccountSelectWithModal'
import { useConsents } from '../shared/consents'
import { errorDataOf, showCasaError } from '../shared/errorCodes'
import { useSegment } from '../shared/segment'
import { RenderDepositTAndC } from '../shared/termsLinks'
import { bookDeposit } from './state'
import './texts'

/** The saved form, with the words for its codes. */
function useSavedDeposit() {
  const text = useTexts('codes.casa.deposits.termDeposit.screen1')
  const { isIslamic } = useSegment()
  const form = useAppSelector((state) => state.casa.saveDeposit.holeSavingData)
  const isFixed = form.depositType === depositTypes.FIXED
  return {
    form,
    isFixed,
    isIslamic,
    selectDepositText: text(isFixed ? 'fixedDeposit' : 'unFixedDeposit'),
    maturirtyValue: text(`maturityInstructions.${isIslamic ? 'islamic' : 'conv'}.${form.rolloverType}`),
  }
}

export function ChooseDebitAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.deposits.termDeposit.screen2')
  const { dealAmount, dealCurrency } = useSavedDeposit().form
  const { account: debit, chooser: debitChooser } = useAccountChoice({ dealCurrency })
  const { account: payout, chooser: payoutChooser } = useAccountChoice({ dealCurrency, suggested: debit?.accountNo })
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC })
  const isLow = Number(debit?.availableBalance) < dealAmount
  const goOn = () => {
    if (!debit) return
    const { accountNo: secondAccountNo, branch: secondAccountBranch } = payout ?? debit
    navigation.navigate(ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION, {
      firstAccountNo: debit.accountNo,
      firstAccountBranch: debit.branch,
      secondAccountNo,
      secondAccountBranch,
    })
  }
  return (
    <Page
      title={text('heading')}
      progress={2 / 3}
      footer={boxes}
      action={{ label: text('next'), onPress: goOn, disabled: !isGiven || !debit || isLow }}
    >
      <AccountSelectWithModal {...debitChooser} headingText={text('chooseDepitAccount')} needs={dealAmount} />
      {isLow && <LowBalanceNote amount={dealAmount} currency={dealCurrency} />}
      <AccountSelectWithModal {...payoutChooser} headingText={text('transferTo')} />
    </Page>
  )
}

export function TermDepositInConclusionScreen({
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
  const from = useParty(firstAccountNo, text('transferFrom'))
  const payout = useParty(secondAccountNo)
  const { send, waiting } = useOrder(bookDeposit, {
    onSuccess: (receipt) => finishJourney(ROUTE_CASA_DEPOSITS_TERM_SUCCESS, receipt),
    onError: (error, more) => {
      // Another rate or code is had on the form, so that is where the error screen leads back to.
      if (errorDataOf(error.errorCode ?? '').isInterestRateError)
        navigation.popTo(ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT)
      showCasaError(error, more)
    },
  })
  const book = () =>
    send({
      ...terms,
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
        amount: terms.dealAmount,
        currency: terms.dealCurrency,
        from,
        to: { label: text('toOpen'), name: selectDepositText },
        rows: [
          { label: text(isIslamic ? 'profitRate' : 'interestRate'), value: `${terms.interestRate}%`, strong: true },
          { label: text('tenure'), value: tenureValue },
          { label: text('currency'), value: terms.dealCurrency },
          { label: text('dealCode'), value: terms.dealCode || '----' },
          { label: text('maturityInstructions'), value: maturirtyValue },
          {
            label: text('transferTo'),
            value: payout.name || payout.identifier,
            note: payout.name && payout.identifier,
          },
        ],
      }}
      action={{ label: `${text('open')} ${selectDepositText.toLowerCase()}`, onPress: book, loading: waiting }}
    />
  )
}

export function TermDepositSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_TERM_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.termDeposit.successScreen')
  const { form, isFixed, selectDepositText } = useSavedDeposit()
  return (
    <ReceiptPage
      title={text(isFixed ? 'successFixedDeposit' : 'successUnFixedDeposit')}
      reference={route.params.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    >
      <AccountSlab
        itemTitle={selectDepositText}
        accountNumber={route.params.accountNo}
        balance={form.dealAmount}
        currency={form.dealCurrency}
      />
    </ReceiptPage>
  )
}
