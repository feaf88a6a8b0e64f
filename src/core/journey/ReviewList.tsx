import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Balance } from '@/core/components/amounts/Balance'
import { ArrowDownIcon, EditIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { type Party, type ReviewRow, type ReviewRows, type Summary, shownRows } from './summary'
import './texts'

/** Labels with their values, side by side if they fit and stacked if not. Text is never truncated. */
export function ReviewList({ rows }: { rows: ReviewRows | undefined }) {
  const shown = shownRows(rows)
  if (!shown.length) return null
  return (
    <View>
      {shown.map((row, at) => (
        <Row key={at} {...row} isFirst={at === 0} />
      ))}
    </View>
  )
}

function Row({ label, value, note, strong, positive, onEdit, isFirst }: ReviewRow & { isFirst: boolean }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  return (
    <View style={[styles.row, !isFirst && styles.divided]}>
      <View accessible style={styles.pair}>
        <Text wrap grey={!strong} variant={strong ? 'subtitle2' : 'paragraph4'}>
          {label}
        </Text>
        <Text
          align="end"
          variant={strong ? 'subtitle2Bold' : 'subtitle3'}
          color={positive ? theme.get('semantic.success') : undefined}
          style={styles.value}
        >
          {String(value)}
        </Text>
        {!!note && (
          <Text align="end" grey variant="paragraph5" style={styles.note}>
            {note}
          </Text>
        )}
      </View>
      {onEdit && (
        <Icon touchable size={ICON_SIZE.S} aria-label={t('journey.review.edit', { what: label })} onPress={onEdit}>
          <EditIcon />
        </Icon>
      )}
    </View>
  )
}

/** The amount of an order, large and centred. */
export function SummaryAmount({ amount, currency, caption }: Summary) {
  const styles = useStyles()
  if ((amount ?? '') === '') return null
  return (
    <View accessible style={styles.amount}>
      {!!caption && (
        <Text grey align="center">
          {caption}
        </Text>
      )}
      <Balance centered size="page" amount={amount} currency={currency} />
    </View>
  )
}

/** The payer and the payee. */
export function Parties({ from, to }: Summary) {
  const { t } = useTranslation()
  const styles = useStyles()
  if (!from && !to) return null
  return (
    <View style={styles.parties}>
      {from && <PartyLines {...from} label={from.label ?? t('lable.from')} />}
      {from && to && (
        <View style={styles.between}>
          <View style={styles.rule} />
          <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
            <ArrowDownIcon />
          </Icon>
          <View style={styles.rule} />
        </View>
      )}
      {to && <PartyLines {...to} label={to.label ?? t('lable.to')} />}
    </View>
  )
}

function PartyLines({ label, name, identifier, icon }: Party) {
  const styles = useStyles()
  return (
    <View accessible style={styles.party}>
      <View style={styles.names}>
        <Text grey variant="paragraph5">
          {label}
        </Text>
        {!!name && <Text variant="subtitle2">{name}</Text>}
        {!!identifier && <Text grey>{identifier}</Text>}
      </View>
      {icon}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: 12 },
    divided: { borderTopWidth: 1, borderTopColor: theme.get('neutral.200') },
    pair: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, rowGap: spacing.xxs },
    value: { marginStart: 'auto', maxWidth: '100%' },
    // On a line of its own, so that a long note doesn't push the value below its label.
    note: { width: '100%' },
    amount: { alignItems: 'center', paddingVertical: spacing.sm },
    parties: {
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: radius.lg,
      backgroundColor: theme.get('neutral.100'),
    },
    party: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    names: { flex: 1, gap: spacing.xxs },
    between: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    rule: { flex: 1, height: 1, backgroundColor: theme.get('neutral.300') },
  }),
)
