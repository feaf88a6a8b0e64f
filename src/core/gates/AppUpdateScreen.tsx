import { usePreventRemove } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { isUpdateForced } from '@/core/analytics/appUpdate'
import { AppHeaderWithLanguage } from '@/core/components/headers/AppHeaderWithLanguage'
import { Base } from '@/core/components/layouts/Base'
import { UpdateIllustration } from '@/core/components/messages/illustrations'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { APP_UPDATE_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'

type Props = ScreenProps<typeof APP_UPDATE_SCREEN>

/** Blocks the app while this build is too old. The customer can only go to the store. */
export default function AppUpdateScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { force_update_store_url: store = '' } = route.params ?? {}
  usePreventRemove(true, ({ data }) => isUpdateForced() || navigation.dispatch(data.action))
  return (
    <Base appbody={false} header={<AppHeaderWithLanguage />}>
      <MessagePage
        mark={<UpdateIllustration width={280} />}
        title={t('appUpdate.weHaveUpdated')}
        text={t('appUpdate.desc')}
        actions={[{ label: t('appUpdate.button'), onPress: () => openOutside(store) }]}
      />
    </Base>
  )
}
