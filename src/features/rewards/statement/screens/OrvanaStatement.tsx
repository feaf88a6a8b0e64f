import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LineSeparator, ListRow, Loaded, Page, Section, Text } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { PeriodStrip } from '@/core/journey/PeriodSheet'
import { usePeriod } from '@/core/journey/usePeriod'
import { ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { makeStyles } from '@/core/theme/theme'
import { formatNumber } from '@/core/utils/amounts'
import { getFormattedDate, inDays } from '@/core/utils/dates'
import { fillMarks } from '../../shared/points'
import { fetchOrvanaStatement } from '../../state'
import { movementKinds, OrvanaPointBreakUp, totalOf } from '../movements'

const FIRST_PERIOD_DAYS = 30

export default function OrvanaStatement({ navigation }: ScreenProps) {
  const text = useTexts('productRewards.orvanaStatement')
  const styles = useStyles()
  const [period, setPeriod, today] = usePeriod((day) => ({ from: inDays(-FIRST_PERIOD_DAYS, day), to: day }))
  const read = useRead(fetchOrvanaStatement, { fromDate: period.from, toDate: period.to })
  const dates = { startDate: getFormattedDate(period.from), closingDate: getFormattedDate(period.to) }

  const balance = (points: number | undefined, caption: KeyIn<'productRewards.orvanaStatement'>) => (
    <View accessible>
      <Text variant="subtitle1Bold">{`${formatNumber(points) || '–'} ${text('pointsLabel')}`}</Text>
      <Text grey variant="paragraph5">
        {fillMarks(text(caption), dates)}
      </Text>
    </View>
  )

  return (
    <Page title={text('title')}>
      <PeriodStrip noMargin value={period} onChange={setPeriod} max={today} />
      {read.error ? (
        <StatementLoadError onSelect={read.retry} />
      ) : (
        <Loaded state={read}>
          {(statement) => (
            <>
              <View style={styles.balances}>
                {balance(statement.openingBalance, 'openingBalanceDate')}
                <LineSeparator />
                {balance(statement.closingBalance, 'closingBalanceDate')}
              </View>
              <Section title={text('breakUpTitle')} gap="none">
                {Object.values(OrvanaPointBreakUp).map((kind) => {
                  const total = totalOf(kind, statement)
                  return (
                    <ListRow
                      key={kind}
                      title={text(movementKinds[kind].label)}
                      value={`\u2066${total > 0 ? '+' : ''}${formatNumber(total)}\u2069`}
                      onPress={() => navigation.navigate(ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW, { kind })}
                    />
                  )
                })}
              </Section>
            </>
          )}
        </Loaded>
      )}
    </Page>
  )
}

function StatementLoadError({ onSelect }: { onSelect: () => void }) {
  const { t } = useTranslation()
  return (
    <ListRow
      icon={<RefreshIcon />}
      title={t('errors.unableToLoadTransaction')}
      text={t('errors.clickToRefresh')}
      onPress={onSelect}
    />
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    balances: {
      gap: spacing.md,
      padding: spacing.md,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
  }),
)
