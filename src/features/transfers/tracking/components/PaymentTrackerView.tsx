import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { EmptyState, Icon, ICON_SIZE, Section, Text } from '@/core/components'
import { CheckIcon, CloseIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { stepText } from '../../shared/choices'
import { QrPaymentStatus } from '../../shared/vocabulary'
import { getTrackerData, timeOfEvent, type TrackerEvent } from '../lists'
import '../texts'

/**
 * `status` is a code for `stepText`. `from` is the reporting bank, which is the label if there is no status. A
 * `subStep` is an intermediary bank.
 */
export type Step = { status?: string; when: string; from?: string; subStep?: boolean }

/** The progress of a transfer as a timeline. */
export function PaymentTrackerView({ steps }: { steps: Step[] }) {
  const { t } = useTranslation()
  if (!steps.length)
    return (
      <EmptyState
        title={t('sendMoney.moneyTransferDashboard.noTrackerDetails.title')}
        text={t('sendMoney.moneyTransferDashboard.noTrackerDetails.subtitle')}
      />
    )
  return (
    <View>
      {steps.map((item, index) => (
        <TrackerStep key={index} item={item} isLast={index + 1 === steps.length} />
      ))}
    </View>
  )
}

/** The same, grouped by month. */
export function TrackerEvents({ events }: { events: TrackerEvent[] }) {
  if (!events.length) return <PaymentTrackerView steps={[]} />
  const stepOf = (event: TrackerEvent) => ({
    status: event.status,
    when: getFormattedDate(timeOfEvent(event), DateFormat.DD_MM_YYYY_HH_MM_A),
    from: event.originator,
  })
  return getTrackerData(events, timeOfEvent).map(({ title, data }) => (
    <Section key={title} title={title}>
      <PaymentTrackerView steps={data.map(stepOf)} />
    </Section>
  ))
}

const MARK = 24

function TrackerStep({ item: { status, when, from, subStep }, isLast }: { item: Step; isLast: boolean }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const isRefusal = status === QrPaymentStatus.REJECTED
  const success = theme.get('semantic.success')
  return (
    <View accessible style={styles.step}>
      <View style={styles.rail}>
        <Icon
          chip
          chipSize={subStep ? ICON_SIZE.S : MARK}
          size={subStep ? ICON_SIZE.XS : ICON_SIZE.S}
          bgcolour={isRefusal ? theme.get('semantic.error') : success}
          colour={theme.get('background')}
        >
          {isRefusal ? <CloseIcon /> : <CheckIcon />}
        </Icon>
        {!isLast && <View style={[styles.line, { backgroundColor: success }]} />}
      </View>
      <View style={styles.words}>
        <Text variant={subStep ? 'paragraph4' : 'subtitle3'}>{status ? stepText(status, t) : from}</Text>
        {!!status && !!from && (
          <Text grey variant="paragraph5">
            {from}
          </Text>
        )}
        <Text grey variant="paragraph5">
          {when}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: spacing.md },
  rail: { width: MARK, alignItems: 'center' },
  line: { flex: 1, width: spacing.xxs },
  words: { flex: 1, gap: spacing.xxs, paddingBottom: spacing.lg },
})
