import { useState } from 'react'
import { View } from 'react-native'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, LogoLoader, OutlinedCard } from '@/core/components'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { isRefusal } from '@/core/state/requestState'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { PlanHead } from '../../shared/components/PlanHead'
import { PromoCodeSheet } from '../../shared/components/PromoCodeSheet'
import { type Frame, Step } from '../../shared/components/Step'
import { InsuranceInfoSheet, Points } from '../../shared/components/pieces'
import { inDirhams } from '../../shared/formats'
import { termOf } from '../../shared/terms'
import { buildDisplayPlans, carOf, type DisplayPlan, MOTOR_PROMO_CODE, priceOf } from '../quoting'
import {
  type Cover,
  motorApplyPromo,
  motorProceedPlan,
  type MotorQuote,
  motorUpdateQuote,
  type Plan,
  type SelectedPlan,
} from '../state'
import { MotorTncLink } from './MotorLandingLayout'

const pointsOf = (benefits: DisplayPlan['moreBenefits']) =>
  benefits.map(({ coverName, info }) => ({ title: termOf(coverName), text: info }))

type Props = {
  frame: Frame
  quote: MotorQuote
  /** Where the customer can check the quotation after a change of its covers was lost. */
  lost: MessageScreenInfo
  onChosen: (choice: SelectedPlan) => void
}

/** The plans of a quotation, with their optional covers and the promotion code. */
export function MotorPlans({ frame, quote: first, lost, onChosen }: Props) {
  const w = useTexts('codes.insuranceOnboarding.quotation.motorInsurance')
  const { addEventParams } = useJourneyAnalytics()
  const [quote, setQuote] = useState(first)
  const [chosen, setChosen] = useState<Plan>()
  const { quoteId } = quote
  const car = carOf(quote)
  const updating = useOrder(motorUpdateQuote, {
    onSuccess: (updated) => setQuote({ ...quote, ...updated }),
    lost,
  })
  const checking = useLazyRead(motorApplyPromo, { onError: () => undefined })
  const proceeding = useLazyRead(motorProceedPlan)

  const priceWith = async (code: string, { planId }: Plan) => {
    if (code !== MOTOR_PROMO_CODE) return false
    const outcome = await checking.send({ code, quoteId, planId })
    if (outcome.ok) return outcome.response.discountedPremiumTotalCost || false
    return isRefusal(outcome.error) ? false : undefined
  }
  const proceed = async (code: string | undefined, plan: Plan) => {
    // With an accepted code, the plan has already been selected at the bank.
    if (!code && !(await proceeding.send({ quoteId, planId: plan.planId })).ok) return
    addEventParams([
      { key: 'applicationId', value: quoteId },
      { key: 'PlanOpted', value: plan.name },
      { key: 'promoCode', value: code ?? '' },
    ])
    setChosen(undefined)
    onChosen({ selectedPlan: { ...quote, plans: [plan] }, code })
  }

  return (
    <Step frame={frame} heading={w('heading')} intro={w(car ? 'description' : 'descriptionOfAny', { car })}>
      {buildDisplayPlans(quote.plans ?? [], w).map((plan) => (
        <PlanCard
          key={plan.planId}
          plan={plan}
          isUpdating={updating.waiting}
          onToggle={({ coverName, isSelected }) =>
            updating.send({ quoteId, planId: plan.planId, coverName, isSelected: !isSelected })
          }
          onChoose={() => setChosen(plan)}
        />
      ))}
      <MotorTncLink />
      {updating.waiting && <LogoLoader />}
      {chosen && (
        <PromoCodeSheet
          total={priceOf(chosen).total}
          fullTotal={chosen.actualPremiumTotalCost}
          priceWith={(code) => priceWith(code, chosen)}
          isChecking={checking.waiting}
          isProceeding={proceeding.waiting}
          onProceed={(code) => proceed(code, chosen)}
          onDismiss={() => setChosen(undefined)}
        />
      )}
    </Step>
  )
}

type CardProps = { plan: DisplayPlan; isUpdating: boolean; onToggle: (cover: Cover) => void; onChoose: () => void }

function PlanCard({ plan, isUpdating, onToggle, onChoose }: CardProps) {
  const w = useTexts('codes.insuranceOnboarding.quotation.motorInsurance')
  const name = termOf(plan.name)
  return (
    <OutlinedCard>
      <PlanHead name={name} total={priceOf(plan).total} before={plan.actualPremiumTotalCost} />
      <Points points={pointsOf(plan.selectedHighlighted)} />
      <View>
        {plan.optionals.map((cover) => (
          <ConsentLine
            key={cover.coverName}
            value={Boolean(cover.isSelected)}
            onChange={() => onToggle(cover)}
            text={w(cover.premium ? 'addCover' : 'addFreeCover', {
              cover: termOf(cover.coverName),
              amount: inDirhams(cover.premium),
            })}
          />
        ))}
      </View>
      <MotorMoreBenefitsSheet name={name} benefits={plan.moreBenefits} />
      <Button transparent disabled={isUpdating} onPress={onChoose}>
        {w('choose', { name })}
      </Button>
    </OutlinedCard>
  )
}

function MotorMoreBenefitsSheet({ name, benefits }: { name: string; benefits: DisplayPlan['moreBenefits'] }) {
  const w = useTexts('codes.insuranceOnboarding.quotation.motorInsurance')
  return (
    <InsuranceInfoSheet label={w('moreBenefits')} title={name}>
      <Points points={pointsOf(benefits)} />
    </InsuranceInfoSheet>
  )
}
