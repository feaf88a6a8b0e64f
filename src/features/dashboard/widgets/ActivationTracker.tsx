import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { Icon, Text } from '@/core/components'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { DateInput } from '@/core/utils/dates'
import type { AccountProduct } from '../summary/types'
import { getTrackerStatus } from './activationSteps'
import { ProductLoading } from './ProductTileContainer'
import { makeStyles } from '@/core/theme/theme'

type Props = { account: readonly AccountProduct[]; showActivationTracker: (isShown: boolean) => void }

/** How far the bank has come with a customer's first account. It makes way for the account when that is ready. */
export function ActivationTracker({ account, showActivationTracker }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const { loading, response, error } = useSelector((state: RootState) => state.dashboard.accountActivationStatus)
  const status = getTrackerStatus(response?.state, response?.date as DateInput, t)
  const isOver = Boolean(error || (response && !status))
  const hide = useEffectEvent(() => showActivationTracker(false))
  useEffect(() => {
    if (isOver) hide()
  }, [isOver])

  if (loading || !status) return <ProductLoading />
  const { progress, illustration: Illustration, statusLabel, statusText, dialogMessage } = status
  return (
    <View testID="ActivationTracker" style={styles.card}>
      <View style={styles.top}>
        <Icon chip>
          <Illustration />
        </Icon>
        <View style={styles.texts}>
          <Text variant="paragraph5" grey>
            {account[0]?.accountDescription}
          </Text>
          <Text variant="subtitle2Bold">{statusLabel}</Text>
          {!!statusText && <Text variant="paragraph4">{statusText}</Text>}
        </View>
      </View>
      <View
        role="progressbar"
        aria-label={statusLabel}
        aria-valuemin={1}
        aria-valuemax={3}
        aria-valuenow={progress}
        style={styles.steps}
      >
        {[1, 2, 3].map((step) => (
          <View key={step} style={[styles.step, step <= progress && styles.done]} />
        ))}
      </View>
      {!!dialogMessage && (
        <Text variant="paragraph5" grey>
          {dialogMessage}
        </Text>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.md,
      padding: spacing.md,
      marginBottom: spacing.md,
      borderRadius: radius.lg,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.low,
    },
    top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    texts: { flex: 1 },
    steps: { flexDirection: 'row', gap: spacing.xs },
    step: { flex: 1, height: 4, borderRadius: 2, backgroundColor: theme.get('neutral.300') },
    done: { backgroundColor: theme.get('action') },
  }),
)
