import { StyleSheet, View } from 'react-native'
import { Balance, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { inDirhams } from '../formats'
import '../texts'
import { InsurerLogo, Spread } from './pieces'

/** A plan's name and its price, beside the insurer's logo. `before` is the price without the insurer's discount. */
export function PlanHead({ name, total, before = 0 }: { name: string; total: number; before?: number }) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <Spread>
      <View style={styles.words}>
        <Text variant="subtitle2">{name}</Text>
        <Balance size="card" amount={total} currency="AED" />
        {before > total && (
          <Text grey variant="paragraph5" style={styles.struck}>
            {inDirhams(before)}
          </Text>
        )}
        <Text grey variant="paragraph5">
          {w('quotation.homeInsurance.vat')}
        </Text>
      </View>
      <InsurerLogo />
    </Spread>
  )
}

const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start', gap: spacing.xxs },
  struck: { textDecorationLine: 'line-through' },
})
