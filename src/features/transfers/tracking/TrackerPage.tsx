import type { FC, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AnalyticsTabView, EmptyState, Layout, Section, TimeLine } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { stepText } from '../choices'
import { groupByMonth } from './lists'
import './texts'

type TabProps = { title: string; children: ReactNode }
/** `AnalyticsTabView` only reads its properties. */
const Tab: FC<TabProps> = () => null

type Props = { title: string; activeTab?: number; tracker: TabProps; details: TabProps }

/** One transfer: how far it has come, and beside that its details. */
export function TrackerPage({ title, activeTab, tracker, details }: Props) {
  return (
    <Layout.Base appbody={false} header={<PageHeader title={title} />}>
      <AnalyticsTabView initialIndex={activeTab}>
        {[tracker, details].map((tab) => (
          <Tab key={tab.title} title={tab.title}>
            <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
              {tab.children}
            </ScrollView>
          </Tab>
        ))}
      </AnalyticsTabView>
    </Layout.Base>
  )
}

/** `status` is a code for `stepText`, `originator` the bank that reported it. */
export type TrackerEvent = { status?: string; time?: string; originator?: string }

/** The steps of a transfer on a line, month by month. */
export function TrackerEvents({ events }: { events?: TrackerEvent[] }) {
  const { t } = useTranslation()
  const theme = useTheme()
  if (!events?.length) return <EmptyState title={t('tracking.noEvents')} />
  const stepOf = ({ status = '', time, originator }: TrackerEvent) => ({
    title: stepText(status, t),
    description: [originator, getFormattedDate(time, DateFormat.DD_MM_YYYY_HH_MM_A)].filter(Boolean).join('\n'),
    circleColor: theme.get(status === 'REJECTED' ? 'semantic.error' : 'semantic.success'),
    innerCircle: status === 'REJECTED' || status === 'REVIEW' ? 'dot' : 'icon',
  })
  return groupByMonth(events, ({ time }) => time).map(({ title, data }) => (
    <Section key={title} title={title}>
      <View>
        <TimeLine data={data.map(stepOf)} showTime={false} circleSize={22} lineColor={theme.get('neutral.300')} />
      </View>
    </Section>
  ))
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: spacing.md, padding: GUTTER } })
