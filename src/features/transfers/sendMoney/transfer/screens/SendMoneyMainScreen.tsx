import { useEffect, useEffectEvent, useId, useLayoutEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { LineSeparator, Page, Text } from '@/core/components'
import {
  type ROUTE_SEND_MONEY_MAIN_SCREEN,
  ROUTE_SEND_MONEY_POP_SELECTION,
  ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { coolingText } from '@/features/beneficiaries/shared/cooling'
import { kycActionOf } from '../../../shared/kyc'
import { MissingFieldsDialog } from '../../beneficiary/components/MissingFieldsDialog'
import { useBeneficiaryChoice } from '../../beneficiary/useBeneficiaryChoice'
import { Panel } from '../../components/Panel'
import { RoutingCodeNames } from '../../moneyTransferConstants'
import {
  initiateTransfer,
  saveMissingFieldValues,
  selectAccount,
  selectCurrency,
  selectPurposeOfPayment,
  updateTransferAmount,
} from '../../state'
import type { Payee } from '../../types'
import { eligibilityError, lacksPurpose, lacksSwiftCode, problemOf } from '../checks'
import { FxDealSection } from '../components/FxDealSection'
import { PromotionEligibilityRow } from '../components/PromotionEligibilityRow'
import { TotalDebit } from '../components/TotalDebit'
import { TransferAmountSection } from '../components/TransferAmountSection'
import {
  AdditionalDetailsSummaryRow,
  BeneficiaryRow,
  EstimatedDeliveryTimeRow,
  SourceAccountRow,
  SourceOfFundsSelect,
} from '../components/formRows'
import { useQuotedTransfer } from '../useTransfer'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_MAIN_SCREEN>

/** Renders the form only after the previous transfer has been cleared, so that its data is neither shown nor sent. */
export default function SendMoneyMainScreen(props: Props) {
  const dispatch = useDispatch()
  const visit = useId()
  const { params } = props.route
  const hasStarted = useAppSelector((state) => state.moneyTransfer.visit === visit)
  useLayoutEffect(() => void dispatch(initiateTransfer(visit)), [dispatch, visit, params])
  return hasStarted ? <TransferForm {...props} /> : null
}

/** Prefills the form with the given beneficiary, and with the other data of a repeated transfer. */
function useOpenedWith(params: Props['route']['params']) {
  const dispatch = useDispatch()
  const { beneficiary, repeats } = params
  const choice = useBeneficiaryChoice(() => {
    if (!repeats) return
    if (repeats.currency) dispatch(selectCurrency(repeats.currency))
    dispatch(updateTransferAmount(String(repeats.amount ?? '')))
    dispatch(selectPurposeOfPayment(repeats.purpose))
  })
  const fillIn = useEffectEvent(() => {
    if (repeats?.source) dispatch(selectAccount(repeats.source))
    if (beneficiary) choice.choose(beneficiary)
  })
  useEffect(() => fillIn(), [params])
  return choice
}

/** The last press of Continue, and the beneficiary at that time. It is evaluated once all quotes have loaded. */
type Press = { for?: Payee; stage: 'waiting' | 'refused' | 'asksSwiftCode' | 'asksPurpose' | 'passed' }

function TransferForm({ navigation, route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const choice = useOpenedWith(route.params)
  const quoted = useQuotedTransfer()
  const { transfer, accounts, hasAmount, isPending } = quoted
  const { beneficiary } = transfer
  const [press, setPress] = useState<Press>()
  const problem = problemOf(transfer, t) ?? (accounts.response ? undefined : t('sendMoney.quotesFailed'))

  const validate = () => {
    if (problem) return 'refused'
    if (lacksSwiftCode(transfer)) return 'asksSwiftCode'
    return lacksPurpose(transfer) ? 'asksPurpose' : 'passed'
  }
  if (press?.stage === 'waiting' && !isPending) setPress({ for: beneficiary, stage: validate() })
  const moveSuccesfullyToMainScreen = useEffectEvent(() => {
    if (!navigation.isFocused()) return
    if (press?.stage === 'asksPurpose') navigation.navigate(ROUTE_SEND_MONEY_POP_SELECTION, { quotes: transfer.quotes })
    else
      navigation.navigate(ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN, {
        transfer,
        finTxnNo: accounts.response?.financialTxnNumber ?? '',
      })
  })
  useEffect(() => {
    if (press?.stage === 'passed' || press?.stage === 'asksPurpose') moveSuccesfullyToMainScreen()
  }, [press])
  const handleContinue = () => {
    Keyboard.dismiss()
    quoted.retry()
    setPress({ for: beneficiary, stage: 'waiting' })
  }
  // Continues automatically if only the purpose was missing, and it has been chosen now.
  useOnFocus(() => {
    if (press?.stage !== 'asksPurpose') return
    setPress(press.for === beneficiary && transfer.purpose ? { for: beneficiary, stage: 'waiting' } : undefined)
  })

  const isTried = press && press.for === beneficiary && !isPending
  const error = isTried ? problem : eligibilityError(transfer, t)
  const wait = beneficiary && transfer.isNow ? coolingText(beneficiary, t) : undefined
  return (
    <Page
      title={t('sendMoney.title')}
      action={
        kycActionOf(t, transfer.verdict?.errorCode) ?? {
          label: t('common.continue'),
          onPress: handleContinue,
          loading: press?.stage === 'waiting',
        }
      }
      footer={
        <>
          <TotalDebit transfer={transfer} quoted={quoted} error={error} />
          {!!error && (
            <Text role="alert" type="error" align="center">
              {error}
            </Text>
          )}
          {!error && !!wait && (
            <Text grey align="center">
              {wait}
            </Text>
          )}
        </>
      }
    >
      <Panel>
        <SourceAccountRow transfer={transfer} isLoading={accounts.loading} />
        <LineSeparator />
        <BeneficiaryRow transfer={transfer} isLoading={choice.waiting} />
      </Panel>
      <TransferAmountSection quoted={quoted}>{beneficiary && <FxDealSection quoted={quoted} />}</TransferAmountSection>
      {beneficiary && (
        <>
          <SourceOfFundsSelect transfer={transfer} />
          <Panel>
            <AdditionalDetailsSummaryRow transfer={transfer} disabled={!hasAmount || isPending} />
          </Panel>
          {/* These load last, and would otherwise move the rows that the customer is about to press. */}
          <PromotionEligibilityRow transfer={transfer} isPending={isPending} />
          <EstimatedDeliveryTimeRow transfer={transfer} />
        </>
      )}
      {choice.sheets}
      {press?.stage === 'asksSwiftCode' && beneficiary && (
        <MissingFieldsDialog
          beneficiary={beneficiary}
          fields={{ [RoutingCodeNames.SWIFTCODE]: 'missing' }}
          onDismiss={() => setPress(undefined)}
          onSave={(values) => {
            dispatch(saveMissingFieldValues(values))
            handleContinue()
          }}
        />
      )}
    </Page>
  )
}
