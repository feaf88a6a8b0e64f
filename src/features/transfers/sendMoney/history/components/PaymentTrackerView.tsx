import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { EmptyState, ICON_SIZE, Icon, Text } from '@/core/components'
import { CheckIcon, CloseIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { getFormattedDate } from '@/core/utils/dates'
import { stepText } from '../../../choices'
import { QrPaymentStatus } from '../../../vocabulary'
import type { Step } from '../rules'
import '../../texts'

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

const MARK = 24

function TrackerStep({ item: { status, date, time, from, subStep }, isLast }: { item: Step; isLast: boolean }) {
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
        <Text variant={subStep ? 'paragraph4' : 'subtitle3'}>
          {stepText(status, t)}
          {subStep && from ? ` : ${from}` : ''}
        </Text>
        <Text grey variant="paragraph5">{`${getFormattedDate(date)} | ${time}`}</Text>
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
