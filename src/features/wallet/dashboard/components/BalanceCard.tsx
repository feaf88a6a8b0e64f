import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Balance, Text } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { Bone, Skeleton } from '@/core/components/loaders/Skeleton'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { LiveView } from '@/core/components/typography/Announcement'
import { makeStyles } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { CURRENCY } from '../../sdk/vevoEnums'
import type { BalanceState } from '../../shared/hooks'
import { VevoLogo } from '../../shared/pictures'

export function BalanceCard({ balance: { response, error, loading, retry } }: { balance: BalanceState }) {
  const { t } = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text grey>{t('vevo.dashboard.balance')}</Text>
        <HeaderButton label={t('vevo.dashboard.refresh')} loading={loading} onPress={retry}>
          <RefreshIcon />
        </HeaderButton>
      </View>
      <LiveView
        style={styles.amount}
        words={
          response
            ? getCurrencyFormattedString(response.balance, CURRENCY)
            : Boolean(error) && t('vevo.dashboard.noBalance')
        }
      >
        {response && <Balance size="page" amount={response.balance} currency={CURRENCY} />}
        {!!error && <Text variant="subtitle2">{t('vevo.dashboard.noBalance')}</Text>}
        {!response && !error && (
          <Skeleton>
            <Bone style={{ width: 160, height: 32 }} />
          </Skeleton>
        )}
      </LiveView>
      <VevoLogo position="flex-start" />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      padding: spacing.md,
      paddingTop: spacing.xs,
      borderRadius: radius.xl,
      backgroundColor: theme.get('primary.50'),
    },
    top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: TOUCH_TARGET },
    amount: { minHeight: TOUCH_TARGET, marginBottom: spacing.md, justifyContent: 'center' },
  }),
)
