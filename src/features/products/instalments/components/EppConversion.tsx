import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Loader, Text } from '@/core/components'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { Sheet, type SheetProps } from '@/core/components/sheets/Sheet'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { CardDetails, Transaction } from '../../shared/types'
import { descriptionOf } from '../../transactions/transactionQuery'
import { calculateEPPAmount } from '../calculateEPPAmount'
import { eppBooking, eppEnquiry, type InstalmentPlan } from '../state'
import { EppSummaryRow } from './EppSummaryRow'
import { eppTexts, MonthlyInstalment, PlanCosts, PlanSlider } from './PlanFigures'

const SUCCESS = 'success'

type Props = {
  visible: boolean
  transaction: Transaction
  card: CardDetails
  /** Tells whether the purchase has been converted, or may have been. */
  onClose: (isBooked: boolean) => void
}

/** From the plans that the bank offers for a purchase to the booked one. */
export function EppConversion({ visible, transaction, card, onClose }: Props) {
  const { t } = useTranslation()
  const [chosen, choose] = useState<number>()
  const [step, setStep] = useState<'choosing' | 'reviewing' | 'refused' | 'lost' | 'booked'>('choosing')

  const amount = Math.abs(Number(transaction.amount ?? 0))
  const purchase = {
    cardNumber: card.encryptedCardNumber ?? '',
    transactionId: transaction.transactionId ?? '',
    amount,
  }
  const { response, loading, error, retry } = useRead(eppEnquiry, purchase)
  const { send, waiting } = useOrder(eppBooking, {
    onSuccess: () => setStep('booked'),
    onError: () => setStep('refused'),
    onLost: () => setStep('lost'),
  })
  const plans = (response?.status === SUCCESS && response.data?.installmentPlans) || []
  const plan = plans[chosen ?? plans.length - 1]

  const close = () => onClose(step === 'booked' || step === 'lost')
  const title = t('products.epp.chooseTitle')
  const bought = <EppSummaryRow info={descriptionOf(transaction)} detail={getCurrencyFormattedString(amount, 'AED')} />

  const renderEppPlanChooser = (shown: InstalmentPlan): SheetProps => ({
    title,
    action: { label: t(`${eppTexts}.converBtnLabel`), onPress: () => setStep('reviewing') },
    children: (
      <>
        {bought}
        <MonthlyInstalment amount={amount} plan={shown} />
        <PlanSlider plans={plans} plan={shown} onChoose={choose} />
        <PlanCosts amount={amount} plan={shown} />
      </>
    ),
  })

  const renderReview = (shown: InstalmentPlan): SheetProps => ({
    title: t('products.epp.reviewTitle'),
    footer: step === 'refused' && !waiting && (
      <Text type="error" role="alert">
        {t('products.epp.failed')}
      </Text>
    ),
    secondary: { label: t('products.epp.change'), onPress: () => setStep('choosing') },
    action: {
      label: t(waiting ? 'products.epp.booking' : 'common.confirm'),
      loading: waiting,
      onPress: () => send({ ...purchase, installments: shown.maxInstallmentsNumber, interestRate: shown.interestRate }),
    },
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
    if (error)
      return { title, text: t('global.unableToLoadDetails'), action: { label: t('common.tryAgain'), onPress: retry } }
    if (loading) return { title, children: <Wait /> }
    if (!plan)
      return {
        title,
        text: t(`${eppTexts}.noInstPlanFoundLabel`),
        action: { label: t('common.gotIt'), onPress: close },
      }
    if (step === 'lost') return renderEnd('warning', t('products.epp.lostTitle'), t('products.epp.lostText'))
    if (step === 'booked') {
      const { EMI, tenure: count } = calculateEPPAmount(amount, plan)
      const text = t('products.epp.doneText', { amount: getCurrencyFormattedString(EMI, 'AED'), count })
      return renderEnd('success', t('products.epp.doneTitle'), text)
    }
    return step === 'choosing' ? renderEppPlanChooser(plan) : renderReview(plan)
  }
  return <Sheet {...content()} visible={visible} onDismiss={close} />
}

const Wait = () => (
  <View style={{ minHeight: 320, justifyContent: 'center' }}>
    <Loader />
  </View>
)
