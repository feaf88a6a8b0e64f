import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { showAmount } from '@/core/components/forms/amountText'
import { cleanNumber } from '@/core/components/forms/textFormats'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { ChevronDownIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { lookOf } from '@/core/components/typography/types'
import { useDebounced } from '@/core/state/useDebounced'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { type Amount, decimalsOf, formattedNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type AmountRules, aboutDecimals, amountProblem, mostOf, validAmount } from './amountRules'
import { Pills } from './Pills'
import './texts'

type Props = AmountRules &
  Pick<CustomTextInputProps, 'ref' | 'label' | 'disabled' | 'autoFocus' | 'onBlur' | 'onSubmitEditing' | 'testID'> & {
    /** Digits with a decimal point, possibly incomplete: "", "12.", "1250.5". */
    value: string
    onChangeText: (value: string) => void
    /** The journey's own error. It takes precedence over those of the rules. */
    error?: string | boolean
    /** Shown under the field while there is no error. Defaults to the limits. */
    tip?: string
    /** Amounts that one press fills in. */
    suggestions?: readonly (number | string)[]
    onCurrencyPress?: () => void
  }

/** Milliseconds after the last keystroke until errors such as "too small" are shown. */
const PAUSE = 1200

/** The amount of an order. The form validates it with `validAmount` and the same rules. */
export function AmountField({
  value,
  onChangeText,
  currency,
  decimals = decimalsOf(currency),
  min,
  max,
  available,
  multipleOf,
  label,
  error,
  tip,
  suggestions = [],
  onCurrencyPress,
  ...field
}: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const [hadSurplus, setHadSurplus] = useState(false)
  const settled = useDebounced(value, PAUSE)

  const shown = showAmount(value)
  const { fontSize, fitField, fitCurrency } = useFittingSize(shown.length)
  const name = label ?? t('journey.amount.label')
  const rules = { currency, decimals, min, max, available, multipleOf }
  const money = (amount: Amount) => getCurrencyFormattedString(amount, currency)
  const problem = amountProblem(value, rules)
  const isFinal = settled === value || problem === 'max' || problem === 'available'
  const objection = value && isFinal ? validAmount(rules)(value) : ''

  const range = () => {
    const most = mostOf(rules)
    if (min && most) return t('forms.amountRange', { minimum: money(min), maximum: money(most) })
    if (min || most) return t(min ? 'journey.amount.atLeast' : 'journey.amount.upTo', { amount: money(min || most) })
    return ''
  }
  const surplus = new RegExp(`\\.\\d{${decimals + 1},}$`)
  const change = (amount: string) => {
    if (amount) setHadSurplus(false)
    onChangeText(amount)
  }

  return (
    <View onLayout={({ nativeEvent }) => fitField(nativeEvent.layout.width)} style={styles.field}>
      <CustomTextInput
        {...field}
        label={name}
        accessibilityLabel={`${name}, ${currency}`}
        format={({ 0: 'whole', 3: 'fineAmount' } as const)[decimals] ?? 'amount'}
        value={value}
        // Called before `onChangeText`.
        onChange={({ nativeEvent }) => setHadSurplus(surplus.test(cleanNumber(nativeEvent.text)))}
        onChangeText={change}
        placeholder={(0).toFixed(decimals)}
        showPlaceHolderBydefault
        returnKeyType="done"
        fontSize={fontSize}
        style={[theme.fonts.semibold, styles.figures]}
        error={error || objection || false}
        tip={hadSurplus ? aboutDecimals(decimals) : (tip ?? range())}
        right={
          <View onLayout={({ nativeEvent }) => fitCurrency(nativeEvent.layout.width)}>
            <CurrencyChoice currency={currency} onPress={field.disabled ? undefined : onCurrencyPress} />
          </View>
        }
      />
      {suggestions.length > 0 && (
        <Pills
          label={t('journey.amount.suggestions')}
          options={suggestions}
          textOf={formattedNumber}
          isChosen={(amount) => value !== '' && Number(amount) === Number(value)}
          disabled={field.disabled}
          onChoose={(amount) => change(String(amount))}
        />
      )}
    </View>
  )
}

const LARGEST = lookOf('heading2').size
/** The width of a digit relative to its font size. */
const DIGIT = 0.62

/** The largest font size at which the whole amount fits into the field. */
function useFittingSize(length: number) {
  const { fontScale } = useWindowDimensions()
  const [fieldWidth, fitField] = useState(Number.POSITIVE_INFINITY)
  const [currencyWidth, fitCurrency] = useState(0)
  const room = fieldWidth - currencyWidth - 3 * spacing.md
  const fitting = Math.floor(room / (Math.max(length, 4) * DIGIT * fontScale))
  return {
    fontSize: Math.max(lookOf('paragraph6').size / fontScale, Math.min(LARGEST, fitting)),
    fitField,
    fitCurrency,
  }
}

/** Limits how much the currency code grows with the phone's font size, to leave room for the amount. */
const CODE_GROWTH = 1.3

function CurrencyChoice({ currency, onPress }: { currency: string; onPress?: () => void }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { choice } = useStyles()
  if (!onPress)
    return (
      <Text aria-hidden grey variant="subtitle2" maxFontSizeMultiplier={CODE_GROWTH}>
        {currency}
      </Text>
    )
  return (
    <Touchable aria-label={t('journey.amount.changeCurrency', { currency })} onPress={onPress} style={choice}>
      <Text variant="subtitle2" maxFontSizeMultiplier={CODE_GROWTH}>
        {currency}
      </Text>
      <Icon size={ICON_SIZE.S} colour={theme.get('text')}>
        <ChevronDownIcon />
      </Icon>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  field: { gap: spacing.sm },
  // The same height for small and large digits, so that the layout doesn't jump while typing.
  figures: { minHeight: 2 * TOUCH_TARGET, fontVariant: ['tabular-nums'] },
})

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    choice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      minHeight: TOUCH_TARGET,
      paddingStart: spacing.md,
      paddingEnd: spacing.sm,
      borderRadius: radius.round,
      backgroundColor: theme.get('neutral.200'),
    },
  }),
)
