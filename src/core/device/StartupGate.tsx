import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { LogoLoader, LogoLoaderOpacity } from '@/core/components/loaders/LogoLoader'
import { changeLanguage, isRightToLeft } from '@/core/i18n/texts'
import { setLayoutDirection, setPageLanguage } from '@/core/platform/layoutDirection'
import { phoneLanguage } from '@/core/platform/phoneLanguage'
import * as app from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import * as device from './deviceActions'

/** Only the start counts: an Urdu or Persian phone's tag may end with "arabext", the name of its digits. */
const firstLanguage = () => (phoneLanguage().startsWith('ar') ? app.Language.Arabic : app.Language.English)

/** The stored language may be missing, or damaged. */
const isChosen = (lang: string): lang is app.LanguageCode => Object.values<string>(app.Language).includes(lang)

/** Starts the services, loads the phone's data, and shows a loader until that is done. */
export function StartupGate({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const isAppReady = useAppSelector((state) => state.device.isAppReady)
  const lang = useAppSelector((state) => state.app.setup.lang)

  const start = useEffectEvent(() => {
    dispatch(device.getReferer())
    if (Platform.OS === app.OS.Android) dispatch(device.getAndroidDeviceType())
    if (isChosen(lang)) {
      changeLanguage(lang)
      setPageLanguage(lang)
      // For the next start: the localization package resets it when it first runs, as after the update of an older app.
      setLayoutDirection(isRightToLeft(lang))
    } else dispatch(app.selectLanguage(firstLanguage()))
    dispatch(device.getBiometricInfo())
    dispatch(device.getDeviceInfo())

    dispatch(app.firebaseServices())
    dispatch(app.moEngageServices())
    dispatch(app.firebaseMessageListener())
    dispatch(app.adjustServices())
    dispatch(app.appsflyerServices())
    dispatch(app.AppDService())
    dispatch(app.setUserProperties())
    dispatch(app.fetchLoaderAsPerSegment())
  })

  useEffect(() => {
    start()
    return () => {
      dispatch(app.unDoAdjust())
    }
  }, [dispatch])

  return isAppReady ? children : <LogoLoader backgroundOpacity={LogoLoaderOpacity.OPAQUE} />
}
