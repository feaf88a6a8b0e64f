import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button, LineSeparator, Loader, Spacer, StatusBadge, Text, Variants } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useAppSelector } from '@/core/state/useAppSelector'
import { makeStyles } from '@/core/theme/theme'
import { customToFixed, formatCurrency, sumAmounts } from '@/core/utils/amounts'
import { EPPActions, type InstalmentPlan } from '@/features/cards/epp/state'
import { descriptionOf } from '../../transactions/transactionQuery'
import type { CardDetails, Transaction } from '../../types'
import { calculateEPPAmount } from '../calculateEPPAmount'
import { type EppSummary, EppSummaryRow } from './EppSummaryRow'
import { RangeSlider } from './RangeSlider'

const SUCCESS = 'success'

/** On screens lower than this the figures stand side by side. */
const TALL = 800

const texts = 'productCreditCard.creditCards'
const figures = `${texts}.maintainence.bookDeal.transactionDetails`

type Props = { transaction: Transaction; card: CardDetails; onBooked: () => void; onClose: () => void }

/** From the plans that the bank offers for a purchase to the booked one. */
export function EppConversion({ transaction, card, onBooked, onClose }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { enquiry, booking } = useAppSelector((state) => state.creditCards.maintenance.epp)
  const plans = (enquiry.response?.status === SUCCESS && enquiry.response.data?.installmentPlans) || []
  const [chosen, choose] = useState<number>()
  const [isReviewed, review] = useState(false)

  const amount = Number(transaction.amount ?? 0)
  const purchase = {
    cardNumber: card.encryptedCardNumber ?? '',
    transactionId: transaction.transactionId ?? '',
    amount,
  }
  const ask = () => dispatch({ ...EPPActions.eppEnquiryRequest(purchase), handleInlineError: true })
  const open = useEffectEvent(ask)
  useEffect(() => {
    open()
    return () => {
      dispatch(EPPActions.eppEnquiryClear())
      dispatch(EPPActions.eppBookingClear())
    }
  }, [dispatch])

  const isBooked = booking.response?.status === SUCCESS
  const tell = useEffectEvent(onBooked)
  useEffect(() => {
    if (isBooked) tell()
  }, [isBooked])

  const plan = plans[chosen ?? plans.length - 1]
  const chosenPlan = plan && { transaction, amount, plan }
  const renderEppPlanChooser = () =>
    chosenPlan ? (
      <PlanChooser {...chosenPlan} plans={plans} onChoose={choose} onContinue={() => review(true)} />
    ) : (
      <Outcome text={t(`${texts}.epp.noInstPlanFoundLabel`)} button={t('global.gotIt')} onPress={onClose} />
    )

  if (enquiry.error) return <Outcome text={t('global.unableToLoadDetails')} button={t('common.retry')} onPress={ask} />
  if (enquiry.response === null) return <Wait />
  if (!chosenPlan || !isReviewed) return renderEppPlanChooser()
  if (isBooked) {
    const { EMI, tenure } = calculateEPPAmount(amount, chosenPlan.plan)
    return (
      <Outcome
        badge
        title={t('products.epp.doneTitle')}
        text={t('products.epp.doneText', { amount: `AED ${formatCurrency(EMI)}`, count: tenure })}
        button={t('lable.done')}
        onPress={onClose}
      />
    )
  }

  const hasFailed = Boolean(booking.error || booking.response)
  return (
    <PlanReview
      {...chosenPlan}
      loading={booking.loading}
      error={hasFailed ? t('products.epp.failed') : undefined}
      onBack={() => {
        // What went wrong with this plan says nothing about the next.
        dispatch(EPPActions.eppBookingClear())
        review(false)
      }}
      onConfirm={() => {
        const { maxInstallmentsNumber: installments, interestRate } = chosenPlan.plan
        const action = EPPActions.eppBookingRequest({ ...purchase, installments, interestRate })
        dispatch({ ...action, handleInlineError: true })
      }}
    />
  )
}

const Wait = () => (
  <View style={styles.wait}>
    <Loader />
  </View>
)

type OutcomeProps = { badge?: boolean; title?: string; text: string; button: string; onPress: () => void }

/** Ends the conversion, for better or worse. */
const Outcome = ({ badge, title, text, button, onPress }: OutcomeProps) => (
  <View style={styles.outcome}>
    {badge && <StatusBadge variant={Variants.Success} />}
    {title && (
      <Text variant="heading5" align="center" role="heading">
        {title}
      </Text>
    )}
    <Text heighted variant="paragraph3" align="center">
      {text}
    </Text>
    <Spacer size="md" />
    <Button onPress={onPress} style={styles.wide}>
      {button}
    </Button>
  </View>
)

type Chosen = { transaction: Transaction; amount: number; plan: InstalmentPlan }

/** What a plan comes to, in the words of the customer's segment. */
function usePlanFigures({ amount, plan }: Chosen) {
  const segmentText = useSegmentBasedTranslation()
  const { EMI, totalInterest, finalProccessingFee, VAT, totalDealAmount } = calculateEPPAmount(amount, plan)
  const price = (value: number) => segmentText(`${figures}.AEDPriceLabel`).replace('-price-', formatCurrency(value))
  const getEppSummaryRows = (): EppSummary[] => [
    {
      key: 'interestRate',
      info: segmentText(`${figures}.interestRateLabel`).replace('-interestRate-', String(plan.interestRate ?? '')),
      detail: price(totalInterest),
    },
    {
      key: 'processingFee',
      info: segmentText(`${figures}.oneTimeProcessingLabel`),
      detail: price(finalProccessingFee),
    },
    {
      key: 'dealAmount',
      info: segmentText(`${figures}.totalDealAmountLabel`),
      detail: totalDealAmount ? price(totalDealAmount) : segmentText(`${figures}.placeholder`),
    },
  ]
  return {
    rows: getEppSummaryRows(),
    instalment: { label: segmentText(`${figures}.monthlyInstalmentLabel`), value: price(EMI) },
    vat: price(VAT),
    // Of the amounts as they are shown, so that the sum is the one that customers work out.
    cost: price(sumAmounts([totalDealAmount, finalProccessingFee, VAT].map((part) => customToFixed(part)))),
  }
}

const Purchase = ({ transaction, amount }: Pick<Chosen, 'transaction' | 'amount'>) => (
  <View style={styles.purchase}>
    <Text variant="subtitle3" numberOfLines={2} style={styles.shop}>
      {descriptionOf(transaction)}
    </Text>
    <Text variant="subtitle3" style={styles.amount}>{`AED ${formatCurrency(amount)}`}</Text>
  </View>
)

/** All that leaves the customer's pocket, the fee and its tax included. */
function Cost({ value }: { value: string }) {
  const { t } = useTranslation()
  return (
    <View style={styles.line}>
      <Text variant="subtitle2" style={styles.shop}>
        {t('products.epp.cost')}
      </Text>
      <Text variant="subtitle2" style={styles.amount}>
        {value}
      </Text>
    </View>
  )
}

type ChooserProps = Chosen & { plans: InstalmentPlan[]; onChoose: (at: number) => void; onContinue: () => void }

/** Lets the customer weigh a long plan against a dear one. */
function PlanChooser({ plans, onChoose, onContinue, ...chosen }: ChooserProps) {
  const { t } = useTranslation()
  const look = useStyles()
  const isCompact = useWindowDimensions().height < TALL
  const { transaction, amount, plan } = chosen
  const { rows, instalment, cost } = usePlanFigures(chosen)
  const months = t(`${texts}.epp.monthsLabel`, { count: plan.maxInstallmentsNumber })
  const last = plans.length - 1
  const [start] = useState(() => plans.indexOf(plan))

  const monthly = (
    <View>
      <Text grey variant="paragraph5">
        {instalment.label}
      </Text>
      <Spacer size="xs" />
      <Text variant={isCompact ? 'subtitle1' : 'heading4'} style={styles.amount} aria-live="polite">
        {instalment.value}
      </Text>
    </View>
  )
  const [interest, fee, total] = rows.map(({ key, ...row }) => <EppSummaryRow key={key} {...row} />)

  return (
    <View>
      <Purchase transaction={transaction} amount={amount} />
      <Spacer size="md" />
      <Text variant="subtitle3">{t(`${texts}.epp.repayInLabel`)}</Text>
      <Spacer size="sm" />
      <View style={look.tenure}>
        <Text variant="heading4" style={styles.amount}>
          {plan.maxInstallmentsNumber}
        </Text>
        <Text variant="subtitle3">{months}</Text>
      </View>
      <Spacer size="md" />
      <Text grey variant="paragraph5" align="center">
        {`${formatCurrency(plan.interestRate)}% ${t('products.cards.perMonth')}`}
      </Text>
      {last > 0 && (
        <RangeSlider
          minValue={0}
          maxValue={last}
          defaultValue={start}
          step={1}
          railStyle={styles.rail}
          trackStyle={styles.track}
          thumbStyle={styles.track}
          markStyle={styles.mark}
          startMark={false}
          endMark={false}
          showMarkLabel
          marksValue={(at) => String(plans[at]?.maxInstallmentsNumber ?? '')}
          displayLables={false}
          aria-label={t(`${texts}.epp.repayInLabel`)}
          valueText={`${plan.maxInstallmentsNumber} ${months}`}
          onChange={(value) => onChoose(Math.round(value))}
        />
      )}
      <Spacer size="md" />
      {isCompact ? (
        <>
          <Pair>
            {monthly}
            {interest}
          </Pair>
          <Spacer size="md" />
          <Pair>
            {fee}
            {total}
          </Pair>
        </>
      ) : (
        <>
          {monthly}
          <Spacer size="md" />
          <LineSeparator />
          <Spacer size="md" />
          <Pair>
            {interest}
            {fee}
          </Pair>
          <Spacer size="md" />
          {total}
        </>
      )}
      <Spacer size="sm" />
      <Cost value={cost} />
      <Spacer size="md" />
      <Button onPress={onContinue}>{t(`${texts}.epp.converBtnLabel`)}</Button>
    </View>
  )
}

const Pair = ({ children }: { children: ReactNode[] }) => (
  <View style={styles.pair}>
    {children.map((child, at) => (
      <View key={at} style={styles.half}>
        {child}
      </View>
    ))}
  </View>
)

type ReviewProps = Chosen & { loading: boolean; error?: string; onBack: () => void; onConfirm: () => void }

/** Everything that the plan costs, before it is booked. */
function PlanReview({ loading, error, onBack, onConfirm, ...chosen }: ReviewProps) {
  const { t } = useTranslation()
  const look = useStyles()
  const { transaction, amount, plan } = chosen
  const { rows, instalment, vat, cost } = usePlanFigures(chosen)
  const [interest, fee, total] = rows.map(({ info, detail }) => [info, detail])
  const lines = [interest, total, fee, [t('products.epp.vat'), vat]].filter((line) => line !== undefined)
  return (
    <View>
      <Text variant="heading5" role="heading">
        {t('products.epp.reviewTitle')}
      </Text>
      <Spacer size="md" />
      <Purchase transaction={transaction} amount={amount} />
      <Spacer size="md" />
      <View style={look.instalment}>
        <Text variant="paragraph4">{instalment.label}</Text>
        <Text variant="heading4" style={styles.amount}>
          {instalment.value}
        </Text>
        <Text variant="paragraph4">{t('products.epp.forMonths', { count: plan.maxInstallmentsNumber })}</Text>
      </View>
      <Spacer size="md" />
      {lines.map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text grey variant="paragraph4" style={styles.shop}>
            {label}
          </Text>
          <Text variant="paragraph4" style={styles.amount}>
            {value}
          </Text>
        </View>
      ))}
      <LineSeparator />
      <Cost value={cost} />
      <Text heighted grey variant="paragraph5">
        {t('products.epp.consent')}
      </Text>
      {error && !loading && (
        <Text heighted type="error" variant="paragraph4" role="alert" style={styles.error}>
          {error}
        </Text>
      )}
      <Spacer size="md" />
      <Button transparent disabled={loading} onPress={onBack}>
        {t('products.epp.change')}
      </Button>
      <Spacer size="sm" />
      <Button loading={loading} onPress={onConfirm}>
        {t(loading ? 'products.epp.booking' : 'common.confirm')}
      </Button>
    </View>
  )
}

const useStyles = makeStyles((theme) => {
  const panel = { borderRadius: radius.md, backgroundColor: theme.get('primary.50'), padding: spacing.md } as const
  return StyleSheet.create({
    tenure: { ...panel, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    instalment: { ...panel, alignItems: 'center' },
  })
})

const styles = StyleSheet.create({
  wait: { minHeight: 320, justifyContent: 'center' },
  outcome: { alignItems: 'center', gap: spacing.sm, paddingTop: spacing.md },
  wide: { alignSelf: 'stretch' },
  purchase: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md },
  shop: { flexShrink: 1 },
  amount: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  rail: { backgroundColor: '#7a7a7a' },
  track: { backgroundColor: 'black' },
  mark: { backgroundColor: 'white' },
  pair: { flexDirection: 'row', gap: spacing.md },
  half: { flex: 1 },
  error: { marginTop: spacing.sm },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md, paddingVertical: spacing.sm },
})
