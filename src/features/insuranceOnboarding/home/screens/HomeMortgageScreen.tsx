import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_RESIDENCY_STATUS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { Step } from '../../shared/components/Step'
import { CodeField } from '../../shared/components/pieces'
import { MORTGAGE_VALUE } from '../covers'
import { getBankDetails, setMortgageDetails } from '../state'
import { useHomeStep } from '../useHomeStep'

export default function HomeMortgageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.mortgage')
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, dispatch } = useHomeStep(0.1)
  const banks = useRead(getBankDetails)
  const { mortgaged, mortgageBank } = answers
  const next = () => {
    addEventParam('mortgage', mortgaged ?? MORTGAGE_VALUE.NO)
    navigation.navigate(ROUTE_INSURANCE_HOME_RESIDENCY_STATUS)
  }
  return (
    <Step
      frame={frame}
      heading={w('underMortgage')}
      onNext={next}
      disabled={!mortgaged || (mortgaged === MORTGAGE_VALUE.YES && !mortgageBank)}
    >
      <RadioField
        options={Object.values(MORTGAGE_VALUE).map((value) => ({ value, label: t(`global.${value}`) }))}
        value={mortgaged}
        onChange={(value) => dispatch(setMortgageDetails({ mortgaged: value }))}
      />
      {mortgaged === MORTGAGE_VALUE.YES && (
        <CodeField
          label={w('bankName')}
          list={banks}
          value={banks.response?.find(({ description }) => description === mortgageBank)}
          onChange={({ description }) => dispatch(setMortgageDetails({ mortgageBank: description }))}
        />
      )}
    </Step>
  )
}
