import type { ComponentType, ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { IconOnCard } from '@/core/components/cards/IconOnCard'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CardsIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, daysUntil, getFormattedDate } from '@/core/utils/dates'
import { testProps } from '@/core/utils/testProps'

export { Balance as Currency } from '@/core/components/amounts/Balance'

export type TitleProps = {
  title?: string
  icon?: ComponentType<DrawingProps>
  /** replaces the icon */
  customIcon?: ReactElement
  disabled?: boolean
}

/** A product's name with its icon. */
export const Title = ({ title, icon, customIcon, disabled }: TitleProps) => (
  <View style={styles.title}>
    {(customIcon || icon) && (
      // Keeps its size beside a long name.
      <View>{customIcon ?? <IconOnCard component={icon} iconProps={{ colour: disabled ? '#585858' : '#000' }} />}</View>
    )}
    <Text heighted variant="subtitle3" style={styles.name}>
      {title}
    </Text>
  </View>
)

type SegmentProps = { label?: string; grayed?: boolean }

/** A small label that distinguishes a product from similar ones. */
export function Segment({ label = '', grayed }: SegmentProps) {
  const colours = useSegmentStyles()
  return (
    <View style={[styles.segment, grayed ? colours.grayed : colours.tinted]}>
      <Text variant="caption2" align="center" style={grayed ? colours.grayedLabel : colours.label}>
        {label}
      </Text>
    </View>
  )
}

const useSegmentStyles = makeStyles((theme) =>
  StyleSheet.create({
    tinted: { backgroundColor: theme.get('action', 0.1) },
    label: { color: inkOf(theme, 'action') },
    grayed: { backgroundColor: '#e6e6e6' },
    grayedLabel: { color: '#2a2b2e' },
  }),
)

/** The number of supplementary cards. */
export function StackCount({ count }: { count?: number | string }) {
  const { t } = useTranslation()
  return (
    <View style={styles.badge}>
      <CardsIcon width={16} height={16} />
      <Text wrap variant="buttonLink3">
        {t('global.supplementaryCards', { count: Number(count) })}
      </Text>
    </View>
  )
}

type MinDueProps = { minimumPaymentDue?: Amount; currency?: string; paymentDueDate?: DateInput }

/** The minimum payment due on a credit card, and its date. */
export function MinDueView({ minimumPaymentDue = '', currency = '', paymentDueDate = '' }: MinDueProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const quiet = { variant: 'caption2', color: theme.get('neutral.800') }
  const [amount, date] = [getCurrencyFormattedString(minimumPaymentDue, currency), getFormattedDate(paymentDueDate)]
  if (daysUntil(paymentDueDate) < 0)
    return (
      <Text {...testProps('minimumPaymentDue')} variant="buttonLink3" color={theme.get('semantic.error')}>
        {t('global.minimumWasDue', { amount, date })}
      </Text>
    )
  return (
    <Text {...testProps('minimumPaymentDue')} variant="caption2">
      <Text {...quiet}>{`${t('global.minimumDueIs')} `}</Text>
      <Text variant="buttonLink3">{amount}</Text>
      <Text {...quiet}>{date && ` ${t('global.on')} `}</Text>
      <Text variant="buttonLink3">{date}</Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flexShrink: 1 },
  segment: {
    borderRadius: 6,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
    flexShrink: 1,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 3,
    backgroundColor: '#dde0e9',
    borderRadius: radius.xs + 1,
    paddingHorizontal: 6,
    paddingVertical: 1,
  },
})
