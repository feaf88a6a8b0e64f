import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LineSeparator, Loaded, Page, Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { useRead } from '@/core/state/useRead'
import { getDescriptionLabels } from '../globalStockData'
import { pricePlan } from '../state'
import type { PricePlan, PricePlanSection } from '../types'

export default function SaxoPricePlanScreen() {
  const { t } = useTranslation()
  const text = useTexts('products.investmentDetails.globalStock.pricePlan')
  const heads = { exchangeHouse: text('exchange'), categoryValue: text('rate'), commission: text('minimum') }

  const drawSection = ({ title, data }: PricePlanSection) =>
    title ? (
      <Section key={title} title={t(title)} gap="none">
        <PlanRow plan={heads} isHead />
        {data.map((plan, at) => (
          <Fragment key={at}>
            <LineSeparator />
            <PlanRow plan={plan} />
          </Fragment>
        ))}
      </Section>
    ) : (
      data.map((plan, at) => (
        <ReviewList
          key={at}
          rows={getDescriptionLabels(t).map(({ key, lable }) => ({ label: lable, value: plan[key] }))}
        />
      ))
    )

  return (
    <Page title={text('headerTitle')}>
      <Loaded state={useRead(pricePlan)} isEmpty={(sections) => !sections.some(({ data }) => data.length)}>
        {(sections) => sections.filter(({ data }) => data.length).map(drawSection)}
      </Loaded>
    </Page>
  )
}

function PlanRow({ plan, isHead }: { plan: Partial<PricePlan>; isHead?: boolean }) {
  const look = { variant: isHead ? 'paragraph5' : 'paragraph4', grey: isHead } as const
  return (
    <View accessible style={styles.row}>
      <Text {...look} style={styles.exchange}>
        {plan.exchangeHouse}
      </Text>
      <Text {...look} style={styles.rate}>
        {plan.categoryValue}
      </Text>
      <Text {...look} align="end" style={styles.commission}>
        {plan.commission}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 44 },
  exchange: { flex: 1.2 },
  rate: { flex: 1 },
  commission: { flex: 0.8 },
})
