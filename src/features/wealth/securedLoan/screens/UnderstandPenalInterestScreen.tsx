import { useState } from 'react'
import { CheckField, Link, Page } from '@/core/components'
import { ClockIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOMBARD_SECURITY_AGREEMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanStep } from '../useLoanStep'
import { useUnderstanding } from '../useUnderstanding'

export default function UnderstandPenalInterestScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.learnTheRisks')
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
