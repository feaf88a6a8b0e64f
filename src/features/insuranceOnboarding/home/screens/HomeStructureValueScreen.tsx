/*
 * Lets the customer set the value of the building on a slider and goes on with the quotation. Each
 * change goes to the journey's state; the button reports the value to analytics and hands the same
 * value to goOn.
 */
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useTexts } from '@/core/i18n/useTexts'
import { CoverAmountSlider, isWithin } from '../../shared/components/CoverAmountSlider'
import { Step } from '../../shared/components/Step'
import { selectStructureBuildDetail } from '../state'
import { useGenerateHomeQuote } from '../useHomeStep'

/**
 * One object sets both the slider's bounds and the check that enables the button, so the two can't
 * drift apart.
 */
const buildingRange = { minVal: 250_000, maxVal: 50_000_000, stepValue: 250_000 }

export default function HomeStructureValueScreen() {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.covers.Structure')
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, dispatch, goOn, waiting } = useGenerateHomeQuote('Structure', 0.4)
  // An untouched slider shows 1,500,000 without having stored it, which is why next passes the
  // value on explicitly.
  const { structBuildVal = 1_500_000 } = answers
  const next = () => {
    addEventParam('BuildingValue', structBuildVal)
    goOn(selectStructureBuildDetail({ structBuildVal }))
  }
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('intro')}
      onNext={next}
      loading={waiting}
      disabled={!isWithin(structBuildVal, buildingRange)}
    >
      <CoverAmountSlider
        label={w('value')}
        {...buildingRange}
        value={structBuildVal}
        setValue={(value) => dispatch(selectStructureBuildDetail({ structBuildVal: value }))}
      />
    </Step>
  )
}
