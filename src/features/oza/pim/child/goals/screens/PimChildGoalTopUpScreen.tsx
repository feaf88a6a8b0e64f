/*
 * Moves money from the child's primary account into a goal. The outer screen reads the transfer
 * options and finds the source account, and the form appears only once there is one. The form
 * checks the amount against the available balance, builds the transfer request and sends it. A
 * transfer that is not rejected ends on the success screen, and a refusal opens the error screen
 * or is told through the order hook.
 */
import { useState } from 'react'
import { Loaded, Page, PageFooter } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS,
  ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isLimitError } from '@/core/network/errors'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { AccountType } from '@/features/products/holdings/pimAccounts'
import { buildTransferRequest, statusOf } from '@/features/transfers/shared/transferRequest'
import { QrPaymentStatus } from '@/features/transfers/shared/vocabulary'
import { pimFetchTransferInfo, type TransferAccount } from '../../../shared/state'
import { showChildError } from '../../errors'
import { pimChildRequestGoalTopUp } from '../../state'
import { useLostGoalOrder } from '../useLostGoalOrder'

const NO_FUNDS = 'TN-4101'

export default function PimChildGoalTopUpScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_GOAL_TOP_UP_DETAILS>) {
  const text = useTexts('codes.oza.pim.child.goalAccountTopUp.details')
  const { accountDesc, accountNo } = route.params.toAccountDetails
  const options = useRead(pimFetchTransferInfo)
  // The optional steps leave this undefined while there is no response, no account list or no
  // primary account among the accounts.
  const source = options.response?.source?.accounts?.find(
    ({ accountType }) => accountType === AccountType.PRIMARY_ACCOUNT,
  )
  // An answer without a primary account counts as empty. The second source check narrows the type
  // for the form, which relies on having an account.
  return (
    <Page title={text('title')} heading={text('heading', { goalName: accountDesc })}>
      <Loaded state={options} isEmpty={() => !source}>
        {({ financialTxnNumber = '' }) =>
          source && <TopUpForm source={source} accountNo={accountNo} finTxnNo={financialTxnNumber} />
        }
      </Loaded>
    </Page>
  )
}

/**
 * Mounted only with a source account at hand, so it can read the balance and currency without
 * checks.
 */
function TopUpForm({ source, accountNo, finTxnNo }: { source: TransferAccount; accountNo: string; finTxnNo: string }) {
  const text = useTexts('codes.oza.pim.child.goalAccountTopUp.details')
  const [amount, setAmount] = useState('')
  const lost = useLostGoalOrder()
  // One way out for both kinds of refusal, a rejected result and a failed order. Its code has no
  // text section of its own, so the generic error texts appear.
  const refused = () => showChildError('GOAL_TOP_UP_ERROR')
  const { send, waiting } = useOrder(pimChildRequestGoalTopUp, {
    onSuccess: (result, order) => {
      // An order can come back through onSuccess and still carry a rejected status, so this check
      // has to run before the journey is finished as paid.
      if (statusOf(result) === QrPaymentStatus.REJECTED) return refused()
      const { transactionRefNo, mwReferenceNo } = result
      // The references come from the reply, but the paid amount is taken from the order sent and
      // turned into a number.
      finishJourney(ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS, {
        transactionRefNo,
        mwReferenceNo,
        paidAmount: Number(order.amount),
      })
    },
    // Limit errors and the NO_FUNDS code are left to the hook's own tell, while the rest lead to
    // the error screen.
    onError: ({ errorCode }, { tell }) => (isLimitError(errorCode) || errorCode === NO_FUNDS ? tell() : refused()),
    lost,
  })

  const { currency, availableBalance, accountNumber } = source
  // Shared by the field and the button check, so both judge by the same minimum of 1 and the same
  // balance. With 40 available, the range handed to them is 1 to 40.
  const limits = { currency, min: 1, available: availableBalance }
  const to = { accountNumber: accountNo }
  // The money goes from the primary account to the goal's account number, in the currency of the
  // source. The transaction number read with the transfer options goes along in the request.
  const topUp = () =>
    send(buildTransferRequest({ serviceType: TransferType.WITHIN_CIF, source, to, amount, currency, finTxnNo }))
  // The button stays disabled as long as amountProblem reports something for the typed text.
  return (
    <>
      <AmountField {...limits} label={text('amount')} value={amount} onChangeText={setAmount} suggestions={[25, 50]} />
      <AccountSlab
        itemTitle={text('from')}
        accountNumber={accountNumber}
        balance={availableBalance}
        currency={currency}
      />
      <PageFooter
        action={{
          label: text('bottomCta'),
          onPress: topUp,
          disabled: !!amountProblem(amount, limits),
          loading: waiting,
        }}
      />
    </>
  )
}
