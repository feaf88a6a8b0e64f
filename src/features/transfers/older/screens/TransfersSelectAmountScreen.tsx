import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, Loaded, Page, PageFooter } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { availableOf, newestOf } from '@/core/journey/sources'
import { useKept } from '@/core/navigation/answers'
import {
  type ROUTE_TRANSFERS_SELECT_AMOUNT,
  ROUTE_TRANSFERS_TRANSFER_NOW_LATER,
  ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { payeeOf } from '../../flow/amount'
import { getHeaderText, getServiceType, isExternal } from '../../flow/transferStepHelpers'
import { decimalsTaken, multiplyFloats } from '../../shared/vocabulary'
import { checkLimits, type LimitsAnswer } from '../checkLimits'
import { fetchLimitsInfo, fetchMoneyTransferSourceAccounts, type TransferInfo } from '../state'
import { type Typed, useCurrencyRate } from '../useCurrencyRate'

export default function TransfersSelectAmountScreen({ route }: ScreenProps<typeof ROUTE_TRANSFERS_SELECT_AMOUNT>) {
  const { t } = useTranslation()
  const { response } = useAppSelector((state) => state.beneficiaries.moneyTransfer.velmora.source)
  const { type, destination, ...chosen } = route.params.transferInfo
  const source = newestOf(chosen.source, response?.source.accounts)
  const transferInfo = { ...route.params.transferInfo, source }
  const accountCurrency = source.currency ?? 'AED'
  const currency = destination.currency ?? accountCurrency
  useRefetchStored(fetchMoneyTransferSourceAccounts, { type })
  const about = `${payeeOf({ destination })} ${accountCurrency} ${currency}`
  const [typed, setTyped] = useKept<Typed>(about, 'typed', { isSource: false, text: '' })
  const rates = useCurrencyRate(accountCurrency, currency, typed)
  return (
    <Page title={getHeaderText(t, type)} progress={0.5}>
      <Loaded state={rates}>
        {(rate) => <Amounts {...{ transferInfo, accountCurrency, currency, typed, setTyped }} {...rate} />}
      </Loaded>
    </Page>
  )
}

type Props = {
  transferInfo: TransferInfo
  accountCurrency: string
  currency: string
  exchangeRate?: number
  dirhamRate?: number
  typed: Typed
  setTyped: (typed: Typed) => void
}

const LONGEST = 10

/** The sent and the received amount. The customer enters either, and the other is calculated. */
function Amounts({ transferInfo, accountCurrency, currency, dirhamRate, typed, setTyped, ...rates }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { type, source, destination } = transferInfo
  const [passed, setPassed] = useState<LimitsAnswer>()
  const [showsLimit, setShowsLimit] = useState(false)
  const limitCheck = useLazyRead(fetchLimitsInfo)
  const { limitsError, limitExhausted } = checkLimits(passed ?? { valid: true }, t)

  const isOneCurrency = accountCurrency === currency
  const exchangeRate = isOneCurrency ? 1 : rates.exchangeRate
  // The request contains the received amount, so the sent amount is calculated from that.
  const arrives = exchangeRate ? multiplyFloats(Number(typed.text), 1 / exchangeRate, currency) : 0
  const amount = typed.isSource ? arrives : Number(typed.text)
  const sourceAmount = exchangeRate && multiplyFloats(amount, exchangeRate, accountCurrency)
  // Limits are set in dirhams.
  const paysInDirhams = accountCurrency === 'AED'
  const inDirhams = currency === 'AED' ? 1 : (paysInDirhams && exchangeRate) || dirhamRate
  const dirhamsLeft = passed?.currentAvailableAmount
  const left = dirhamsLeft && inDirhams && Math.floor((dirhamsLeft / inDirhams) * 100) / 100
  const max = paysInDirhams ? dirhamsLeft : left && exchangeRate && multiplyFloats(left, exchangeRate, accountCurrency)
  const sent = {
    currency: accountCurrency,
    decimals: decimalsTaken(accountCurrency),
    available: availableOf(source),
    max,
  }
  const received = isOneCurrency ? sent : { currency, decimals: decimalsTaken(currency), max: left }
  const field = (isSource: boolean, calculated = 0) => ({
    value:
      typed.isSource === isSource
        ? typed.text
        : calculated
          ? calculated.toFixed(decimalsTaken(isSource ? accountCurrency : currency))
          : '',
    onChangeText: (text: string) => text.length <= LONGEST && setTyped({ isSource, text }),
    disabled: limitExhausted,
  })

  const next = async () => {
    const serviceTypeCode = getServiceType(type, destination.bankCountryISO)
    // Without a dirham rate the check is skipped. The bank checks the limits again itself.
    const checked = inDirhams
      ? await limitCheck.send({ serviceTypeCode, amount: multiplyFloats(amount, inDirhams, 'AED') })
      : undefined
    if (checked?.ok === false) return
    if (checked && !checked.response.valid) {
      setPassed(checked.response)
      return setShowsLimit(true)
    }
    const leavesTheBank = isExternal(type) || type === TransferType.QUICK_REMIT
    navigation.navigate(
      leavesTheBank ? ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION : ROUTE_TRANSFERS_TRANSFER_NOW_LATER,
      {
        transferInfo: { ...transferInfo, amount, currency, sourceAmount },
      },
    )
  }

  return (
    <>
      {!isOneCurrency && !!exchangeRate && (
        <AmountField
          {...sent}
          {...field(true, sourceAmount)}
          label={t('transferSteps.youSend')}
          // What arrives is rounded, and a hundredth of an ounce of gold costs nearly a hundred dirhams.
          onBlur={() => typed.isSource && amount && setTyped({ isSource: false, text: String(amount) })}
        />
      )}
      <AmountField {...received} {...field(false, amount)} label={t('transferSteps.arrives')} autoFocus />
      {limitsError && (
        <Button link icon={<InfoIcon />} onPress={() => setShowsLimit(true)}>
          {t('transferSteps.aboutLimit')}
        </Button>
      )}
      <GotItInfoSheet
        showModel={showsLimit}
        title={limitsError?.info}
        content={limitsError?.detail}
        onDismiss={() => setShowsLimit(false)}
      />
      <PageFooter
        action={{
          label: t('common.continue'),
          disabled:
            limitExhausted ||
            Boolean(
              amountProblem(String(amount), received) ||
                (sourceAmount !== undefined && amountProblem(String(sourceAmount), sent)),
            ),
          loading: limitCheck.waiting,
          onPress: next,
        }}
      />
    </>
  )
}
