import { useTranslation } from 'react-i18next'
import { Button, Layout, UserMessage } from '@/core/components'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardAuthType } from '../../types'
import '../../texts'

/** Asks a customer to set a new password. */
export default function SuggestResetScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <Layout.Base>
      <UserMessage
        flexGrow={1}
        variant="warning"
        heading={t('loginSetup.reset.suggestToReset')}
        subHeading={t('loginSetup.reset.suggestToResetSubHeading')}
      />
      <Button onPress={() => navigation.navigate(ROUTE_CARD_AUTH, { type: CardAuthType.GENERATE_PASSWORD })}>
        {t('lable.proccedToReset')}
      </Button>
    </Layout.Base>
  )
}
