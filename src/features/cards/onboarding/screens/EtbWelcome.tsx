import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { SparklesIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_ONBOARDING_ETB_WELCOME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Bullets } from '../../shared/lists'
import { CardIllustration } from '../../shared/pictures'
import { firstStepOf } from '../firstStep'

export default function EtbWelcome({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_ETB_WELCOME>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  return (
    <Page
      title={text('title')}
      picture={<CardIllustration sign={<SparklesIcon />} />}
      heading={text('welcome.heading')}
      intro={text('welcome.intro')}
      action={{
        label: t('common.continue'),
        onPress: () => navigation.navigate(firstStepOf(route.params), route.params),
      }}
    >
      <Bullets lines={[text('welcome.id'), text('welcome.employer'), text('welcome.account')]} />
    </Page>
  )
}
