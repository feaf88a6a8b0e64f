import { useState } from 'react'
import { Icon, OutlinedCard, Section, Text } from '@/core/components'
import { MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import type { KeyIn, TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import type { ROUTE_INSURANCE_HOME_EXTRA_COVERAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Points, Spread } from '../../shared/components/pieces'
import { Step } from '../../shared/components/Step'
import { inDirhams } from '../../shared/formats'
import { KeyFactsSheet } from '../components/KeyFactsSheet'
import { DOMESTIC_HELPER_CHARGE } from '../covers'
import { useDomesticHelpers } from '../quoted'
import { useHomeQuoteFrame } from '../useHomeStep'

const MOST_HELPERS = 3

type CounterProps = { totalCount: number; onIncrement: () => void; onDecrement: () => void }

function DomesticHelperCounter({ totalCount, onIncrement, onDecrement }: CounterProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.helpers')
  const button = (name: KeyIn<'codes.insuranceOnboarding.quote.homeInsurance.helpers'>, disabled: boolean) => ({
    touchable: true,
    chip: true,
    disabled,
    opacity: disabled ? 0.4 : 1,
    'aria-label': w(name),
  })
  return (
    <OutlinedCard>
      <Text variant="subtitle3" align="center">
        {w('howMany')}
      </Text>
      <Spread>
        <Icon {...button('fewer', totalCount <= 1)} testID="decrementButton" onPress={onDecrement}>
          <MinusIcon />
        </Icon>
        <Text variant="subtitle2" aria-live="polite">
          {totalCount}
        </Text>
        <Icon {...button('more', totalCount >= MOST_HELPERS)} testID="incrementButton" onPress={onIncrement}>
          <PlusIcon />
        </Icon>
      </Spread>
      <Text grey align="center">
        {inDirhams(totalCount * DOMESTIC_HELPER_CHARGE)}
      </Text>
    </OutlinedCard>
  )
}

const renderCoveredExpenses = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) => (
  <Section title={w('quotationCoverage.whatCovered')}>
    <Points
      points={(['accidentalDeath', 'medicaExpenses', 'repatriationExpenses'] as const).map((name) => ({
        title: w(`quotationCoverage.${name}`),
        text: w(`quotationCoverage.${name}Cost`),
      }))}
    />
  </Section>
)

export default function HomeExtraCoverageScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_HOME_EXTRA_COVERAGE>) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const frame = useHomeQuoteFrame(0.6, route.params.quoteId)
  const [count, setCount] = useState(route.params.count || 1)
  const { cover, waiting } = useDomesticHelpers(route.params, { onChanged: navigation.goBack })

  return (
    <Step
      frame={frame}
      heading={w('helpers.name')}
      label={w('helpers.confirm', { amount: inDirhams(count * DOMESTIC_HELPER_CHARGE) })}
      onNext={() => cover(count)}
      loading={waiting}
    >
      <DomesticHelperCounter
        totalCount={count}
        onIncrement={() => setCount(count + 1)}
        onDecrement={() => setCount(count - 1)}
      />
      {renderCoveredExpenses(w)}
      <KeyFactsSheet cover="helpers" title={w('helpers.name')} />
    </Step>
  )
}
