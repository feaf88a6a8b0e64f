import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardAuthType } from '../../shared/types'

/** Suggests a new password to the customer. */
export default function SuggestResetScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('loginSetup.reset.suggestToReset')}
      text={t('loginSetup.reset.suggestToResetSubHeading')}
      secondary={{ label: t('loginTncError.backButton'), onPress: () => navigation.goBack() }}
      action={{
        label: t('lable.proccedToReset'),
        onPress: () => navigation.navigate(ROUTE_CARD_AUTH, { type: CardAuthType.GENERATE_PASSWORD }),
      }}
    />
  )
}
