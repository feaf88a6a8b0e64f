import { StyleSheet, View } from 'react-native'
import { LineSeparator, Page, Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_LOANS_AFFORDABILITY_ASSESSMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { formatCurrency } from '@/core/utils/amounts'
import { type LoanKeyIn, useLoanTranslation } from '../../shared/useLoanTranslation'

export default function AffordabilityAssessment({ route }: ScreenProps<typeof ROUTE_LOANS_AFFORDABILITY_ASSESSMENT>) {
  const lt = useLoanTranslation()
  const { semantic } = useTheme().colors
  const { salary, currentMonthlyPayment, approxEMI, ammountLeftForExpenditure } = route.params
  const of = (key: LoanKeyIn<'affordabilityAssessment'>) => lt(`affordabilityAssessment.${key}`)
  const lines = [
    { name: 'monthlySalary', sign: '+', amount: salary, color: semantic.success },
    { name: 'monthlyPayments', sign: '-', amount: currentMonthlyPayment, color: semantic.error },
    { name: 'monthlyInstallment', sign: '-', amount: approxEMI, color: semantic.error },
    { name: 'amountForExpenditure', sign: '', amount: ammountLeftForExpenditure, color: undefined },
  ] as const
  return (
    <Page title={of('screenTitle')} progress={0.8} heading={of('heading')}>
      <View style={styles.line}>
        <Text grey>{of('listHeader1')}</Text>
        <Text grey>{of('listHeader2')}</Text>
      </View>
      {lines.map(({ name, sign, amount, color }) => (
        <Section key={name}>
          <LineSeparator />
          <View accessible style={styles.line}>
            <Text bold={!sign} style={styles.name}>
              {of(name)}
            </Text>
            <Text
              variant="subtitle3"
              color={amount ? color : undefined}
            >{`\u2066${amount ? sign : ''}${formatCurrency(amount, 'AED')}\u2069`}</Text>
          </View>
        </Section>
      ))}
      <Text grey>{of('description1')}</Text>
      <Text grey>{of('description2')}</Text>
    </Page>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
  name: { flex: 1, minWidth: '45%' },
})
