import { type ReactNode, useEffect, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { Banner } from '@/core/components/banners/Banner'
import { BannerVariant } from '@/core/components/banners/looks'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { isInternetReachable, onNetworkChange } from '@/core/platform/netinfo'
import { FullLocalLoader } from './FullLocalLoader'
import { NoNetworkView } from './NoNetworkView'

/** The loader is shown for this time before each check, in milliseconds. */
const CHECK_DELAY = 2000

/**
 * Hides the app when the phone is offline, until the customer presses the button and the check succeeds. The screens
 * stay mounted.
 */
export function NetworkGate({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  const [connected, setConnected] = useState(true)
  const [checking, setChecking] = useState(false)
  const [failed, setFailed] = useState(false)

  useEffect(
    () =>
      onNetworkChange(({ type, isConnected }) => {
        if (type !== 'none' || isConnected !== false) return
        // An iPhone keeps the keyboard of a hidden field open, over the button of the offline page.
        Keyboard.dismiss()
        setConnected(false)
      }),
    [],
  )

  const check = () => {
    setChecking(true)
    setFailed(false)
    setTimeout(async () => {
      const reachable = await isInternetReachable().catch(() => false)
      setChecking(false)
      setFailed(!reachable)
      if (reachable) setConnected(true)
    }, CHECK_DELAY)
  }

  return (
    <>
      <View style={[styles.fill, !connected && styles.hidden]}>
        <CoveredContext value={!connected}>{children}</CoveredContext>
      </View>
      {!connected && (
        <View style={styles.fill}>
          <NoNetworkView onRetryCallback={check} />
        </View>
      )}
      {checking && <FullLocalLoader />}
      {failed && (
        <Banner
          visible
          dismissable
          duration={1.5}
          variant={BannerVariant.ERROR}
          leftText={t('networkInfo.errorMessage')}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } })
