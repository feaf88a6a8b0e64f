import { type ReactNode, useEffect, useEffectEvent, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { ProgressNote } from '@/core/components/forms/ProgressNote'
import { textFormats } from '@/core/components/forms/textFormats'

type Props = CustomTextInputProps & {
  heading?: string
  currency?: string
  minAmount?: number
  maxAmount?: number
  /** Shows the allowed range of the amount. */
  minMax?: boolean
  /** The text before the maximum amount, e.g. "You can withdraw up to". */
  viewLabel?: string
  /** Replaces the text for the range. */
  limitViewText?: string
  limitBg?: string
  progressBg?: string
  /** Shows how much of the maximum amount is used. */
  showProgress?: boolean
  showProgressIcon?: boolean
  infoIcon?: ReactNode
  onProgressInfoClick?: () => void
  /** Called with whether the amount is outside its range. */
  onLimitError?: (isOutside: boolean) => void
  /** Shows the error state without a message. */
  forceErrorState?: boolean
  left?: ReactNode
}

/** Currencies with three decimals, and metals that are weighed in thousandths. */
const withThreeDecimals = ['BHD', 'KWD', 'OMR', 'JOD', 'IQD', 'TND', 'LYD', 'XAU', 'XAG']

/** An amount field with its currency before the amount, and the allowed range below. */
export function TextInputWithProgress(props: Props) {
  const {
    heading,
    currency,
    prefix = currency,
    minAmount = 0,
    maxAmount,
    minMax,
    viewLabel,
    limitViewText,
    limitBg,
    progressBg,
    showProgress,
    showProgressIcon,
    infoIcon,
    onProgressInfoClick,
    onLimitError,
    forceErrorState,
    left,
    value = '',
    error,
    ...rest
  } = props
  const { t } = useTranslation()
  const theme = useTheme()
  const rangeId = useId()
  const amount = Number(textFormats.amount.clean(value))
  const isOutside = Boolean(value) && (amount < minAmount || (maxAmount !== undefined && amount > maxAmount))
  const notify = useEffectEvent(() => onLimitError?.(isOutside))
  useEffect(() => notify(), [isOutside])

  const money = (number: number) =>
    `${currency ?? (typeof prefix === 'string' ? prefix : '')} ${textFormats.amount.show(String(number))}`.trim()
  const range = () => {
    if (maxAmount === undefined) return ''
    if (viewLabel) return `${viewLabel} ${money(maxAmount)}`
    if (!minMax || limitViewText) return ''
    return t('forms.amountRange', { minimum: money(minAmount), maximum: money(maxAmount) })
  }
  const isWrong = isOutside || Boolean(error || forceErrorState)
  const words = [range(), limitViewText].filter(Boolean).join('\n')

  return (
    <View>
      {!!heading && (
        <>
          <Text variant="subtitle2">{heading}</Text>
          <Spacer size="sm" />
        </>
      )}
      <CustomTextInput
        format={withThreeDecimals.includes(currency ?? '') ? 'fineAmount' : 'amount'}
        returnKeyType="done"
        leftIcon={left}
        describedBy={rangeId}
        accessibilityHint={words}
        {...rest}
        prefix={prefix}
        value={value}
        error={'error' in props ? error || (isWrong ? ' ' : '') : isWrong}
      />
      {(showProgress || !!words) && (
        <View style={[styles.limit, { backgroundColor: limitBg }]}>
          <View style={styles.words}>
            {showProgress && !!maxAmount && (
              <ProgressNote
                label={rest.label ?? ''}
                progress={(amount - minAmount) / (maxAmount - minAmount || 1)}
                color={progressBg}
                error={isWrong}
              />
            )}
            {!!words && (
              <Text id={rangeId} variant="paragraph5" grey color={isOutside ? theme.get('error') : undefined}>
                {words}
              </Text>
            )}
          </View>
          {showProgressIcon
            ? (infoIcon ?? (
                <Icon
                  touchable
                  size={20}
                  themeVariant="neutral.BlueishGray"
                  aria-label={t('forms.aboutLimit')}
                  onPress={onProgressInfoClick}
                >
                  <InfoIcon />
                </Icon>
              ))
            : null}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  limit: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xs },
})
