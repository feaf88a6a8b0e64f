import { useTranslation } from 'react-i18next'
import { CTAItemGrey, Page } from '@/core/components'
import { radius } from '@/core/components/scales'
import { decrypt } from '@/core/crypto/encrypt'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { REMEMBERED_USER_KEY } from '@/core/device/storageKeys'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { Username } from '../../registration/components/Username'
import { usernameChange } from '../state'
import { useCredentialChange } from '../useCredentialChange'

/** Changes the user name while signed in. */
export default function ChangeUsernameScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { loginID, identifier = '' } = useSession().sessionInfo
  const change = useCredentialChange({
    navigation,
    header: {
      progress: 0,
      headerText: t('reset.username.headerText'),
      onExit: () => navigation.navigate(ROUTE_DASHBOARD),
    },
    order: usernameChange,
    texts: 'reset.username',
    errorSection: '.reset',
    onChanged: () => SecureStorageUtils.removeKey(REMEMBERED_USER_KEY),
  })

  return (
    <Page title={t('reset.username.headerText')}>
      <Username
        disableHeading
        btnText={t('reset.username.btnText')}
        usernameInfo={
          <CTAItemGrey
            right={null}
            marginHorizontal={0}
            borderRadius={radius.md}
            middleText={t('reset.username.currentUsername')}
            descText={loginID || decrypt(identifier)}
          />
        }
        onSuccess={({ username }) => change({ newUsername: username })}
      />
    </Page>
  )
}
