import { useState } from 'react'
import { CheckField, InfoMessageRow, Link, Page, rules, Text, useForm } from '@/core/components'
import { BellIcon, ClockIcon, ScaleIcon, WarningIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { Agreement } from '@/core/journey/Agreement'
import {
  ROUTE_LOMBARD_SECURITY_AGREEMENT,
  ROUTE_UNDERSTAND_PENAL_INTEREST,
  ROUTE_UNDERSTAND_THE_RISKS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Emblem } from '../../bundle/components/Emblem'
import { useWealthTexts } from '../../shared/useWealthTexts'
import { useIsPrivate, useLoanStep } from '../useLoanStep'
import '../texts'

const useRiskWords = () => useWealthTexts('bundlePreposition.learnTheRisks')

/** The box that a page of risks ends on, and its button. */
function useUnderstanding(next: () => void) {
  const w = useWealthTexts('investment.securedLoan')
  const form = useForm({ understood: false }, { understood: rules.required() })
  return { box: form.choice('understood'), action: { label: w('proceed'), onPress: form.submit(next) } }
}

export function LearnTheRisksScreen({ navigation }: ScreenProps) {
  const w = useRiskWords()
  const isPrivate = useIsPrivate()
  return (
    <Page
      {...useLoanStep('learn')}
      picture={<Emblem icon={<ScaleIcon />} />}
      heading={w('investmentBacked')}
      action={{ label: w('LearnRisks'), onPress: () => navigation.navigate(ROUTE_UNDERSTAND_THE_RISKS) }}
    >
      <Text variant="subtitle3">{w(isPrivate ? 'anAmountPvt' : 'anAmount')}</Text>
      <Text heighted>{w('investmentsWill')}</Text>
    </Page>
  )
}

export function UnderstandTheRisksScreen({ navigation }: ScreenProps) {
  const w = useRiskWords()
  const { box, action } = useUnderstanding(() => navigation.navigate(ROUTE_UNDERSTAND_PENAL_INTEREST))
  const kinds = ['market', 'liquidity', 'credit'].map((kind, at) => ({
    id: at + 1,
    title: w(`kinds.${kind}.title`),
    content: w(`kinds.${kind}.content`),
  }))
  return (
    <Page {...useLoanStep('risks')} heading={w('understandTheRisk')} intro={w('liquidationRisks')} action={action}>
      <InfoMessageRow infoMessage={w('stdMarginRatio')} />
      <BenefitRow icon={<BellIcon />} title={w('marginCall')} text={w('marginCallContent')} />
      <BenefitRow icon={<WarningIcon />} title={w('liquidationEvent')} text={w('liquidationEventContent')} />
      <Agreement sections={kinds} />
      <CheckField label={w('understandRiskCheckbox')} {...box} />
    </Page>
  )
}

export function UnderstandPenalInterestScreen({ navigation }: ScreenProps) {
  const w = useRiskWords()
  const { box, action } = useUnderstanding(() => navigation.navigate(ROUTE_LOMBARD_SECURITY_AGREEMENT))
  const [isExplaining, setIsExplaining] = useState(false)
  return (
    <Page {...useLoanStep('penalInterest')} heading={w('understandPenalInterestRate')} action={action}>
      <BenefitRow icon={<ClockIcon />} title={w('applicabilityPenal')} text={w('rolloverDate')} />
      <Link text={w('penalRateModal.heading')} onPress={() => setIsExplaining(true)} />
      <CheckField label={w('understandPenalCheckbox')} {...box} />
      <GotItInfoSheet
        showModel={isExplaining}
        title={w('penalRateModal.heading')}
        buttonLabel={w('gotIt')}
        onDismiss={() => setIsExplaining(false)}
        content={[1, 2].map((part) => (
          <BenefitRow
            key={part}
            icon={<ClockIcon />}
            title={w(`penalRateModal.subheader${part}`)}
            text={w(`penalRateModal.desc${part}`)}
          />
        ))}
      />
    </Page>
  )
}
