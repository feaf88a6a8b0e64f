import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import {
  CheckField,
  InfoMessageRow,
  Link,
  Page,
  RadioField,
  rules,
  SelectField,
  Text,
  TextField,
  useForm,
} from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { LiveView } from '@/core/components/typography/Announcement'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { Pills } from '@/core/journey/Pills'
import { ReviewList } from '@/core/journey/ReviewList'
import { amountProblem } from '@/core/journey/amountRules'
import { ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { useAccountChoice } from '../../shared/AccountSelectWithModal'
import { currenciesValues, depositTypes, tenureDatesTypes } from '../../shared/casaConstants'
import { subHeaderErrorCodes } from '../../shared/errorCodes'
import { useSegment } from '../../shared/segment'
import { callKfsWithAccountCode } from '../../shared/state'
import {
  MINIMUM_AMOUNTS,
  periodInDaysOf,
  PRODUCT_CODES,
  type Rollover,
  ROLLOVERS,
  type TenureUnit,
} from '../depositRules'
import { getInterestRate, saveDepositDataAction } from '../state'

export default function OpenTermDepositScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.deposits.termDeposit.screen1')
  const { t } = useTranslation()
  const noAccount = useTexts('codes.casa.common.components.accountSelectWithModal')
  const dispatch = useDispatch()
  const { isIslamic } = useSegment()
  const [currency, setCurrency] = useState<string>(currenciesValues.AED)
  const [amount, setAmount] = useState('')
  const [count, setCount] = useState('12')
  const [unit, setUnit] = useState<TenureUnit>(tenureDatesTypes.MONTH)
  const [depositType, setDepositType] = useState<keyof typeof depositTypes>(depositTypes.FIXED)
  const form = useForm<{ rolloverType: Rollover | '' }>(
    { rolloverType: '' },
    { rolloverType: rules.required() },
    { keeps: false },
  )
  const [hasCode, setHasCode] = useState(false)
  const [code, setCode] = useState('')

  const { hasNone } = useAccountChoice({ dealCurrency: currency })
  const limits = { currency, min: MINIMUM_AMOUNTS[currency] }
  const periodInDays = periodInDaysOf(count, unit) ?? 0
  const dealAmount = Number(amount)
  const dealCode = hasCode ? code.trim() : ''
  const canQuote = !amountProblem(amount, limits) && periodInDays > 0 && (!hasCode || Boolean(dealCode))
  // Refetched on every change of the form, so that the rate shown always matches the input.
  const quote = useRead(
    getInterestRate,
    { depositAmount: dealAmount, currencyType: currency, depositType, depositPeriodInDays: periodInDays, dealCode },
    { skip: !canQuote },
  )
  const interestRate = quote.loading ? null : quote.response
  const refusal = quote.error?.errorCode ?? ''
  const isCodeWrong = refusal.includes('DEALCODE')
  // The rate may have changed, e.g. when the customer returns from the error screen.
  useOnFocus(() => {
    if (interestRate) quote.retry()
  })

  const goOn = form.submit(({ rolloverType }) => {
    if (!interestRate || !rolloverType) return
    const tenureValue = text(`tenure${unit}`, { count: Number(count) })
    dispatch(
      saveDepositDataAction({
        interestRate,
        dealAmount,
        periodInDays,
        dealCurrency: currency,
        rolloverType,
        depositType,
        dealCode,
        tenureValue,
      }),
    )
    dispatch(
      callKfsWithAccountCode({
        productCode: PRODUCT_CODES[isIslamic ? 'ISLAMIC' : depositType],
        language: currentLanguage(),
      }),
    )
    navigation.navigate(ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT)
  })

  const isLarge = useLargeText()
  const rateLabel = text(isIslamic ? 'profitRate' : 'interestRate')
  const rate = (
    <LiveView words={isCodeWrong ? subHeaderErrorCodes(refusal) : interestRate && [rateLabel, `${interestRate}%`]}>
      <ReviewList
        rows={[
          {
            label: rateLabel,
            value: interestRate ? `${interestRate}%` : '-----',
            strong: true,
          },
        ]}
      />
      {quote.error && !isCodeWrong && <Link text={text('rateFailed')} onPress={quote.retry} />}
      {/* Shown here because the footer would cover an error below the field. */}
      {isCodeWrong && (
        <Text variant="paragraph5" type="error">
          {subHeaderErrorCodes(refusal)}
        </Text>
      )}
    </LiveView>
  )
  return (
    <Page
      title={text('heading')}
      progress={1 / 3}
      footer={rate}
      action={{ label: t('common.continue'), onPress: goOn, disabled: !interestRate || hasNone }}
    >
      <Pills
        label={text('currency')}
        options={Object.values(currenciesValues)}
        textOf={String}
        isChosen={(one) => one === currency}
        onChoose={setCurrency}
      />
      {hasNone && <InfoMessageRow infoMessage={noAccount('none', { currency })} />}
      <AmountField {...limits} label={text('amount')} value={amount} onChangeText={setAmount} />
      <View style={[styles.tenure, !isLarge && styles.row]}>
        <View style={!isLarge && styles.half}>
          <TextField
            label={text('tenure')}
            format="whole"
            maxLength={2}
            value={count}
            onChangeText={setCount}
            error={!periodInDays && text('tenureError')}
          />
        </View>
        <View style={!isLarge && styles.half}>
          <SelectField
            label={text('unit')}
            options={Object.values(tenureDatesTypes).map((value) => ({ value, label: text(`units.${value}`) }))}
            value={unit}
            onChange={setUnit}
          />
        </View>
      </View>
      {!isIslamic && (
        <RadioField
          options={[
            { value: depositTypes.FIXED, label: text('fixedDeposit'), text: text('fixedDepositDesc') },
            { value: depositTypes.UNFIXED, label: text('unFixedDeposit'), text: text('unFixedDepositDesc') },
          ]}
          value={depositType}
          onChange={setDepositType}
        />
      )}
      <SelectField
        label={text('maturityInstructions.label')}
        options={ROLLOVERS.map((value) => ({
          value,
          label: text(`maturityInstructions.${isIslamic ? 'islamic' : 'conv'}.${value}`),
        }))}
        {...form.choice('rolloverType')}
      />
      <CheckField label={text('hasDealCode')} value={hasCode} onChange={setHasCode} />
      {hasCode && (
        <TextField
          label={text('dealCode')}
          autoCapitalize="characters"
          value={code}
          onChangeText={setCode}
          error={isCodeWrong}
        />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ tenure: { gap: spacing.sm }, row: { flexDirection: 'row' }, half: { flex: 1 } })
