import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import { BlockedIcon } from '@/core/components/icons/drawings'
import { backToDashboard } from '@/core/navigation/navigationService'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { isReadRefused } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { VevoDashboard } from '../../dashboard/components/VevoDashboard'
import { UnfinishedRegistration } from '../../registration/components/UnfinishedRegistration'
import { VevoRegistrationWelcomeScreen } from '../../registration/components/VevoRegistrationWelcomeScreen'
import { resetInitError } from '../../sdk/init'
import { hasVevoSdk } from '../../sdk/vevoSdk'
import { getVevoRegistrationDetails } from '../../shared/channel'
import { useVevoInitStatus, useVevoWalletData } from '../../shared/hooks'
import { WalletIllustration } from '../../shared/pictures'
import { Starting, StartUpError } from '../pages'
import { startVevo } from '../startUp'

/** The wallet's tab. Starts the SDK, then shows the welcome page or the dashboard. */
export default function VevoInitScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { initError, initErrorReason, gotWalletState, androidOsAbove23, androidPhoneStatePermission } =
    useVevoInitStatus()
  const { walletState } = useVevoWalletData()
  const isAvailable = hasVevoSdk && androidOsAbove23
  const isStarting = useRef(false)

  const start = async () => {
    if (isStarting.current) return
    isStarting.current = true
    dispatch(resetInitError())
    await startVevo(dispatch)
    isStarting.current = false
  }
  useOnFocus(() => isAvailable && !gotWalletState && start())

  if (!isAvailable)
    return (
      <ResultPage
        picture={<WalletIllustration sign={<BlockedIcon />} />}
        title={t('vevo.errors.notAvailable.title')}
        text={t(hasVevoSdk ? 'vevo.errors.notAvailable.oldPhone' : 'vevo.errors.notAvailable.message')}
        secondary={{ label: t('global.backToDashBoard'), onPress: backToDashboard }}
      />
    )
  const lacksPermission = initErrorReason === 'ERROR_GET_DFP' && !androidPhoneStatePermission
  if (initError)
    return <StartUpError onRetry={start} text={lacksPermission ? t('vevo.errors.phoneState') : undefined} />
  if (!gotWalletState) return <Starting />
  return walletState === 'ACTIVE' || walletState === 'BLOCKED' ? <OwnWallet /> : <VevoRegistrationWelcomeScreen />
}

/** For a wallet that exists at the provider, but may not be stored at the bank yet. */
export function OwnWallet() {
  const { response, loading, error, retry } = useRead(getVevoRegistrationDetails)
  const isSaved = useAppSelector((state) => Boolean(state.vevo.channel.registration.saveRegistration.response))
  // Updated only on focus, so that the page that saves the wallet stays until it has shown the result.
  const [wasSaved, setWasSaved] = useState(isSaved)
  useOnFocus(() => setWasSaved(isSaved))
  if (wasSaved || (response && Object.keys(response).length)) return <VevoDashboard />
  if (loading) return <Starting />
  // The bank may answer with an error code if it doesn't have the wallet.
  return error && !isReadRefused(error) ? <StartUpError onRetry={retry} /> : <UnfinishedRegistration />
}
