import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page, Permission, successFloatingMessage, TextField, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { availableOf } from '@/core/journey/sources'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_MT_REVIEW, type ROUTE_MT_TRANSACTION_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { isLimitError } from '@/core/network/errors'
import { ActionKeys } from '@/core/session/actionKeys'
import { useLazyRead } from '@/core/state/useOrder'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { isCcyXauXag, RATE_DOES_NOT_HOLD } from '../../shared/vocabulary'
import {
  amountRulesOf,
  firstCurrencyOf,
  isEmptied,
  isEligibleForExchange,
  isShort,
  payeeOf,
  quoteRequestOf,
  takesDeal,
} from '../amount'
import { CurrencySelector } from '../components/CurrencySelector'
import { useStepHeader } from '../components/StepHeader'
import { InfoNote } from '../components/notes'
import { PromoSlot } from '../components/promos'
import { ErrorType, getTransferResultInfo } from '../result'
import { exchangeRequest, selectAmountInfo, selectSourceRequest } from '../state'
import { getLabelForAmountInput, isConverted, isInAnyCurrency } from '../transferStepHelpers'
import { MT_STATUS, type TransferQuote } from '../types'
import { useTransferSelections } from '../useTransferSelections'

export default function MtTransactionAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MT_TRANSACTION_AMOUNT>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const header = useStepHeader(2)
  const { type, qrCountryCode, accInfo } = useTransferSelections()
  const { source, destination, list = [] } = accInfo
  useRefetchStored(selectSourceRequest, { type, countryCode: qrCountryCode })
  const [chosen, setCurrency] = useKept<string>(payeeOf(accInfo), 'currency')
  const currency = chosen && list.some(({ code }) => code === chosen) ? chosen : firstCurrencyOf(accInfo)
  const limits = amountRulesOf(accInfo, currency)
  const form = useForm(
    { amount: isEmptied(accInfo) && currency === source?.currency ? String(availableOf(source)) : '', fxDeal: '' },
    { amount: validAmount(limits) },
    { keeps: `${payeeOf(accInfo)} ${currency}` },
  )
  const { amount } = form.values
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const isDealEnabled = takesDeal(accInfo, currency)
  const fxDeal = isDealEnabled ? form.values.fxDeal.trim() : ''
  const isFixed = list.length < 2 || isCcyXauXag(currency) || isCcyXauXag(source?.currency)

  const quoting = useLazyRead(exchangeRequest, {
    onError: (error, { tell }) => {
      const failure = getTransferResultInfo(t, { status: MT_STATUS.ERROR, details: error })
      const hasReason = failure && failure.type !== ErrorType.TECHNICAL && failure.type !== ErrorType.GENERIC
      if (fxDeal && error.errorCode === RATE_DOES_NOT_HOLD)
        form.refuse('fxDeal', t('moneyTransfer.amountSelection.fxDeal.error'))
      // Limit errors have their own screen, except those of quick remit.
      else if (hasReason && !isLimitError(error.errorCode)) errorFloatingMessage(dispatch, failure.message, true)
      else tell()
    },
  })

  useOnFocus(() => {
    form.set('fxDeal', '')
    if (!route.params?.fxDeleted) return
    successFloatingMessage(dispatch, t('moneyTransfer.amountSelection.fxDeleted'), true)
    navigation.setParams({ fxDeleted: false })
  })

  const chooseCurrency = (code: string) => {
    setCurrency(code)
    // Clears the bank's message, which was about the previous currency.
    form.set('amount', amount)
  }
  const next = (data: TransferQuote) => {
    if (isShort(source, data.accountCurrencyAmount))
      return form.refuse('amount', t('moneyTransfer.error.insufficientBal'))
    dispatch(selectAmountInfo({ transactionCurrency: currency, transactionAmount: Number(amount), fxDeal, data }))
    navigation.navigate(ROUTE_MT_REVIEW)
  }
  const review = async () => {
    if (!isEligibleForExchange(accInfo, currency)) return next({ accountCurrencyAmount: Number(amount) })
    const quote = await quoting.send(quoteRequestOf(accInfo, { amount: String(Number(amount)), currency, fxDeal }))
    if (quote.ok && navigation.isFocused()) next(quote.response)
  }

  return (
    <Page
      {...header}
      heading={t('moneyTransfer.amountSelection.amount')}
      intro={t('moneyTransfer.amountSelection.available', {
        amount: getCurrencyFormattedString(availableOf(source), source?.currency),
      })}
      action={{
        label: t('moneyTransfer.amountSelection.btnReview'),
        disabled: !currency || !form.isValid,
        loading: quoting.waiting,
        onPress: form.submit(review),
      }}
    >
      {(!isFixed || !currency) && (
        <CurrencySelector fullView={isInAnyCurrency(type)} list={list} selected={currency} onSelect={chooseCurrency} />
      )}
      {!!currency && (
        <AmountField {...limits} {...form.text('amount')} label={getLabelForAmountInput(currency, t)} autoFocus />
      )}
      <Permission restrictKeys={isInAnyCurrency(type) ? [ActionKeys.MONEYTRANSFERS_INTERNATIONALACCOUNT_FXDEAL] : []}>
        {(currency !== source?.currency || isConverted(type, destination?.currency, currency)) && (
          <InfoNote section="moneyTransfer.amountSelection.exhangeInfo" />
        )}
        {!isQuickRemit && type !== TransferType.LOCAL && (
          <TextField
            {...form.text('fxDeal')}
            value={isDealEnabled ? form.values.fxDeal : ''}
            disabled={!isDealEnabled}
            label={t('moneyTransfer.amountSelection.fxDeal.label')}
            tip={t(
              isDealEnabled
                ? 'moneyTransfer.amountSelection.fxDeal.tip'
                : 'moneyTransfer.amountSelection.exhangeInfo.disableDesc',
            )}
            format="reference"
            maxLength={21}
            autoCapitalize="characters"
            autoCorrect={false}
          />
        )}
      </Permission>
      {isQuickRemit && (
        <Permission restrictKeys={[ActionKeys.MONEYTRANSFERS_QUICKREMITPROMOCODE_VIEW]}>
          <PromoSlot />
        </Permission>
      )}
    </Page>
  )
}
