import { Page, Text } from '@/core/components'
import { ScaleIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_UNDERSTAND_THE_RISKS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Emblem } from '../../bundle/components/Emblem'
import { useIsPrivate, useLoanStep } from '../useLoanStep'

export default function LearnTheRisksScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.learnTheRisks')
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
