import { StyleSheet, View } from 'react-native'
import { Balance, Card, LineSeparator, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import type { PimAccount } from '@/features/products/holdings/types'
import { TeenAvatar } from '../../components/TeenAvatar'
import type { Child } from '../../routes'

type Props = { child: Child; account: Partial<PimAccount> }

export function ChildInfoCard({ child, account: { customerName, availableBalance, savingGoals, total } }: Props) {
  const text = useTexts('codes.oza.pim.parent.dashboard.childInfoCard', { accountNo: child.accountNo })
  const sums = Object.entries({ savings: savingGoals, total }).filter(([, amount]) => amount !== undefined)
  return (
    <Card.Base flat border style={styles.card}>
      <View style={styles.row}>
        <TeenAvatar child={child} size={56} />
        <View style={styles.part}>
          <Text variant="subtitle2Bold">{customerName}</Text>
          <Text variant="paragraph5" grey>
            {text('accountNo')}
          </Text>
        </View>
      </View>
      <View style={styles.sum}>
        <Text variant="paragraph5" grey>
          {text('availToSpend')}
        </Text>
        <Balance size="page" currency="AED" amount={availableBalance} />
      </View>
      <LineSeparator />
      <View style={styles.row}>
        {sums.map(([name, amount]) => (
          <View key={name} style={[styles.part, styles.sum]}>
            <Text variant="paragraph5" grey>
              {text(name, { defaultValue: '' })}
            </Text>
            <Balance size="row" currency="AED" amount={amount} />
          </View>
        ))}
      </View>
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.md, borderRadius: radius.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  part: { flex: 1 },
  sum: { alignItems: 'flex-start' },
})
