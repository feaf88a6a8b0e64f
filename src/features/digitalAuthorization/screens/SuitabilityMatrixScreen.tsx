import { useState } from 'react'
import { CheckField, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { ROUTE_SUITABILITY_MATRIX_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { StepBlocks } from '../components/StepBlocks'
import { useDecision } from '../components/useDecision'

const RISK_LEVELS = 5

export default function SuitabilityMatrixScreen({ route }: ScreenProps<typeof ROUTE_SUITABILITY_MATRIX_SCREEN>) {
  const { request, suitability } = route.params
  const text = useTexts('digitalAuthorization.suitability')
  const verdict = !suitability ? 'unknown' : suitability.productRisk <= suitability.customerRisk ? 'suits' : 'riskier'
  const [isAccepted, setIsAccepted] = useState(false)
  const { buttons, sheet } = useDecision(request, verdict === 'suits' || isAccepted)
  return (
    <Page
      title={text('title')}
      heading={text(`${verdict}.heading`)}
      intro={text(`${verdict}.text`)}
      footer={verdict !== 'suits' && <CheckField label={text('accept')} value={isAccepted} onChange={setIsAccepted} />}
      {...buttons}
    >
      {suitability &&
        (['customerRisk', 'productRisk'] as const).map((side) => (
          <StepBlocks
            key={side}
            label={text(side)}
            totalBlocks={RISK_LEVELS}
            selectedBlock={suitability[side]}
            leftSubtext={text('low')}
            rightSubtext={text('high')}
          />
        ))}
      {sheet}
    </Page>
  )
}
