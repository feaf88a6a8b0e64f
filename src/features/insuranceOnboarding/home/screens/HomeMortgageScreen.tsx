import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { UNCLEAR, useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_HOME_RESIDENCY_STATUS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { Step } from '../../shared/components/Step'
import { CodeField } from '../../shared/components/pieces'
import type { Code } from '../../shared/state'
import { MORTGAGE_VALUE } from '../covers'
import { getBankDetails, setMortgageDetails } from '../state'
import { useHomeStep } from '../useHomeStep'

export default function HomeMortgageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.mortgage')
  const { addEventParam } = useJourneyAnalytics()
  const { frame, dispatch } = useHomeStep(0.1)
  const banks = useRead(getBankDetails)
  const [mortgaged, setMortgaged] = useKept<string>(UNCLEAR, 'mortgaged')
  const [bank, setBank] = useKept<Code>(UNCLEAR, 'bank')
  const next = () => {
    addEventParam('mortgage', mortgaged ?? MORTGAGE_VALUE.NO)
    dispatch(setMortgageDetails({ mortgageBank: mortgaged === MORTGAGE_VALUE.YES ? bank?.description : undefined }))
    navigation.navigate(ROUTE_INSURANCE_HOME_RESIDENCY_STATUS)
  }
  return (
    <Step
      frame={frame}
      heading={w('underMortgage')}
      onNext={next}
      disabled={!mortgaged || (mortgaged === MORTGAGE_VALUE.YES && !bank)}
    >
      <RadioField
        options={Object.values(MORTGAGE_VALUE).map((value) => ({ value, label: t(`global.${value}`) }))}
        value={mortgaged}
        onChange={setMortgaged}
      />
      {mortgaged === MORTGAGE_VALUE.YES && (
        <CodeField label={w('bankName')} list={banks} value={bank} onChange={setBank} />
      )}
    </Step>
  )
}
