/*
 * Introduces the account setup, halfway through the journey, with a picture and two texts, and
 * holds, sends and stores nothing: its single button just goes on to
 * `ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN`.
 */
import { useTranslation } from 'react-i18next'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../components/Step'
import { Stocks } from '../components/illustrations'

export default function LocalEquitiesTradeAccountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.accountSetup')
  return (
    <Step
      title={text('title')}
      progress={0.5}
      picture={<Stocks width={260} />}
      heading={text('landingPage.heading')}
      intro={text('landingPage.description')}
      action={{
        label: t('codes.wealthOnboarding.next'),
        onPress: () => navigation.navigate(ROUTE_LOCALEQUITIES_VS_CPRA_SCREEN),
      }}
    />
  )
}
