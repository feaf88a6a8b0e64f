import { loansClickEvents } from '@/core/analytics/journeys'
import { Page, Text } from '@/core/components'
import { ROUTE_LOANS_POSTPONEMENT_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function PostponementTNC({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_TNC>) {
  const lt = useLoanTranslation()
  const agree = () => {
    route.params.onAgree()
    navigation.goBack()
  }
  return (
    <Page
      title={lt('postPonement.verification.header')}
      heading={lt('postPonement.verification.tncTitle')}
      action={{
        label: lt('actions.iagree'),
        onPress: agree,
        analyticsId: loansClickEvents.GENERIC_CONSENT_AGREE_AND_PROCEED,
      }}
    >
      {(['tncDesc1', 'tncDescI', 'tncDescII', 'tncDesc2', 'tncDesc3'] as const).map((key) => (
        <Text key={key}>{lt(`postPonement.verification.${key}`)}</Text>
      ))}
    </Page>
  )
}
