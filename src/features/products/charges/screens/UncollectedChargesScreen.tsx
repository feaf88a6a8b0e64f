import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AppTitledHeader, Layout, Spacer, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_UNCOLLECTED_CHARGES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type Amount, formatCurrency } from '@/core/utils/amounts'
import { bankWord } from '../../shared/bankWord'

type Props = ScreenProps<typeof ROUTE_DASH_UNCOLLECTED_CHARGES>

/** An account's uncollected charges and their total. */
export default function UncollectedChargesScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.accountDetails.uncollectedCharges')
  const { currency = '', receivableAmount, dueTrackDetailsList = [] } = route.params?.data ?? {}
  const amount = (value: Amount) => (currency ? `${currency}\u00a0${formatCurrency(value, currency)}` : '')
  return (
    <Layout.Scrollable
      header={<AppTitledHeader hideRight title={text('header')} handleLeft={() => navigation.goBack()} />}
    >
      <Spacer size="lg" />
      <Text variant="caption1" grey align="center">
        {text('totalCharge')}
      </Text>
      <Spacer size="sm" />
      <Text variant="heading4" align="center">
        {amount(receivableAmount)}
      </Text>
      <Spacer size="xl" />
      <Row
        start={<Text variant="subtitle3">{text('chargeType')}</Text>}
        end={
          <Text variant="subtitle3" align="end">
            {text('chargeAmount')}
          </Text>
        }
      />
      <Spacer size="sm" />
      {dueTrackDetailsList.map(({ productCode, amount: value }, index) => (
        <Row
          key={index}
          start={<Text variant="caption1">{bankWord(t, productCode, productCode)}</Text>}
          end={
            <Text variant="paragraph4" grey align="end">
              {amount(value)}
            </Text>
          }
        />
      ))}
    </Layout.Scrollable>
  )
}

const Row = ({ start, end }: { start: ReactNode; end: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.cell}>{start}</View>
    <View style={styles.cell}>{end}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md, paddingVertical: spacing.sm },
  cell: { flex: 1 },
})
