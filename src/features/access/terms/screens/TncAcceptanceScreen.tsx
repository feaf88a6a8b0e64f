import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { BackHandler } from 'react-native'
import { AlertSheet, AppHeaderWithProgress, Layout, LogoLoader, type MessageScreenInfo } from '@/core/components'
import { ExclamationIcon } from '@/core/components/icons/drawings'
import { ROUTE_ENABLE_FACE, ROUTE_LOGIN_SETUP_USERNAME, ROUTE_TnC } from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { isLoggedIn } from '@/core/network/tokens'
import { useSession } from '@/core/session/useSession'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { useSignout } from '../../session/useSignout'
import { type OnAccepted, termsError } from '../../signIn/next'
import { useSaveTnC } from '../useSaveTnC'

export type TncConfig = {
  /** The title of the terms in the content system. */
  tncType?: string
  onTnCAccepted?: OnAccepted
  header?: { headerText?: string; progress?: number }
  hideHeaderProgress?: boolean
  /** Replaces this screen when the customer leaves by the header. */
  routeOnExit?: FreeRoute
  /**
   * For terms that a customer may decline. Without it, leaving signs them out. Also called if the terms can't be loaded,
   * with a message about that.
   */
  onDecline?: (failure?: MessageScreenInfo) => void
}

type Props = ScreenProps<typeof ROUTE_TnC>

/** Terms that the customer must accept to continue. */
export default function TncAcceptanceScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const {
    tncType = 'first-time-login-mobile',
    onTnCAccepted,
    header: { headerText = t('lable.tncHeader'), ...header } = {},
    hideHeaderProgress = false,
    routeOnExit,
    onDecline,
  } = route.params?.config ?? {}
  const [tncVersion, setVersion] = useState('')
  const [isLeaving, setLeaving] = useState(false)
  const { tncLoading } = useSaveTnC()
  const { signout } = useSignout(navigation)
  const { clearSession } = useSession()

  const agree = () => {
    if (onTnCAccepted) onTnCAccepted({ tncVersion })
    else navigation.replace(ROUTE_ENABLE_FACE)
  }
  // `exitApp` does nothing on some phones. They show the sign-in again.
  const leave = () => {
    setLeaving(false)
    signout()
    BackHandler.exitApp()
  }

  return (
    <>
      <Layout.StickyButtonLayout
        header={
          <AppHeaderWithProgress
            {...header}
            headerText={t('Terms and Conditions')}
            hideRight
            hideProgress={hideHeaderProgress}
            handleLeft={() => (onDecline ? onDecline() : setLeaving(true))}
            onExitConfirm={routeOnExit ? () => navigation.replace(routeOnExit) : undefined}
          />
        }
        headerText={headerText}
        btnText={t('lable.agreeAndContinue')}
        btnPress={agree}
      >
        <TNCViewer
          tncType={tncType}
          onSuccess={setVersion}
          onError={() => {
            if (onDecline) return onDecline({ ...termsError(t), btnText: t('common.back') })
            // Without the terms the customer can't accept them, so the session ends.
            if (isLoggedIn()) signout(false)
            clearSession()
            showMessage(navigation, { ...termsError(t), navTo: ROUTE_LOGIN_SETUP_USERNAME })
          }}
        />
      </Layout.StickyButtonLayout>
      {tncLoading && <LogoLoader />}
      <AlertSheet
        visible={isLeaving}
        onDismiss={() => setLeaving(false)}
        leftIcon={<ExclamationIcon />}
        iconProps={{ colour: '#B00020', bgcolour: '#FDECEC' }}
        title={t('tnc.cancel.text')}
        message={t('tnc.cancel.subText')}
        actionLabel={t('tnc.cancel.primBtn')}
        onSelect={() => setLeaving(false)}
        secondaryBtn={t('tnc.cancel.secBtn')}
        onSecondaryBtnPress={leave}
      />
    </>
  )
}
