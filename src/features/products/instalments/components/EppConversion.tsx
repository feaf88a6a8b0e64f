import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Loader, Text } from '@/core/components'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { Sheet, type SheetProps } from '@/core/components/sheets/Sheet'
import { checkedFooter } from '@/core/journey/checkedFooter'
import { usePrice } from '@/core/journey/usePrice'
import { useOutcome } from '@/core/navigation/leaving'
import { useOrder } from '@/core/state/useOrder'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { CardDetails, Transaction } from '../../shared/types'
import { descriptionOf } from '../../transactions/transactionQuery'
import { calculateDealAmount, offeredNow } from '../dealAmounts'
import { type EppBooking, eppBooking, eppEnquiry, type EppEnquiryAnswer, type InstalmentPlan } from '../state'
import { EppSummaryRow } from './EppSummaryRow'
import { eppTexts, MonthlyInstalment, PlanCosts, PlanSlider } from './PlanFigures'

const plansIn = ({ status, data }: EppEnquiryAnswer) => (status === 'success' && data?.installmentPlans) || []

type Props = {
  visible: boolean
  transaction: Transaction
  card: CardDetails
  /** `isBooked` is true if the purchase has been converted, or may have been. */
  onClose: (isBooked: boolean) => void
}

/** Converts a purchase into instalments: the choice of a plan, its review and the result. */
export function EppConversion({ visible, transaction, card, onClose }: Props) {
  const { t } = useTranslation()
  const [picked, choose] = useState<InstalmentPlan>()
  const [booked, setBooked] = useState<EppBooking>()
  const [step, setStep] = useState<'choosing' | 'reviewing' | 'refused' | 'lost'>('choosing')

  const amount = Math.abs(Number(transaction.amount ?? 0))
  const purchase = {
    cardNumber: card.encryptedCardNumber ?? '',
    transactionId: transaction.transactionId ?? '',
    amount,
  }
  const price = usePrice(eppEnquiry, purchase, (answer) => {
    const offered = offeredNow(plansIn(answer), picked)
    return offered && [offered.interestRate, offered.feeFlatAmount, offered.feeRate]
  })
  const { response, loading, error, retry } = price
  const { send, waiting } = useOrder(eppBooking, {
    onSuccess: (_, order) => setBooked(order),
    onError: () => {
      // The terms may have changed.
      retry()
      setStep('refused')
    },
    onLost: () => setStep('lost'),
  })
  useOutcome(visible && (Boolean(booked) || step === 'refused' || step === 'lost'))
  const plans = response ? plansIn(response) : []
  const chosen = offeredNow(plans, picked)
  const plan = chosen ?? plans.at(-1)

  const close = () => onClose(Boolean(booked) || step === 'lost')
  const title = t('products.epp.chooseTitle')
  const bought = <EppSummaryRow info={descriptionOf(transaction)} detail={getCurrencyFormattedString(amount, 'AED')} />

  const renderEppPlanChooser = (shown: InstalmentPlan): SheetProps => ({
    title,
    footer: picked && !chosen && (
      <Text type="error" role="alert">
        {t('products.epp.gone')}
      </Text>
    ),
    action: {
      label: t(`${eppTexts}.converBtnLabel`),
      onPress: () => {
        choose(shown)
        setStep('reviewing')
      },
    },
    children: (
      <>
        {bought}
        <MonthlyInstalment amount={amount} plan={shown} />
        <PlanSlider
          plans={plans}
          plan={shown}
          onChoose={(at) => {
            // If the reviewed plan is no longer offered, this slider is shown while the step is still "reviewing".
            setStep('choosing')
            choose(plans[at])
          }}
        />
        <PlanCosts amount={amount} plan={shown} />
      </>
    ),
  })

  const renderReview = (shown: InstalmentPlan): SheetProps => ({
    title: t('products.epp.reviewTitle'),
    secondary: { label: t('products.epp.change'), onPress: () => setStep('choosing') },
    ...checkedFooter(price, {
      footer: step === 'refused' && !waiting && (
        <Text type="error" role="alert">
          {t('products.epp.failed')}
        </Text>
      ),
      action: {
        label: t(waiting ? 'products.epp.booking' : 'common.confirm'),
        loading: waiting,
        onPress: () =>
          send({ ...purchase, installments: shown.maxInstallmentsNumber, interestRate: shown.interestRate }),
      },
    }),
    children: (
      <>
        {bought}
        <MonthlyInstalment amount={amount} plan={shown} />
        <PlanCosts amount={amount} plan={shown} />
        <Text heighted grey variant="paragraph5">
          {t('products.epp.consent')}
        </Text>
      </>
    ),
  })

  const renderEnd = (variant: 'success' | 'warning', heading: string, text: string): SheetProps => ({
    'aria-label': heading,
    action: { label: t('common.done'), onPress: close },
    children: <MessageBlock centered mark={<StatusPicture small variant={variant} />} title={heading} text={text} />,
  })

  const content = (): SheetProps => {
    if (step === 'lost') return renderEnd('warning', t('products.epp.lostTitle'), t('products.epp.lostText'))
    if (booked) {
      const { installments: count, interestRate } = booked
      const { EMI } = calculateDealAmount(amount, { tenure: count, interestRate })
      const text = t('products.epp.doneText', { amount: getCurrencyFormattedString(EMI, 'AED'), count })
      return renderEnd('success', t('products.epp.doneTitle'), text)
    }
    if (error)
      return {
        title,
        action: { label: t('common.tryAgain'), onPress: retry },
        children: <InsteadOfPlans text={t('global.unableToLoadDetails')} />,
      }
    if (loading && !response)
      return { title, action: { label: t(`${eppTexts}.converBtnLabel`), disabled: true }, children: <InsteadOfPlans /> }
    if (!plan)
      return {
        title,
        action: { label: t('common.gotIt'), onPress: close },
        children: <InsteadOfPlans text={t(`${eppTexts}.noInstPlanFoundLabel`)} />,
      }
    return step === 'choosing' || !chosen ? renderEppPlanChooser(plan) : renderReview(chosen)
  }
  return <Sheet {...content()} visible={visible} onDismiss={close} />
}

/** As high as the choice of a plan, so that the sheet doesn't grow when the plans arrive. */
const InsteadOfPlans = ({ text }: { text?: string }) => (
  <View style={{ minHeight: 351, justifyContent: 'center' }}>
    {text ? (
      <Text heighted grey align="center">
        {text}
      </Text>
    ) : (
      <Loader />
    )}
  </View>
)
