import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Permission, ProductType, Skeleton, TapToRefresh, Text, Touchable } from '@/core/components'
import { Balance } from '@/core/components/amounts/Balance'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { GUTTER, radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ActionKeys } from '@/core/session/actionKeys'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { AccountActivationTracker } from '@/features/dashboard/widgets/components/AccountActivationTracker'
import { Outdated } from '@/features/dashboard/widgets/components/Outdated'
import '@/features/dashboard/widgets/texts'
import { useActivationWait } from '@/features/dashboard/widgets/useActivationWait'
import type { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { getSummary } from '@/features/products/shared/productUtilities'
import { getOnlyCasaProducts } from '../offers'
import { AccountStatusForOffers } from '../state'
import { useOzaOffers } from '../useOffers'

/** The height of the activation tracker, which replaces the balance of a new customer. */
const FIGURES_HEIGHT = 146

type Props = { accounts: ReturnType<typeof useAccLoanDep>; openProducts: () => void }

/** The total balance of the customer's accounts, and a link to all products. */
export function BalanceCard({ accounts, openProducts }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]}>
        <Figures accounts={accounts} />
      </Permission>
      <Touchable onPress={openProducts} style={styles.more}>
        <Text variant="buttonLink2" color={inkOf(theme, 'action')} style={styles.label}>
          {t('codes.oza.dashboard.allProducts')}
        </Text>
        <Icon size={ICON_SIZE.M} colour={inkOf(theme, 'action')}>
          <ChevronForwardIcon />
        </Icon>
      </Touchable>
    </View>
  )
}

function Figures({ accounts }: Pick<Props, 'accounts'>) {
  const { t } = useTranslation()
  const styles = useStyles()
  const { accountStatus } = useOzaOffers(({ init }) => init)
  const { accountSummary, accountProducts, error, fetchProductInfo } = accounts
  // False if the tracker has no step for the account's current state.
  const [hasSteps, setHasSteps] = useState(true)
  // A customer who has waited for the activation, today or earlier, sees once that the account is active.
  const { hasWaited } = useActivationWait()
  const isWaiting = accountStatus === AccountStatusForOffers.NOT_YET_ACTIVATED
  const [hasWaitedToday, setHasWaitedToday] = useState(false)
  if (isWaiting && !hasWaitedToday) setHasWaitedToday(true)
  const isNews = accountStatus === AccountStatusForOffers.ACTIVATED && (hasWaitedToday || hasWaited)
  if ((isWaiting || isNews) && hasSteps)
    return (
      // Removes the tracker's bottom margin, because this card continues below it.
      <View style={{ minHeight: FIGURES_HEIGHT + spacing.md, marginBottom: -spacing.md }}>
        <AccountActivationTracker account={getOnlyCasaProducts(accountProducts)} showActivationTracker={setHasSteps} />
      </View>
    )
  if (accountProducts.length) {
    const { subHeading, heading, subText, pillText } = getSummary(accountSummary, ProductType.Account, t) ?? {}
    return (
      <>
        <View style={styles.balance}>
          <Text variant="paragraph4" grey>
            {subText}
          </Text>
          <Balance currency={pillText} amount={heading} size="page" />
          <Text variant="paragraph5" grey>
            {subHeading}
          </Text>
        </View>
        {error && <Outdated onPress={fetchProductInfo} style={styles.outdated} />}
      </>
    )
  }
  if (error)
    return (
      <View style={styles.balance}>
        <TapToRefresh title={t('products.accountDetails.unableToload')} onTap={fetchProductInfo} />
      </View>
    )
  // A customer may have only a card and no account.
  if (accountSummary.count === 0) return null
  return (
    <Skeleton
      containerStyle={styles.balance}
      layout={[
        { width: '32%', height: 16, marginBottom: 12 },
        { width: '100%', height: 61 },
      ]}
    />
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: GUTTER,
      marginBottom: spacing.xl,
      borderRadius: radius.xl,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.mid,
      overflow: 'hidden',
    },
    balance: { minHeight: FIGURES_HEIGHT, justifyContent: 'center', padding: 20, gap: spacing.xs },
    outdated: { marginTop: -spacing.md, paddingHorizontal: 20 },
    more: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: TOUCH_TARGET + spacing.sm,
      paddingHorizontal: 20,
      borderTopWidth: 1,
      borderTopColor: theme.get('neutral.200'),
    },
    label: { flex: 1 },
  }),
)
