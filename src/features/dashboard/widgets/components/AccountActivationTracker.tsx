import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Icon, ICON_SIZE, ProductType, Text, Touchable, useUserSegment } from '@/core/components'
import { ChevronForwardIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { navigate } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLastResponse } from '@/core/state/useLastResponse'
import { makeStyles, useTheme } from '@/core/theme/theme'
import type { DateInput } from '@/core/utils/dates'
import { inOrder } from '@/core/utils/masks'
import { callNumber } from '@/core/utils/outsideApps'
import { isOzaApp } from '@/core/utils/segments'
import { courierPhoneOf } from '@/features/dashboard/widgets/activationSteps'
import type { AccountProduct } from '@/features/products/holdings/types'
import { getProductInfo } from '@/features/products/shared/productInfo'
import { THEMES } from '@/themes/segments'
import { getTrackerStatus, stepNames } from '../activationSteps'
import { useActivationWait } from '../useActivationWait'
import { ProductLoading } from './ProductTileContainer'

type Props = { account: readonly AccountProduct[]; showActivationTracker: (isShown: boolean) => void }

/** The progress of opening the customer's first account. Once that is active, its tile replaces the tracker. */
export function AccountActivationTracker({ account, showActivationTracker }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const { error } = useAppSelector((state) => state.dashboard.accountActivationStatus)
  const known = useLastResponse((state) => state.dashboard.accountActivationStatus)
  const { userSegments } = useUserSegment()
  const isOza = isOzaApp()
  const status = getTrackerStatus(known?.state, known?.date as DateInput, t, {
    isGold: userSegments === THEMES.CONVENTIONALGOLD || userSegments === THEMES.ISLAMICGOLD,
    isOza,
  })
  const { hasWaited, noteWait, endWait } = useActivationWait()
  const isActive = known?.state === 'ACTIVATED'
  const stage = !status ? undefined : !isActive ? 'waiting' : hasWaited ? 'told' : undefined
  const isOver = known ? !status || (isActive && hasWaited === false) : Boolean(error)
  const hide = useEffectEvent(() => showActivationTracker(false))
  const remember = useEffectEvent(() => (stage === 'waiting' ? noteWait() : endWait()))
  useEffect(() => {
    if (isOver) hide()
  }, [isOver])
  useEffect(() => {
    if (stage) remember()
  }, [stage])

  if (!status || !stage) return <ProductLoading />
  const { progress, illustration: Illustration, statusLabel, statusText, dialogMessage, cta } = status
  const courierPhone = known?.state === 'PENDING_FULFILLMENT' && courierPhoneOf(known.courierCode)
  const steps = stepNames(known?.state, isOza)
  // The digital brand's tracker has the same height in each state, so that nothing below its card moves.
  const note = isOza ? dialogMessage || statusText : dialogMessage
  // The last step opens the account.
  const isOpen = progress === steps.length
  return (
    <Touchable
      testID="ActivationTracker"
      // On an iPhone, a screen reader finds no button within an accessible view.
      accessible={!courierPhone}
      onPress={cta ? () => navigate(cta) : isOpen ? () => showActivationTracker(false) : undefined}
      style={styles.card}
    >
      <View style={styles.top}>
        <Icon chip>
          <Illustration />
        </Icon>
        <View style={styles.texts}>
          <Text variant="paragraph5" grey>
            {account[0] ? getProductInfo(ProductType.Account, account[0], t).name : '\u00a0'}
          </Text>
          <Text variant="subtitle2Bold">{statusLabel}</Text>
          {!!statusText && !isOza && <Text variant="paragraph4">{statusText}</Text>}
        </View>
        {(isOpen || cta) && (
          <Icon size={ICON_SIZE.M} colour={theme.get('neutral.700')}>
            <ChevronForwardIcon />
          </Icon>
        )}
      </View>
      <View
        role="progressbar"
        aria-label={statusLabel}
        aria-valuemin={1}
        aria-valuemax={steps.length}
        aria-valuenow={progress}
        style={styles.steps}
      >
        {steps.map((step, at) => (
          <View key={step} style={styles.step}>
            <View style={[styles.bar, at < progress && styles.done]} />
            <Text variant="paragraph5" grey={at >= progress} style={styles.label}>
              {t(`codes.casa.accountActivationWidget.${step}`)}
            </Text>
          </View>
        ))}
      </View>
      {!!note && (
        <Text variant="paragraph5" grey>
          {note}
        </Text>
      )}
      {!!courierPhone && (
        <Button link icon={<PhoneIcon />} onPress={() => callNumber(courierPhone)}>
          {t('accountActivation.callCourier', { number: inOrder(courierPhone) })}
        </Button>
      )}
    </Touchable>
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
    step: { flex: 1, gap: spacing.xs },
    label: { paddingEnd: spacing.sm },
    bar: { height: 4, borderRadius: 2, backgroundColor: theme.get('neutral.300') },
    done: { backgroundColor: theme.get('action') },
  }),
)
