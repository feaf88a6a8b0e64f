import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { Balance } from '@/core/components/amounts/Balance'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import { makeStyles } from '@/core/theme/theme'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'

type Props = { caption: string; amount: Amount; currency: string; rows: ReviewRows }

/** The value of an investment, if the bank sends it, above some details. */
export function DashboardTopContainer({ caption, amount, currency, rows }: Props) {
  const styles = useStyles()
  return (
    <View style={styles.top}>
      {(amount ?? '') !== '' && (
        <View
          accessible
          role="group"
          aria-label={`${caption} ${getCurrencyFormattedString(amount, currency)}`}
          style={styles.amount}
        >
          <Text grey>{caption}</Text>
          <Balance centered size="page" amount={amount} currency={currency} />
        </View>
      )}
      <View style={styles.facts}>
        <ReviewList rows={rows} />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    top: { gap: spacing.md, paddingTop: spacing.sm },
    amount: { alignItems: 'center', gap: spacing.xs },
    facts: { paddingHorizontal: spacing.md, borderRadius: radius.md, backgroundColor: theme.get('neutral.100') },
  }),
)
