import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFormattedButtonName } from '@/core/analytics/eventNames'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider } from '@/core/analytics/types'
import { Button, Card, Icon, ICON_SIZE, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { IconChip } from '@/core/components/icons/IconChip'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { spacing } from '@/core/components/spacing/Spacer'
import { groundFor } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { CashbackStatus } from '../campaign'

type Props = {
  status?: CashbackStatus
  /** The position of the tile in the list. */
  statusNo?: number
  header?: ReactNode
  /** Shows the customer's progress. */
  cashbackStatus?: ReactNode
  ctaText?: string
  ctaAction?: () => void
  analyticsId?: string
}

/** A product for which the campaign pays cashback. */
export function EarlyBirdCashbackTile({
  status = CashbackStatus.NOT_FULLY_EARNED,
  statusNo = 0,
  header,
  cashbackStatus,
  ctaText = '',
  ctaAction,
  analyticsId = '',
}: Props) {
  const theme = useTheme()
  const isEarned = status === CashbackStatus.FULLY_EARNED

  const press = () => {
    const page = { pageCategory: 'EarlyBirdCashback', pageSubCategory: 'Dashboard' }
    const eventData = { productName: analyticsId, productVariant: analyticsId, ...page }
    if (analyticsId) reportClick(getFormattedButtonName(ctaText), eventData, [AnalyticsProvider.GA])
    ctaAction?.()
  }

  return (
    <Card.Base flat border style={styles.card}>
      <View style={styles.top}>
        <IconChip size={CHIP_SIZE.S} color={groundFor('#ffffff', theme.get(isEarned ? 'semantic.success' : 'accent'))}>
          {isEarned ? (
            <Icon size={ICON_SIZE.M} colour="#ffffff">
              <CheckIcon />
            </Icon>
          ) : (
            <Text variant="subtitle2" color="#ffffff">
              {statusNo}
            </Text>
          )}
        </IconChip>
        <View style={styles.header}>{header}</View>
      </View>
      <View style={styles.status}>{cashbackStatus}</View>
      {!!ctaText && ctaAction && !isEarned && (
        <Button primary small disableAnalytics onPress={press}>
          {ctaText}
        </Button>
      )}
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.md },
  top: { flexDirection: 'row', gap: 12 },
  header: { flex: 1, justifyContent: 'center' },
  status: { alignItems: 'center' },
})
