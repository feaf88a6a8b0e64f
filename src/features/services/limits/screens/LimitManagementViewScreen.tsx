import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Loaded, Page, ProgressBar, Section, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { buildConfig } from '@/core/config/buildConfig'
import { ReviewList } from '@/core/journey/ReviewList'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import type { ROUTE_LIMIT_MANAGEMENT_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { formatCurrency, getCurrencyFormattedString } from '@/core/utils/amounts'
import { progressCalc } from '@/core/utils/dates'
import { isPermanent, type LimitDetail, requestLimitManagementView } from '../state'

const limitManagementIllustrations: Record<string, string | undefined> = {
  'Money transfers': 'vevo-dashboard',
  Cards: 'card-limits',
  Cash: 'cardless-withdraw',
}

type UseProps = { label: string; used?: number; most?: number; format: (value: number) => string }

/** How much of a limit is used, if the bank returns that. Renders nothing without `most`. */
function Usage({ label, used, most, format }: UseProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  if (most === undefined) return null
  return (
    <Section gap="sm">
      <View style={styles.line}>
        <Text grey>{label}</Text>
        <Text variant="subtitle3">
          {t('moreScreen.limitManagement.usedOf', {
            used: used === undefined ? '–' : format(used),
            most: format(most),
          })}
        </Text>
      </View>
      {used !== undefined && (
        <ProgressBar
          aria-label={label}
          height={8}
          progress={progressCalc(used, most)}
          color={theme.get('semantic.success')}
        />
      )}
    </Section>
  )
}

function Limits({ limit }: { limit: LimitDetail }) {
  const { t } = useTranslation()
  const { currency = 'AED' } = limit
  const amount = {
    label: t('moreScreen.limitManagement.transactionAmount', { currency }),
    format: (value: number) => formatCurrency(value, currency),
  }
  const count = { label: t('moreScreen.limitManagement.transactionCount'), format: String }
  return (
    <>
      <ReviewList
        rows={[
          {
            label: t('moreScreen.limitManagement.limitType'),
            value: t(
              isPermanent(limit) ? 'moreScreen.limitManagement.Permanent' : 'moreScreen.limitManagement.Temporary',
            ),
          },
          limit.maxTrxAmount !== undefined && {
            label: t('moreScreen.limitManagement.maximumTransactionAmount'),
            value: getCurrencyFormattedString(limit.maxTrxAmount, currency),
          },
        ]}
      />
      <Section title={t('moreScreen.limitManagement.dailyLimit')}>
        <Usage {...amount} used={limit.dailyUsedAmount} most={limit.maxAmountDaily} />
        <Usage {...count} used={limit.dailyUsedCount} most={limit.maxCountDaily} />
      </Section>
      <Section title={t('moreScreen.limitManagement.monthlyLimit')}>
        <Usage {...amount} used={limit.monthlyUsedAmount} most={limit.maxAmountMonthly} />
        <Usage {...count} used={limit.monthlyUsedCount} most={limit.maxCountMonthly} />
      </Section>
    </>
  )
}

export default function LimitManagementViewScreen({ route }: ScreenProps<typeof ROUTE_LIMIT_MANAGEMENT_VIEW>) {
  const { serviceCode, categoryCode, title } = route.params
  const illustration = limitManagementIllustrations[categoryCode]
  const picture = illustration && (
    <SegmentPicture
      height={120}
      path={`channel/${buildConfig.COUNTRY_CODE}/illustrations/{segment}/${illustration}.svg`}
    />
  )
  return (
    <Page title={title}>
      {picture}
      <Loaded state={useRead(requestLimitManagementView, serviceCode)}>{(limit) => <Limits limit={limit} />}</Loaded>
    </Page>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
})
